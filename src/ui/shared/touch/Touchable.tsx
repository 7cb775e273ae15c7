import type { ComponentProps } from 'react';
// biome-ignore lint/style/noRestrictedImports: here it gets its role
import { TouchableOpacity } from 'react-native';

type TouchableProps = Omit<ComponentProps<typeof TouchableOpacity>, 'role'> & {
  role?: 'button' | 'checkbox' | 'link' | 'radio' | 'switch' | 'tab';
  /** Of a button that stays pressed. A phone's screen reader calls that selected. */
  'aria-pressed'?: boolean;
};

/**
 * Dims while pressed. The platform's touchable keeps its `role` to itself on a phone, where a
 * screen reader would not say that there is a button.
 */
export const Touchable = ({ role = 'button', ...touchable }: TouchableProps) => (
  <TouchableOpacity
    accessibilityRole={role}
    accessibilityState={{ selected: touchable['aria-pressed'] }}
    {...touchable}
  />
);
