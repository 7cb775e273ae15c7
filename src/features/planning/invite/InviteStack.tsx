/*
 * Adds the invitation's single screen to a navigation stack that the caller owns and passes in as
 * a prop, with the header title taken from the translations.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { InviteScreen } from './InviteScreen';

/** The invitation's screen, for a stack that takes it in. */
export function InviteStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('InviteStack');
  return (
    <Stack.Group>
      <Stack.Screen
        name="InviteScreen"
        getComponent={() => InviteScreen}
        options={{ title: localText.titleScreen }}
      />
    </Stack.Group>
  );
}
