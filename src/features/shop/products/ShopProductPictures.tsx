/*
 * Shows a product's pictures as pages of a carousel with a fixed shape, where a press on a page
 * opens that one picture in the viewer.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLCarousel } from '@/ui/nvl/carousel/NVLCarousel';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { ViewRatio } from '@/ui/shared/layout/ViewRatio';
import { Touchable } from '@/ui/shared/touch/Touchable';

type ShopProductPicturesProps = { pictures: string[]; style?: StyleProp<ViewStyle> };

/**
 * Width by height: a frame 320 wide becomes 200 high.
 */
const aspectRatio = 16 / 10;

/**
 * The key joins place and address, so a picture that occurs twice still gets two keys: ['a', 'a']
 * gives "0 a" and "1 a".
 */
export function ShopProductPictures({ pictures, style }: ShopProductPicturesProps) {
  // Called without a section name, since the labels come from two sections.
  const { localText } = useTranslation();
  return (
    <ViewRatio aspectRatio={aspectRatio} style={style}>
      <NVLCarousel
        aria-label={localText.ImageViewerScreen.picture}
        disabledRoundMask
        stylePagination={styles.dots}
      >
        {pictures.map((uri, place) => (
          <Touchable
            key={`${place} ${uri}`}
            aria-label={localText.ImageThumbnail.enlarge}
            onPress={() => openRoute('ImageViewerScreen', { imageSource: { uri } })}
            style={styles.page}
          >
            <NVLPicture source={{ uri }} style={styles.picture} />
          </Touchable>
        ))}
      </NVLCarousel>
    </ViewRatio>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { flex: 1, borderRadius: 8 },
  dots: { marginTop: 12 },
});
