/*
 * Shows an article's picture as a thumbnail that opens the same address in the image viewer when
 * pressed.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { ShadowInside } from '@/ui/nvl/pictures/ShadowInside';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import { Touchable } from '@/ui/shared/touch/Touchable';

/**
 * The style goes to the touchable around the picture, so it places the thumbnail and does not
 * change the picture itself.
 */
type ImageThumbnailProps = { picture?: string | null; style?: StyleProp<ViewStyle> };

/** A picture at 16:9 that opens in the viewer. */
export function ImageThumbnail({ picture, style }: ImageThumbnailProps) {
  const { localText } = useTranslation('ImageThumbnail');
  // A missing or empty address renders nothing, so callers need no check of their own.
  if (!picture) return null;
  return (
    <Touchable
      aria-label={localText.enlarge}
      activeOpacity={0.8}
      onPress={() => openRoute('ImageViewerScreen', { imageSource: { uri: picture } })}
      style={style}
    >
      <ViewRatio>
        <ShadowInside strength={0.25}>
          <NVLPicture source={picture} style={styles.picture} />
        </ShadowInside>
      </ViewRatio>
    </Touchable>
  );
}

/**
 * The flex makes the picture fill the box whose proportions ViewRatio sets.
 */
const styles = StyleSheet.create({ picture: { flex: 1, borderRadius: 8 } });
