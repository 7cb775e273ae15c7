/*
 * Draws the block that heads the passes in the offer list: the member's ticket balance when there
 * is one, then the invitation to add tickets.
 */
import { StyleSheet, View } from 'react-native';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/**
 * A count of 0 drops the whole balance surface and leaves the two texts. The list screen passes 0
 * when it has no count either, so an unknown balance looks the same as an empty one.
 */
export function PassesHeader({ tickets }: { tickets: number }) {
  const { localText } = useTranslation('ShopProductResamaniaList');
  return (
    <View style={styles.header}>
      {tickets > 0 ? (
        <PVLViewSurface themeShade="s2" style={styles.book}>
          <PVLLabel tag="o1" odd="t2">
            {localText.yourTickets}
          </PVLLabel>
          <PVLLabel tag="b4">{fillPluralRules(localText.label, tickets)}</PVLLabel>
        </PVLViewSurface>
      ) : null}
      <View style={styles.texts}>
        <PVLLabel tag="h5">{localText.addTickets}</PVLLabel>
        <PVLLabel odd="t2">{localText.addTicketText}</PVLLabel>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 20, paddingVertical: 4 },
  book: { padding: 16 },
  texts: { gap: 4 },
});
