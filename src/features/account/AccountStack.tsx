/*
 * Declares the account screens as a group inside a stack that the caller hands in, so that
 * different navigators can take them over. The group shares one set of options, and the screens
 * add their titles to it.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { AccountAddClubScreen } from './my-clubs/AccountAddClubScreen';
import { AccountClubDeletionScreen } from './my-clubs/AccountClubDeletionScreen';
import { AccountClubSelectionScreen, AddClubButton } from './my-clubs/AccountClubSelectionScreen';
import { AccountScreen } from './profile/AccountScreen';

/** The profile and the member's clubs, for the menu and for the restricted area. */
export function AccountStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('AccountStack');
  // The inline `getComponent` arrows do no harm, because the component they return stays the same;
  // a component defined inline would be remounted.
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="AccountScreen"
        getComponent={() => AccountScreen}
        options={{ title: localText.accountScreen }}
      />
      <Stack.Screen
        name="AccountClubSelectionScreen"
        getComponent={() => AccountClubSelectionScreen}
        options={{
          title: '',
          // Draws nothing in the title's place.
          headerTitle: () => null,
          // Passing on the header's tint keeps the button in the colour of the other header items.
          headerRight: ({ tintColor }) => <AddClubButton tintColor={tintColor} />,
        }}
      />
      <Stack.Screen
        name="AccountAddClubScreen"
        getComponent={() => AccountAddClubScreen}
        options={{ title: localText.addClub }}
      />
      <Stack.Screen
        name="AccountClubDeletionScreen"
        getComponent={() => AccountClubDeletionScreen}
        options={{ title: localText.removeClub }}
      />
    </Stack.Group>
  );
}
