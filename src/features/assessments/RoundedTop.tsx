import { StyleSheet } from 'react-native';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';

/** Lies over the top of the list that follows it, and rounds the rows that scroll under it. */
export const RoundedTop = () => <NVLRoundMasked padding={[16, 0]} style={styles.mask} />;

const styles = StyleSheet.create({ mask: { marginBottom: -8, zIndex: 1 } });
