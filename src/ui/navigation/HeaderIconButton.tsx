import { StyleSheet } from 'react-native';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { Touchable } from '@/ui/shared/touch/Touchable';

type HeaderIconButtonProps = {
  icon: string;
  label: string;
  tintColor?: string;
  /** For a button that switches something on and off. */
  isOn?: boolean;
  onPress: () => void;
};

/** For the right end of a header. */
export const HeaderIconButton = ({
  icon,
  label,
  tintColor,
  isOn,
  onPress,
}: HeaderIconButtonProps) => (
  <Touchable aria-label={label} aria-pressed={isOn} onPress={() => onPress()} style={styles.button}>
    <NVLIcon name={icon} color={tintColor} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { width: 56, height: 48, alignItems: 'center', justifyContent: 'center' },
});
