/*
 * Renders a chip with the ticket count that opens the counter offers, and nothing at all where the
 * member area is off or there is neither a ticket nor a counter offer.
 */
import { StyleSheet } from 'react-native';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useMemberAreaTicketHook } from '@/stores/member-area/useMemberAreaTicketHook';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PressReach } from '@/ui/shared/touch/PressReach';
import { useAreaNavigation } from '../common/useAreaNavigation';

export function MemberAreaTicketButton({ size = 'm' }: { size?: 's' | 'm' }) {
  const { localText } = useTranslation('MemberAreaTicketButton');
  const { memberAreaEnabled } = useContextCustomView().customViewMap;
  const navigation = useAreaNavigation();
  // With 0 tickets but a counter offer the chip still shows, using labelZero; with 3 tickets and
  // no offer it shows the plural text for 3.
  const [tickets, hasCounterOffer] = useMemberAreaTicketHook();
  // Has to stay below the hooks: React needs them called in the same order on each render, even on
  // those that show nothing.
  if (!memberAreaEnabled || (!tickets && !hasCounterOffer)) return null;

  return (
    <PVLTouchableSurface
      themeShade="s1"
      themeShadeBorder="b1"
      style={styles.chip}
      onPress={() => navigation.navigate('ShopResamaniaProductListScreen', { type: 'counter' })}
    >
      <PressReach by={6} />
      <PVLLabel tag="s1" numberOfLines={1} maxFontSizeMultiplier={1.3}>
        {tickets ? fillPluralRules(localText.label, tickets) : localText.labelZero}
      </PVLLabel>
      {size === 's' ? <PVLIcon name="ticket-confirmation" /> : null}
    </PVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginRight: 16,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 20,
  },
});
