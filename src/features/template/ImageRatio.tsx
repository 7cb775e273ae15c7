/*
 * Shows a picture that fills a rounded frame of a given ratio, with an inner shadow that can be
 * hidden.
 */
import { StyleSheet } from 'react-native';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { ShadowInside } from '@/ui/nvl/pictures/ShadowInside';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';

type ImageRatioProps = { imageUrl?: string; aspectRatio?: number; hideShadow?: boolean };

/**
 * The default applies when `aspectRatio` is undefined, as when `parsePicture` leaves out a ratio
 * that isn't a positive number.
 */
export function ImageRatio({ imageUrl, aspectRatio = 2.3, hideShadow }: ImageRatioProps) {
  return (
    <ViewRatio aspectRatio={aspectRatio} style={styles.frame}>
      <ShadowInside hide={hideShadow} style={StyleSheet.absoluteFill}>
        <NVLPicture source={imageUrl} style={StyleSheet.absoluteFill} />
      </ShadowInside>
    </ViewRatio>
  );
}

const styles = StyleSheet.create({ frame: { borderRadius: 8, overflow: 'hidden' } });
