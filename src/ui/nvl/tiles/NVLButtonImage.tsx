/*
 * Lays a caption, made of an optional line above the title, the title and a chevron, over a
 * picture and makes the whole pressable. The touch handling and the caption are settled here,
 * while PictureTile draws the picture, its shade and the ratio. The picture props that need no
 * change travel to it together in the rest object.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import type { NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { PictureTile } from './PictureTile';
import { TileText, tileStyles } from './TileText';

type NVLButtonImageProps = {
  imageSource: PictureSource | null | undefined;
  title?: ReactNode;
  surTitle?: ReactNode;
  iconName?: string;
  onPress?: () => void;
  /** 16:9 when left out. With 0 or less the tile fills its place. */
  aspectRatio?: number;
  /** Turns the picture grey. */
  isDisabled?: boolean;
  hideShadow?: boolean;
  style?: StyleProp<ViewStyle>;
  layerStyle?: StyleProp<ViewStyle>;
  titleStyle?: NVLLabelStyle;
  titleIconStyle?: StyleProp<TextStyle>;
  /** For a tile without a title. */
  'aria-label'?: string;
};

/** A picture with a title and a chevron on it. */
export function NVLButtonImage({
  title,
  surTitle,
  iconName,
  onPress,
  isDisabled = false,
  style,
  titleStyle,
  titleIconStyle,
  'aria-label': label,
  ...picture
}: NVLButtonImageProps) {
  // The caption is an element even without a title, so PictureTile draws its shade behind the
  // chevron too, unless hideShadow is set. The caller's styles come last in each list and
  // therefore win.
  const caption = (
    <>
      {surTitle ? (
        <TileText style={[tileStyles.onPicture, styles.surTitle]}>{surTitle}</TileText>
      ) : null}
      <View style={styles.titleRow}>
        <TileText style={[tileStyles.title, tileStyles.onPicture, styles.title, titleStyle]}>
          {title}
        </TileText>
        <NVLIcon
          name="chevron-right"
          style={[tileStyles.onPicture, styles.chevron, titleIconStyle]}
        />
      </View>
    </>
  );
  // isDisabled both blocks the press and greys the picture. An aspectRatio left out stays
  // undefined in the rest object, so PictureTile's own default applies.
  return (
    <Touchable
      aria-label={label}
      activeOpacity={0.5}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.tile, style]}
    >
      <PictureTile
        {...picture}
        isGrey={isDisabled}
        icon={
          iconName ? (
            <NVLIcon name={iconName} style={[tileStyles.icon, tileStyles.onPicture]} />
          ) : null
        }
        caption={caption}
      />
    </Touchable>
  );
}

/**
 * The clipping matters: the shade behind the caption reaches 32 beyond it, past the layer's
 * padding of 16, and would otherwise spill over the rounded edge.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: 8, overflow: 'hidden' },
  surTitle: { marginBottom: 2, fontSize: 14, fontWeight: '700', opacity: 0.8 },
  titleRow: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  title: { flex: 1, fontSize: 16 },
  chevron: { marginRight: -6, marginVertical: -2 },
});
