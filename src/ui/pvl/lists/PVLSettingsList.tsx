import { Fragment } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';

type Setting = {
  label: string;
  selectedValue: string;
  onPress?: () => void;
  iconRight?: string | false;
  iconSize?: number;
};

type PVLSettingsListProps = {
  items?: readonly Setting[];
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
};

/** Settings with their current values, one a row. */
export function PVLSettingsList({ items, themeShade = 's2', style }: PVLSettingsListProps) {
  if (!items?.length) return null;
  return (
    <PVLViewSurface themeShade={themeShade} style={style}>
      {items.map(({ label, selectedValue, onPress, iconRight, iconSize }, index) => (
        <Fragment key={label}>
          {index > 0 ? <PVLSeparator style={styles.separator} /> : null}
          <Touchable disabled={!onPress} onPress={() => onPress?.()} style={styles.row}>
            <PVLLabel tag="s1" themeShade={themeShade} flex={1}>
              {label}
            </PVLLabel>
            <PVLLabel themeShade={themeShade} odd="t2" textAlign="right">
              {selectedValue}
            </PVLLabel>
            {iconRight === false ? null : (
              <PVLIcon
                name={iconRight ?? 'chevron-right'}
                size={iconSize}
                themeShade={themeShade}
                odd="t3"
              />
            )}
          </Touchable>
        </Fragment>
      ))}
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 48, padding: 12 },
  separator: { marginHorizontal: 12 },
});
