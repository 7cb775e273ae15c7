/*
 * Draws a pressable row with a picture on the left and a title and summary on the right, and
 * offers the function that opens an article's screen. The row does not navigate by itself: a
 * caller passes onPress, often built on that function, so the same row can serve other content.
 * Without a picture it draws an icon in a box of the same size, and without a synopsis it leaves
 * that line out.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getURLPicturePath } from '@/app/media/webAddresses';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { BlogArticle } from '@/stores/content/blogApi';
import { NVLBadgerWrapper } from '@/ui/nvl/pictures/NVLBadgerWrapper';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { NVLTouchableSurface, NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';

/**
 * Takes only the fields that the row draws, so a caller can spread a whole article or hand over a
 * few values of its own.
 */
type BlogArticleLineProps = Pick<
  BlogArticle,
  'title' | 'synopsis' | 'pictureFileName' | 'pinnedDate'
> & {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The row of an article, or of anything else that has a picture, a title and a summary. */
export function BlogArticleLine(props: BlogArticleLineProps) {
  const { title, synopsis, pictureFileName, pinnedDate, onPress, style } = props;
  const { localText } = useTranslation('BlogArticleLine');
  // The pin badge shows only when pinnedDate is set. One trailing full stop is cut from the
  // synopsis before the localised ending is added.
  return (
    <NVLTouchableSurface onPress={onPress} style={[styles.row, style]}>
      <NVLBadgerWrapper
        iconsProps={{ name: 'pin', size: 18 }}
        themeShade="c2"
        hideBadge={!pinnedDate}
      >
        {pictureFileName ? (
          <NVLPicture source={getURLPicturePath(pictureFileName)} style={styles.picture} />
        ) : (
          <NVLViewSurface themeShade="background" style={styles.picture}>
            <NVLIcon name="newspaper-variant-outline" size={32} style={styles.faded} />
          </NVLViewSurface>
        )}
      </NVLBadgerWrapper>
      <View style={styles.texts}>
        <NVLLabel numberOfLines={2} style={styles.title}>
          {title}
        </NVLLabel>
        {synopsis ? (
          <NVLLabel numberOfLines={2} style={[styles.synopsis, styles.faded]}>
            {/* A full stop before the ellipsis would make four dots. */}
            {synopsis.replace(/\.$/, '') + localText.synopsisEnd}
          </NVLLabel>
        ) : null}
      </View>
    </NVLTouchableSurface>
  );
}

/**
 * Needs just the id, which the screen receives as blogArticleId.
 */
export const openBlogArticle = ({ id }: { id: string }): void =>
  openRoute('BlogArticleScreen', { blogArticleId: id });

/**
 * The picture style serves both the image and the placeholder, so titles line up at 80 points
 * either way. Its centring places the icon in the box.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  picture: {
    width: 80,
    height: 80,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 20, fontWeight: '700', textAlign: 'left' },
  synopsis: { fontSize: 13, lineHeight: 18, textAlign: 'left' },
  faded: { opacity: 0.6 },
});
