/*
 * Draws one partner as a pressable block, with the picture on top and the name and offer beside a
 * chevron below. Name and offer are cut after two lines each.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Partner } from '@/stores/club/partnerApi';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { PartnerPicture } from './PartnerPicture';

type PartnerLineProps = {
  item: Partner;
  /**
   * Receives the partner itself, so one function can serve all rows of a list.
   */
  onPress: (item: Partner) => void;
  /**
   * Applied after the block's own style, so it overrides it.
   */
  style?: StyleProp<ViewStyle>;
};

export const PartnerLine = ({ item, onPress, style }: PartnerLineProps) => (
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
 * The texts take the width that the chevron leaves.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  picture: { borderRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 2 },
});
