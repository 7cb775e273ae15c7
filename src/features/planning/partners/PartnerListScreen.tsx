/*
 * Lists the club's partners and opens the detail page of the one pressed. The partners come from
 * usePartners, and the screen keeps no state of its own. Its title is the list's header and so
 * scrolls with the rows, while the loading or failure state fills the place of the missing rows.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Partner } from '@/stores/club/clubApi';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel, PVLTitle } from '@/ui/pvl/text/PVLLabel';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { PartnerPicture } from './PartnerPicture';
import { usePartners } from './PartnerWidget';

/**
 * Kept outside the screen so that each render passes the same component and the list need not
 * remount its separators.
 */
const Separator = () => <PVLSeparator style={styles.separator} />;

/**
 * Only the id travels in the route; the detail screen loads the partner by it.
 */
const openPartner = ({ id }: Partner) => openRoute('PartnerDetail', { partnerId: id });

export function PartnerListScreen() {
  const { localText } = useTranslation('PartnerListScreen');
  const load = usePartners();
  // Undefined means that there is no result yet, unlike an empty list. LoadState appears only in
  // the first case, and a loaded list without partners shows just the title.
  const partners = load.value;
  return (
    <PVLScreen>
      <RecyclingList
        data={partners}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <PartnerLine item={item} onPress={openPartner} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={<PVLTitle title={localText.title} />}
        ListEmptyComponent={partners ? null : <LoadState load={load} />}
        contentContainerStyle={styles.content}
      />
    </PVLScreen>
  );
}

type PartnerLineProps = {
  item: Partner;
  /**
   * The row hands back its whole item, which lets openPartner be shared by all rows without a
   * closure for each.
   */
  onPress: (item: Partner) => void;
  style?: StyleProp<ViewStyle>;
};

const PartnerLine = ({ item, onPress, style }: PartnerLineProps) => (
  <Touchable onPress={() => onPress(item)} style={[styles.block, style]}>
    <PartnerPicture partner={item} style={styles.picture} />
    <View style={styles.row}>
      <View style={styles.texts}>
        <PVLLabel empty tag="h6" headingLevel={null} numberOfLines={2}>
          {item.name}
        </PVLLabel>
        <PVLLabel empty tag="b1" odd="t2" numberOfLines={2}>
          {item.offer}
        </PVLLabel>
      </View>
      <PVLIcon name="chevron-right" size={24} odd="t3" />
    </View>
  </Touchable>
);

/**
 * The separator has 20 above and below it, so the space between partners is set here and not in
 * the row.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  separator: { marginVertical: 20 },
  block: { gap: 12 },
  picture: { borderRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 2 },
});
