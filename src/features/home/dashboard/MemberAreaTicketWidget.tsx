/*
 * Shows the tickets left beside a button to the offers, provided that the club has a member area
 * and the member has a ticket count or an offer to buy from. The outer component checks the club's
 * switch, and only then does the inner one mount and ask for tickets.
 */
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useMemberAreaTicketHook } from '@/stores/member-area/useMemberAreaTicketHook';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { HeaderCount } from './HeaderCount';

const openTicketOffers = () =>
  openRoute('MemberAreaGate', { nextRoute: 'ShopResamaniaProductListScreen', type: 'counter' });

function Tickets() {
  const { localText } = useTranslation('MemberAreaTicketWidget');
  const [remaining, hasCounterOffer] = useMemberAreaTicketHook();
  // Zero is not null, so a member who has used up the tickets still sees "0" and the way to more.
  if (remaining === null && !hasCounterOffer) return null;
  return (
    <View style={styles.row}>
      <PVLButton size="s" title={localText.addTicket} onPress={openTicketOffers} />
      <HeaderCount
        count={String(remaining ?? '')}
        icon="ticket-confirmation"
        label={localText.ticketsLeft}
      />
    </View>
  );
}

/** The tickets left and the way to more, in clubs with a member area. */
export function MemberAreaTicketWidget() {
  return useContextCustomView().customViewMap.memberAreaEnabled ? <Tickets /> : null;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
