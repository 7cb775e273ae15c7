/*
 * Builds a pressable surface filled by a picture, with an icon or an empty spacer above a title
 * and subtitle. Icon and caption are prepared first and handed to PictureTile, which places them
 * over the picture. Unlike its default there, no ratio is kept unless the caller asks for one.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon, type NVLIconProps } from '@/ui/nvl/text/NVLIcon';
import type { NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import { PictureTile } from './PictureTile';
import { TileText, tileStyles } from './TileText';

type NVLButtonImageIconProps = {
  imageSource?: PictureSource | null;
  iconProps?: NVLIconProps;
  title?: string | null;
  subTitle?: string | null;
  onPress?: () => void;
  /** Without it the tile fills its place. */
  aspectRatio?: number;
  hideShadow?: boolean;
  style?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  titleStyle?: NVLLabelStyle;
  subTitleStyle?: NVLLabelStyle;
  /** For a tile without a title. */
  'aria-label'?: string;
};

/** A tile of the dashboard with a picture for its surface. */
export function NVLButtonImageIcon({
  iconProps,
  title,
  subTitle,
  onPress,
  aspectRatio = -1,
  style,
  bodyStyle,
  iconStyle,
  titleStyle,
  subTitleStyle,
  'aria-label': label,
  ...picture
}: NVLButtonImageIconProps) {
  // The white colour with its text shadow is added only if the caller chose no shade or colour,
  // since a style colour could override that choice.
  const hasOwnColor = iconProps?.themeShade || iconProps?.themeShadeAlt || iconProps?.color;
  const icon = iconProps ? (
    <NVLIcon
      size={32}
      {...iconProps}
      style={[tileStyles.icon, !hasOwnColor && tileStyles.onPicture, iconStyle, iconProps.style]}
    />
  ) : (
    <View style={styles.noIcon} />
  );
  // With neither text the caption ends as null, and PictureTile then leaves out the shade behind
  // it. Beside a title, an empty string still renders the subtitle label, whereas null or
  // undefined drops it.
  const caption = (title || subTitle) && (
    <>
      <TileText style={[tileStyles.title, tileStyles.onPicture, titleStyle]}>{title}</TileText>
      {typeof subTitle === 'string' ? (
        <TileText
          numberOfLines={1}
          style={[tileStyles.subTitle, tileStyles.onPicture, styles.subTitle, subTitleStyle]}
        >
          {subTitle}
        </TileText>
      ) : null}
    </>
  );
  // The default ratio of -1 fails PictureTile's test for more than 0, so no ratio view is laid
  // out.
  return (
    <NVLTouchableSurface aria-label={label} onPress={onPress} style={[styles.tile, style]}>
      <PictureTile
        {...picture}
        aspectRatio={aspectRatio}
        layerStyle={bodyStyle}
        icon={icon}
        caption={caption || null}
      />
    </NVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, overflow: 'hidden' },
  noIcon: { height: 50 },
  subTitle: { opacity: 0.7 },
});
