import { StyleSheet } from 'react-native';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

/** The link at the foot of a card, to all that the card shows a part of. */
export function WidgetLink({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.link}>
      <NVLLabel style={styles.title}>{title}</NVLLabel>
      <NVLIcon name="chevron-right" size={20} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    minHeight: 48,
    paddingHorizontal: 16,
  },
  title: { fontSize: 14, fontWeight: '600' },
});
