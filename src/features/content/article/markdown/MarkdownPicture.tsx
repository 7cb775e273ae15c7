/*
 * Shows a picture from an article's Markdown and makes it pressable, leading either to its link or
 * to the image viewer.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getURLPicturePath } from '@/app/media/getURLPicturePath';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { openURL } from '@/ui/shared/links/openURL';
import { usePicture } from '@/ui/shared/pictures/usePicture';
import { Touchable } from '@/ui/shared/touch/Touchable';

type MarkdownPictureProps = {
  source: string;
  description?: string;
  /** Where a press leads. Without it the picture opens in the viewer. */
  link?: string;
};

/** A picture of an article, as wide as the text and in its own proportions. */
export function MarkdownPicture({ source, description, link }: MarkdownPictureProps) {
  const { localText } = useTranslation('ImageThumbnail');
  // The viewer gets this resolved address too, not the source as it was written in the article.
  const uri = getURLPicturePath(source);
  const picture = usePicture(uri);
  // The ratio is a guess until onLoad reports the real size: 600 by 800 then gives 0.75. A size of
  // 0 leaves the guess in place.
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  // Without a picture to show there is no empty button either. The return comes after all hooks,
  // so their order stays the same.
  if (!picture) return null;
  // An empty description counts as missing, so the label becomes the link's address or, without a
  // link, the wording for enlarging.
  return (
    <Touchable
      role={link ? 'link' : 'button'}
      aria-label={description || link || localText.enlarge}
      activeOpacity={0.8}
      onPress={() =>
        link ? openURL(link) : openRoute('ImageViewerScreen', { imageSource: { uri } })
      }
    >
      <Image
        {...picture}
        onLoad={({ source: { width, height } }) =>
          width && height && setAspectRatio(width / height)
        }
        style={[styles.picture, { aspectRatio }]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', borderRadius: 8 } });
