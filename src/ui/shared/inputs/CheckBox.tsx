import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PressReach } from '@/ui/shared/touch/PressReach';
import { Touchable } from '@/ui/shared/touch/Touchable';

export type CheckBoxProps = {
  value?: boolean;
  /** Without it the box only shows its value, and the row around it takes the press. */
  onPress?: (value: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
};

/** Makes a check box of a kit's icon. The caller owns the value. */
export function CheckBox({
  value = false,
  onPress,
  disabled = false,
  style,
  'aria-label': label,
  children,
}: CheckBoxProps & { children: ReactNode }) {
  if (!onPress) return <View style={style}>{children}</View>;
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
      {children}
    </Touchable>
  );
}
