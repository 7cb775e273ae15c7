import { StyleSheet } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

const maxDisplayCount = 9;

type CartCountButtonProps = {
  /** The cart's name for a screen reader. */
  label: string;
  count: number;
  tintColor?: string;
  onPress(): void;
};

/** A header's way to a cart, with the number of articles in it. */
export function CartCountButton({ label, count, tintColor, onPress }: CartCountButtonProps) {
  const shown = count > maxDisplayCount ? `${maxDisplayCount}+` : count;
  return (
    <Touchable aria-label={`${label} ${shown}`} style={styles.button} onPress={onPress}>
      <PVLLabel tag="b2" style={{ color: tintColor }}>
        {shown}
      </PVLLabel>
      <PVLIcon name="cart-outline" size={20} color={tintColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 48,
    paddingHorizontal: 16,
  },
});
