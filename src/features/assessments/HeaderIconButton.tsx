/*
 * Draws an icon centred in a 48 by 48 touch area, which stays that size whatever the icon
 * measures.
 */
import { StyleSheet } from 'react-native';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { Touchable } from '@/ui/shared/touch/Touchable';

type HeaderIconButtonProps = {
  icon: string;
  /**
   * Not drawn: it is the accessible name, and the icon alone would give a screen reader nothing to
   * say.
   */
  label: string;
  tintColor?: string;
  /**
   * Called without arguments, so a handler never receives the touch event.
   */
  onPress: () => void;
};

/** For the right end of a header. */
export const HeaderIconButton = ({ icon, label, tintColor, onPress }: HeaderIconButtonProps) => (
  <Touchable aria-label={label} onPress={() => onPress()} style={styles.button}>
    <NVLIcon name={icon} color={tintColor} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { width: 48, height: 48, marginRight: 4, alignItems: 'center', justifyContent: 'center' },
});
