/*
 * Lays out the menu as one scrolling column: the member's profile, two columns of tiles, the
 * club's own components and the about section. Each part reads its data from the stores and
 * contexts itself, so MenuScreen passes nothing down. For the tiles, MenuTileGrid collects what
 * the club offers, chooseMenuTiles returns names and props for the left and right column, and
 * WidgetColumn turns the names into components.
 */
import { type ComponentType, createElement } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { parseBannerUrl } from '@/app/media/webAddresses';
import { openRoute } from '@/app/navigation/openRoute';
import { tilesByName } from '@/features/shared/tiles/tilesByName';
import { CustomComponentList } from '@/features/template/CustomComponentList';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getFullName } from '@/stores/account/athleteApi';
import { useAthlete } from '@/stores/account/StoreAthleteProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useMainClub } from '@/stores/club/StoreClubProvider';
import { useContextVideoLibraries } from '@/stores/content/VideoLibraryProvider';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { NVLButtonSplitImage } from '@/ui/nvl/tiles/NVLButtonSplitImage';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { chooseMenuTiles, type MenuTile } from './chooseMenuTiles';
import { MenuAbout } from './MenuAbout';

/**
 * MenuCustomSection brings its own separator and may render nothing, so the one written here is
 * what divides the tiles from MenuAbout in that case.
 */
export function MenuScreen() {
  return (
    <NVLScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <Profile />
        <MenuTileGrid />
        <MenuCustomSection />
        <NVLSeparator />
        <MenuAbout />
      </ScrollView>
    </NVLScreen>
  );
}

/**
 * Works without an athlete too: the icon stands in for the picture and a small dot for the name,
 * so the row can be pressed before the data arrives.
 */
function Profile() {
  const { localText } = useTranslation('MenuScreen');
  const athlete = useAthlete();
  return (
    <Touchable onPress={() => openRoute('AccountScreen')} style={styles.profile}>
      {athlete?.avatarURL ? (
        <NVLPicture source={athlete.avatarURL} style={styles.avatar} />
      ) : (
        <NVLIcon name="account-circle" size={50} />
      )}
      <View style={styles.texts}>
        <NVLLabel headingLevel={1} numberOfLines={2} style={styles.name}>
          {getFullName(athlete) || '‧'}
        </NVLLabel>
        <NVLLabel style={styles.hint}>{localText.gotToProfile}</NVLLabel>
      </View>
      <NVLIcon name="chevron-right" />
    </Touchable>
  );
}

/** What the club adds below the menu's tiles. */
function MenuCustomSection() {
  // This local name hides the module's components map, which holds the tiles and has nothing to do
  // with the club's template.
  const { components } = useContextCustomView().customMenuTemplate;
  // Returning null also drops the separator, so two of them never follow each other.
  if (components.length === 0) return null;
  return (
    <>
      <NVLSeparator />
      <View style={styles.customSection}>
        <CustomComponentList components={components} />
      </View>
    </>
  );
}

/** The main club's banner, leading to the choice of another club. */
function ClubButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { localText } = useTranslation('ClubButton');
  const club = useMainClub();
  // In the grid, the tile's wrapper remains in its column even when this returns null, since the
  // tiles are counted before they render.
  if (!club) return null;
  return (
    <NVLButtonSplitImage
      imageSource={parseBannerUrl(club)}
      title={club.name}
      subTitle={localText.clubButtonSubtitle}
      numberOfLines={2}
      onPress={() => openRoute('AccountClubSelectionScreen')}
      style={style}
    />
  );
}

/**
 * The Record type demands a component for each tile name, so a name added to MenuTile without one
 * fails to compile. ClubButton is added here because it is not a TileName.
 */
const components: Record<MenuTile['name'], ComponentType> = { ...tilesByName, ClubButton };

/**
 * The name serves as key, which works because chooseMenuTiles takes each name from a list without
 * duplicates. The component is known only at run time, hence createElement with the props from the
 * template.
 */
const WidgetColumn = ({ widgets }: { widgets: MenuTile[] }) => (
  <View style={styles.column}>
    {widgets.map(({ name, props }) => (
      <View key={name}>{createElement(components[name], props)}</View>
    ))}
  </View>
);

/**
 * Holds no state: a change in the custom view, the videos or the main club renders it again, and
 * the tiles are chosen anew.
 */
function MenuTileGrid() {
  const { customViewMap, customMenuTemplate } = useContextCustomView();
  const { videoLibrary } = useContextVideoLibraries();
  // Undefined without a main club. The check below demands a list with something in it, so
  // undefined and [] both mean that there is no body analyser.
  const analysers = useMainClub()?.bodyProvider;
  const [left, right] = chooseMenuTiles(
    {
      switches: customViewMap,
      hasVideos: videoLibrary.length > 0,
      hasBodyAnalyser: Array.isArray(analysers) && analysers.length > 0,
    },
    customMenuTemplate.buttonMap,
  );
  return (
    <View style={styles.grid}>
      <WidgetColumn widgets={left} />
      <WidgetColumn widgets={right} />
    </View>
  );
}

/**
 * Both columns have flex 1 and share the width evenly, however many tiles each holds. The avatar's
 * radius of 24 is half of its 48, which makes it a circle. In content, the keys after formColumn
 * override those of the same name in it.
 */
const styles = StyleSheet.create({
  content: { ...formColumn, gap: 24, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 32 },
  profile: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 50 },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 20, fontWeight: '700', textAlign: 'left' },
  hint: { fontSize: 13, textAlign: 'left', opacity: 0.6 },
  customSection: { gap: 12 },
  grid: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 12 },
});
