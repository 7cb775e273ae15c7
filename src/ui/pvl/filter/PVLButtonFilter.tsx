/*
 * Draws a filter as a pressable chip whose colours and accessibility state follow `isActive`. It
 * keeps no state of its own: the owner passes the flag and changes it in answer to `onPress`.
 */
import { StyleSheet } from 'react-native';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PressReach } from '@/ui/shared/touch/PressReach';
import type { FilterBehavior } from './FilterBehavior';

type PVLButtonFilterProps = {
  title?: string;
  type: 'choice' | 'boolean';
  isActive?: boolean;
  isDisabled?: boolean;
  onPress?: () => void;
  itemBehaviors?: Pick<FilterBehavior, 'icon'>;
};

/** A filter's chip. */
export function PVLButtonFilter({
  title,
  type,
  isActive = false,
  isDisabled = false,
  onPress,
  itemBehaviors,
}: PVLButtonFilterProps) {
  // Shared by surface, label and icons, so that they change together when the filter turns active.
  const themeShade = isActive ? 's1i' : 'c2';
  // An on/off filter is announced as a checkbox with a checked state, a choice as something
  // pressed that opens a dialog. The bar's tests find chips by role, so a change here reaches
  // them. `as const` keeps the role a literal type instead of a plain string.
  const state =
    type === 'boolean'
      ? { role: 'checkbox' as const, 'aria-checked': isActive }
      : { 'aria-haspopup': 'dialog', 'aria-pressed': isActive };
  return (
    <PVLTouchableSurface
      {...state}
      disabled={isDisabled}
      themeShade={themeShade}
      themeShadeBorder={isActive ? 's1i' : 'b1'}
      style={styles.chip}
      onPress={onPress}
    >
      <PressReach by={5} />
      <PVLLabel tag="s1" themeShade={themeShade}>
        {title}
      </PVLLabel>
      {itemBehaviors?.icon ? (
        <PVLIcon name={itemBehaviors.icon} size={16} themeShade={themeShade} />
      ) : null}
      {type === 'choice' ? <PVLIcon name="chevron-down" size={16} themeShade={themeShade} /> : null}
    </PVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 50,
  },
});
