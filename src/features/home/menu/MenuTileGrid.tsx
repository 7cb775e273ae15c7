/*
 * Draws the menu's tiles in two columns of equal width. The custom view, the video library and the
 * main club are reduced to a few facts, from which chooseMenuTiles picks names and props; the
 * components map then turns each name into an element.
 */
import { type ComponentType, createElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { tilesByName } from '@/features/shared/tiles/tilesByName';
import { useMainClub } from '@/stores/club/useMainClub';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useContextVideoLibraries } from '@/stores/video/VideoLibraryProvider';
import { ClubButton } from './ClubButton';
import { chooseMenuTiles, type MenuTile } from './chooseMenuTiles';

/**
 * A tile name without a component here is a type error, so the lookup in WidgetColumn finds one
 * for each MenuTile.
 */
const components: Record<MenuTile['name'], ComponentType> = { ...tilesByName, ClubButton };

const WidgetColumn = ({ widgets }: { widgets: MenuTile[] }) => (
  <View style={styles.column}>
    {widgets.map(({ name, props }) => (
      <View key={name}>{createElement(components[name], props)}</View>
    ))}
  </View>
);

export function MenuTileGrid() {
  const { customViewMap, customMenuTemplate } = useContextCustomView();
  const { videoLibrary } = useContextVideoLibraries();
  // May be undefined, as when there is no main club; only a list that is not empty counts as a
  // body analyser.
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

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 12 },
});
