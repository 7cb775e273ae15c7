/*
 * Draws a pressable surface with an optional icon above a title and an optional subtitle. Both
 * texts pass through TileText, which stretches the line limit with the system font size, and take
 * their base look from the shared tileStyles.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon, type NVLIconProps } from '@/ui/nvl/text/NVLIcon';
import { TileText, tileStyles } from './TileText';

type NVLButtonIconProps = {
  title?: string | null;
  subTitle?: string | null;
  iconProps?: NVLIconProps;
  onPress?: () => void;
  /** Of each of the two texts. */
  numberOfLines?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A tile of the dashboard. */
export function NVLButtonIcon({
  title,
  subTitle,
  iconProps,
  onPress,
  numberOfLines,
  disabled,
  style,
}: NVLButtonIconProps) {
  // The caller's icon props are spread after the defaults, so they may replace size and shade,
  // while the style is merged so that the shared margin survives. An empty subtitle is left out.
  return (
    <NVLTouchableSurface disabled={disabled} onPress={onPress} style={[styles.tile, style]}>
      {iconProps ? (
        <NVLIcon
          size={32}
          themeShade="surface"
          {...iconProps}
          style={[tileStyles.icon, iconProps.style]}
        />
      ) : null}
      <TileText themeShade="surface" numberOfLines={numberOfLines} style={tileStyles.title}>
        {title}
      </TileText>
      {subTitle ? (
        <TileText themeShade="surface" numberOfLines={numberOfLines} style={tileStyles.subTitle}>
          {subTitle}
        </TileText>
      ) : null}
    </NVLTouchableSurface>
  );
}

const styles = StyleSheet.create({ tile: { flex: 1, padding: 16 } });
