/*
 * Shows the given categories as picture tiles in a sideways scrolling strip under a title.
 * Pressing a tile opens the video library with that category selected by its name. Nothing is
 * loaded here, since the categories arrive as props.
 */
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLTouchableSurface, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { sidewaysRow } from '@/ui/shared/touch/sidewaysRow';

/**
 * The two styles are applied after the widget's own, so categoryStyle can override the 180 by 140
 * size of a tile.
 */
type VideoCategoryWidgetProps = {
  title?: string | null;
  categories?: { name: string; imageUrl?: string }[];
  style?: StyleProp<ViewStyle>;
  categoryStyle?: StyleProp<ViewStyle>;
};

/**
 * The library part is the same for each tile; only the category differs. The name serves as both
 * the visible label and the value sent to the route, so changing it for display also changes what
 * is opened.
 */
const openCategory = (category: string) =>
  openRoute('VideoLibraryScreen', { library: { name: 'clubVOD', category: 'list' }, category });

/** A strip of categories of the club's own videos, which the template lists. */
export function VideoCategoryWidget(props: VideoCategoryWidgetProps) {
  const { title, categories, style, categoryStyle } = props;
  const { localText } = useTranslation('VideoCategoryWidget');
  // Without categories the card still appears with its title and an empty strip. The tiles are
  // keyed by position, so two categories may share a name without their keys clashing.
  return (
    <PVLViewSurface themeShade="s1" style={[styles.card, style]}>
      <PVLLabel tag="b4" headingLevel={2} style={styles.title}>
        {title ?? localText.defaultTitle}
      </PVLLabel>
      <ScrollView {...sidewaysRow} contentContainerStyle={styles.strip}>
        {categories?.map(({ name, imageUrl }, place) => (
          <PVLTouchableSurface
            key={place}
            themeShade="sb"
            onPress={() => openCategory(name)}
            style={[styles.category, categoryStyle]}
          >
            <PVLImageShadow imageSource={imageUrl} style={StyleSheet.absoluteFill} />
            <PVLLabel tag="o2" themeShade="sb" textAlign="center" style={styles.name}>
              {name}
            </PVLLabel>
          </PVLTouchableSurface>
        ))}
      </ScrollView>
    </PVLViewSurface>
  );
}

/**
 * The side padding sits on the strip's content instead of the card, so tiles can scroll right up
 * to the card's edge. In a tile, flex-end puts the name at the bottom, over the picture that fills
 * it.
 */
const styles = StyleSheet.create({
  card: { gap: 12, paddingVertical: 16 },
  title: { paddingHorizontal: 16 },
  strip: { gap: 12, paddingHorizontal: 16 },
  category: { width: 180, height: 140, justifyContent: 'flex-end', overflow: 'hidden' },
  name: { padding: 12 },
});
