/*
 * Lists the packs of the member's main club and lets the reader narrow them down. The loaded packs
 * pass through useFilteredList, whose result feeds both the count in the header and the rows below
 * it. The header and the screen do not hand the filter to each other: both read it from
 * useContextWorkoutPackFilter, so a change made in the header reaches the list through the
 * context. Pressing a card opens the pack's detail screen.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { getURLPicturePath } from '@/app/media/webAddresses';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useTrainingData } from '@/stores/reference/trainingData';
import { useContextWorkoutPackFilter } from '@/stores/training/WorkoutFilterSettingProvider';
import { getWorkoutPackSearch, type WorkoutPack } from '@/stores/training/workoutPackApi';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelOverlay } from '@/ui/pvl/text/PVLLabelOverlay';
import { FilteredRows, useFilteredList } from '../../shared/FilteredRows';
import { filterPacks } from '../../shared/trainingFilters';

/**
 * Lives outside the component because it needs nothing from it, and so stays the same function
 * across renders. Only the id goes into the route, not the loaded pack.
 */
const openPack = ({ id }: WorkoutPack) =>
  openRoute('WorkoutPackDetailScreen', { workoutPackId: id });

export function WorkoutPackListScreen() {
  const { localText } = useTranslation('WorkoutPackListScreen');
  const { mainClubId } = useContextSession();
  const { filterWorkoutPackSetting, resetWorkoutPackFilterSetting } = useContextWorkoutPackFilter();
  // Without a main club the loader returns null and no search is sent. The club id is listed as a
  // dependency because the result belongs to that club.
  const load = useFocusLoad(
    () => (mainClubId ? getWorkoutPackSearch(mainClubId) : null),
    [mainClubId],
  );
  // The callback closes over the current filter setting and receives the packs together with the
  // favorite ids, since being a favorite is not read from the pack itself. The favorite criterion
  // is also passed separately, next to the kind of item, outside the callback.
  const rows = useFilteredList(
    load,
    'workoutPack',
    filterWorkoutPackSetting.workoutPackFavorite,
    (packs, favoriteIds) => filterPacks(packs, filterWorkoutPackSetting, favoriteIds),
  );

  // The count and the list take the same rows object, so the number in the header matches what is
  // listed. The reset goes to FilteredRows too, along with the empty texts, so the filter can be
  // cleared from there as well as from the header.
  return (
    <PVLScreen themeShade="s1">
      <WorkoutPackFilterHeader contentCount={rows.data.length} />
      <FilteredRows
        rows={rows}
        renderRow={(item) => <WorkoutPackLine item={item} onPress={openPack} style={styles.card} />}
        emptyTitle={localText.emptyListPackTitle}
        emptySubTitle={localText.emptyListPackSubTitle}
        resetFilter={resetWorkoutPackFilterSetting}
        filterSetting={filterWorkoutPackSetting}
        style={styles.list}
      />
    </PVLScreen>
  );
}

/**
 * Reads the filter context on its own; the count is all it needs from the screen, because it
 * depends on the loaded packs.
 */
function WorkoutPackFilterHeader({ contentCount }: { contentCount: number }) {
  const { localText } = useTranslation('WorkoutPackFilterHeader');
  const filters = useContextWorkoutPackFilter();
  return (
    <PVLFilterHeader
      contentCount={contentCount}
      dataList={filters.dataLists}
      itemLocalText={localText}
      filterSetting={filters.filterWorkoutPackSetting}
      setFilterSettingValue={filters.setWorkoutPackFilterSettingValue}
      resetFilterSetting={filters.resetWorkoutPackFilterSetting}
    />
  );
}

type WorkoutPackLineProps = {
  item: WorkoutPack;
  onPress(item: WorkoutPack): void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The outer style is applied after styles.pack, which lets the list add its spacing without the
 * card knowing about it. An unknown difficulty number leaves the label empty.
 */
function WorkoutPackLine({ item, onPress, style }: WorkoutPackLineProps) {
  const { localText } = useTranslation('WorkoutPackLine');
  const { TrainingDifficultyMap } = useTrainingData();
  return (
    <PVLTouchableSurface
      themeShade="s1"
      themeShadeBorder="b1"
      onPress={() => onPress(item)}
      style={[styles.pack, style]}
    >
      <PictureThumbnail
        source={{ uri: getURLPicturePath(item.pictureFileName || null) }}
        themeShade="s3"
        placeHolderIconSize={64}
        placeHolderIconDecorated
        style={styles.picture}
      >
        {item.isPremium ? <PVLLabelOverlay text={localText.premium} /> : null}
      </PictureThumbnail>
      <View style={styles.texts}>
        <PVLLabel tag="h6" headingLevel={null} numberOfLines={2}>
          {item.name}
        </PVLLabel>
        <PVLLabel empty tag="c1" odd="t2" numberOfLines={2}>
          {item.description}
        </PVLLabel>
        <View style={styles.facts}>
          <PVLLabel tag="s1">{fillPluralRules(localText.weekDuration, item.weekDuration)}</PVLLabel>
          <PVLLabel empty tag="s1" odd="t2">
            {TrainingDifficultyMap[item.difficulty ?? 0]?.name}
          </PVLLabel>
        </View>
      </View>
    </PVLTouchableSurface>
  );
}

/**
 * The gap between cards is a bottom margin on card, while pack holds the look of the card itself.
 * Its overflow hidden clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  list: { paddingTop: 16, paddingHorizontal: 16 },
  card: { marginBottom: 16 },
  pack: { borderRadius: 24, overflow: 'hidden' },
  picture: { height: 208, alignItems: 'flex-start', justifyContent: 'flex-end', padding: 16 },
  texts: { gap: 4, padding: 16 },
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginTop: 8 },
});
