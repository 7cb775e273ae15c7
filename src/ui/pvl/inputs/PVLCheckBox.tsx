import type { StyleProp, ViewStyle } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PressReach } from '@/ui/shared/touch/PressReach';
import { Touchable } from '@/ui/shared/touch/Touchable';

type PVLCheckBoxProps = {
  value?: boolean;
  /** Without it the box only shows its value, and the row around it takes the press. */
  onPress?: (value: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
};

export function PVLCheckBox({
  value = false,
  onPress,
  disabled = false,
  style,
  'aria-label': label,
}: PVLCheckBoxProps) {
  const icon = (
    <PVLIcon
      name={value ? 'checkbox-marked' : 'checkbox-blank-outline'}
      themeShadeAlt={disabled ? 'b2' : 's1i'}
    />
  );
  if (!onPress) return icon;
  return (
    <Touchable
      role="checkbox"
      aria-label={label}
      aria-checked={value}
      disabled={disabled}
      style={style}
      onPress={() => onPress(!value)}
    >
      <PressReach by={12} />
      {icon}
    </Touchable>
  );
}
