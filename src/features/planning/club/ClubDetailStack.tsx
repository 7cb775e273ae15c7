/*
 * Registers the club's page and the two partner pages as one group, inside a stack that the caller
 * owns. The partner pages share options that leave the header without a title.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { PartnerDetailScreen } from '../partners/PartnerDetailScreen';
import { PartnerListScreen } from '../partners/PartnerListScreen';
import { ClubDetailScreen } from './ClubDetailScreen';

/**
 * The title is blank and the header draws nothing in its place.
 */
const untitled = { title: '', headerTitle: () => null };

/** The club's page and its partners, for a stack that takes them in. */
export function ClubDetailStack({ stack: Stack }: ScreenGroupProps) {
  // useStackOptions below is a hook too, although it sits inside the JSX, so no early return or
  // condition may come before it.
  const { localText } = useTranslation('ClubDetailStack');
  return (
    <Stack.Group>
      <Stack.Screen
        name="ClubDetailScreen"
        getComponent={() => ClubDetailScreen}
        options={{ title: localText.titleScreen }}
      />
      <Stack.Group {...useStackOptions(untitled, { hasPalette: false })}>
        <Stack.Screen name="PartnersScreen" getComponent={() => PartnerListScreen} />
        <Stack.Screen name="PartnerDetail" getComponent={() => PartnerDetailScreen} />
      </Stack.Group>
    </Stack.Group>
  );
}
