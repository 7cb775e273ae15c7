import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { ShadowInside } from '@/ui/nvl/pictures/ShadowInside';
import { VLGrayscale } from '@/ui/nvl/pictures/VLGrayscale';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';

type PictureTileProps = {
  imageSource?: PictureSource | null;
  aspectRatio?: number;
  hideShadow?: boolean;
  isGrey?: boolean;
  layerStyle?: StyleProp<ViewStyle>;
  /** Stands above the caption. */
  icon?: ReactNode;
  caption?: ReactNode;
};

const wideScreen = 16 / 9;

/** The inside of a picture tile. Where its texts need more height than the ratio gives, it grows. */
export function PictureTile({
  imageSource,
  aspectRatio = wideScreen,
  hideShadow = false,
  isGrey = false,
  layerStyle,
  icon,
  caption,
}: PictureTileProps) {
  return (
    <View style={styles.tile}>
      <ShadowInside hide={hideShadow} style={StyleSheet.absoluteFill}>
        <VLGrayscale hide={!isGrey} style={StyleSheet.absoluteFill}>
          <NVLPicture isUnderText source={imageSource} style={StyleSheet.absoluteFill} />
        </VLGrayscale>
      </ShadowInside>
      {aspectRatio > 0 ? <ViewRatio aspectRatio={aspectRatio} style={styles.ratio} /> : null}
      <View style={[styles.layer, layerStyle]}>
        <View>
          {hideShadow || !caption ? null : (
            <View style={styles.scrim}>
              <LinearGradient colors={scrimColors} style={styles.scrimEdge} />
              <View style={styles.scrimBody} />
            </View>
          )}
          {icon}
          {caption}
        </View>
      </View>
    </View>
  );
}

// The inner shadow alone leaves a bright picture too light for white text.
const scrimColors = ['#00000000', '#0000000a', '#00000026', '#00000042', '#0000004d'] as const;

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', flexGrow: 1 },
  // It lends the row its height, and takes none of the width.
  ratio: { alignSelf: 'flex-start', width: '100%', marginRight: '-100%' },
  layer: { flex: 1, justifyContent: 'flex-end', padding: 16 },
  scrim: { position: 'absolute', top: -56, right: -32, bottom: -32, left: -32 },
  scrimEdge: { height: 72 },
  scrimBody: { flex: 1, backgroundColor: scrimColors[4] },
});
