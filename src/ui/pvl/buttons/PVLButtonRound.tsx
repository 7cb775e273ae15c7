/*
 * Draws a round button that shows just an icon, on a background taken from the palette. It closes
 * something unless told otherwise: the default icon is the closing cross, and that icon brings its
 * own translated label.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon, type PVLIconProps } from '@/ui/pvl/text/PVLIcon';
import { PressReach } from '@/ui/shared/touch/PressReach';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLButtonRoundProps = {
  icon?: string | PVLIconProps;
  themeShade?: PVLShade;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What the icon means, for who can't see it. A closing button knows it by itself. */
  'aria-label'?: string;
};

export function PVLButtonRound({
  icon = 'close',
  themeShade = 'b1',
  onPress,
  disabled = false,
  style,
  'aria-label': label,
}: PVLButtonRoundProps) {
  const { palette } = useContextTheme();
  const { localText } = useTranslation('General');
  // Both forms end as props, so the label check below also recognises a close icon given as an
  // object.
  const iconProps = typeof icon === 'string' ? { name: icon } : icon;
  // The caller's label comes first. Without one, only the close icon is named, so other icons need
  // a label from the caller. The icon's own props follow the defaults and may replace its size.
  return (
    <Touchable
      aria-label={label ?? (iconProps.name === 'close' ? localText.close : undefined)}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.circle,
        { backgroundColor: palette[themeShade].raw },
        disabled && styles.disabled,
        style,
      ]}
    >
      <PressReach by={2} />
      <PVLIcon size={24} themeShadeAlt="b3" {...iconProps} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
  },
  disabled: { opacity: 0.5 },
});
