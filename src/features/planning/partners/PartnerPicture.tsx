/*
 * Shows a partner's picture in a frame of fixed height, with a placeholder in it for as long as
 * `usePicture` yields nothing to draw.
 */
import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getURLPicturePath } from '@/app/media/webAddresses';
import type { Partner } from '@/stores/club/clubApi';
import { ImagePlaceHolder } from '@/ui/pvl/pictures/ImagePlaceHolder';
import { usePicture } from '@/ui/shared/pictures/usePicture';

export function PartnerPicture({
  partner,
  style,
}: {
  partner: Partner;
  style?: StyleProp<ViewStyle>;
}) {
  // `||` also turns an empty file name into null, so '' and undefined are treated alike.
  const picture = usePicture({ uri: getURLPicturePath(partner.pictureFileName || null) });
  return (
    <View style={[styles.frame, style]}>
      {picture ? <Image {...picture} style={StyleSheet.absoluteFill} /> : <ImagePlaceHolder />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { height: 224, overflow: 'hidden' } });
