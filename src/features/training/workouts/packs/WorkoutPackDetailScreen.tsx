/*
 * Shows a workout pack with its plan week by week, and leads on to the scheduler or to one of its
 * workouts. The pack is loaded by the id in the route, and its plan is turned into a section for
 * each week, whose rows keep their position in the plan. A press on a row sends that position to
 * the detail screen. Joining is kept apart in a hook that loads the member's unfinished packs; the
 * button waits for that load, because the count decides whether a question comes before the
 * scheduler.
 */
import { useLayoutEffect } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { getObstacle, useFocusLoad, useLoad } from '@/app/loading/useLoad';
import { useThumbnailPicture } from '@/app/media/getExerciseThumbnail';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { durationText } from '@/features/shared/training/WorkoutLine';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import {
  getWorkoutPack,
  type PlanWorkout,
  type WeekPlan,
  workoutPackReportSearch,
} from '@/stores/training/workoutPackApi';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLIntensityBar } from '@/ui/pvl/charts/PVLIntensityBar';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { fadingHeight, PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { useUXTolvaro } from '@/ui/pvl/screens/useUXTolvaro';
import { PVLTouchableSurface, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';
import { TrainingFavoriteButton } from '../../shared/TrainingFavoriteButton';
import { EmptyWeek, Unavailable } from '../screenPieces';
import { WorkoutPackHeaderBlock } from './WorkoutPackHeaderBlock';

export function WorkoutPackDetailScreen({
  route,
  navigation,
}: ScreenProps<'WorkoutPackDetailScreen'>) {
  useCloseOnClubChange();
  const { workoutPackId } = route.params;
  const { localText } = useTranslation('WorkoutPackDetailScreen');
  const defaultTitle = useTranslation('WorkoutPackStack').localText.titleWorkoutPackDetail;
  const load = useLoad(() => getWorkoutPack(workoutPackId), [workoutPackId], {
    retriesOffline: true,
  });
  const { value: pack, isReloading, reload } = load;
  const error = getObstacle(load);
  const [pullOverlay, scrollOverlay, onScroll, headerHeight] = useUXTolvaro({
    deltaHeight: 200,
    isOpaque: true,
  });
  // Called before the early return below, since React needs the same hooks in the same order at
  // each render.
  const { join, isCounted } = useJoinPack(workoutPackId);

  // Runs before the paint, and again when the pack arrives. Until then, or if the pack's name is
  // empty, the default title stands.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: pack?.name || defaultTitle,
      // The heart needs a loaded pack. Its key gives another pack a button of its own, so no local
      // state is carried over from the one before.
      headerRight: ({ tintColor }) =>
        pack?.id ? (
          <TrainingFavoriteButton
            key={pack.id}
            elementType="workoutPack"
            elementId={pack.id}
            color={tintColor}
          />
        ) : null,
    });
  }, [navigation, pack, defaultTitle]);

  // Covers a pack that hasn't arrived as well as one that can't be shown; the whole load is passed
  // on so the cases can be told apart. Below this point the pack is defined.
  if (error || !pack) {
    return (
      <PVLScreen themeShade="s1" disableSafeViewArea>
        {/* The header's icons are white, as they are meant to lie over a picture. */}
        <PVLViewSurface themeShade="o2" style={[styles.strip, { height: headerHeight }]} />
        <Unavailable load={load} texts={localText} />
      </PVLScreen>
    );
  }

  // Sends a position and not a workout's id: pack, week and place in the week together point to a
  // slot of the plan. The place must therefore count the rests too, as toPackSections does.
  const openSlot = ({ weekIndex, workoutIndex }: PlanSlot) =>
    openRoute('WorkoutDetailScreen', {
      workoutPackWorkout: { workoutPackId, weekIndex, workoutIndex },
    });

  return (
    <PVLScreen themeShade="s1" disableSafeViewArea>
      {pullOverlay}
      <SectionList
        sections={toPackSections(pack.workoutPlan)}
        keyExtractor={({ workoutIndex }) => String(workoutIndex)}
        renderItem={({ item }) => <PlanWorkoutLine item={item} onPress={openSlot} />}
        renderSectionHeader={({ section }) => <WorkoutPackWeekSectionHeader section={section} />}
        renderSectionFooter={({ section }) => <WorkoutPackWeekSectionFooter section={section} />}
        stickySectionHeadersEnabled={false}
        ListHeaderComponent={<WorkoutPackHeaderBlock workoutPackData={pack} />}
        refreshing={isReloading}
        onRefresh={reload}
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.list}
      />
      <PVLScreenFoot>
        <PVLButton
          tag="p"
          size="l"
          title={localText.startWorkoutPack}
          loading={!isCounted}
          onPress={() => join()}
        />
      </PVLScreenFoot>
      {scrollOverlay}
    </PVLScreen>
  );
}

/** Leads to the scheduler, after a word of warning to a member who already follows other packs. */
function useJoinPack(workoutPackId: string) {
  const { localText } = useTranslation('WorkoutPackDetailScreen');
  const { displayButtons } = useContextModal();
  // Asks for unfinished runs only, as those are what the warning counts. Loading on focus counts
  // afresh for a member who comes back after joining or ending a pack.
  const {
    value: runs,
    isLoading,
    error,
  } = useFocusLoad(() => workoutPackReportSearch({ isFinished: false }), [], {
    retriesOffline: true,
  });

  const [join] = useAction(async () => {
    // With no unfinished run the question is skipped. With 2, the title is filled with the plural
    // form for 2.
    if (runs?.length) {
      const choice = await displayButtons({
        iconName: 'cards-variant',
        title: fillPluralRules(localText.confirmMultiActiveWorkoutPackTitle, runs.length),
        text: localText.confirmMultiActiveWorkoutPackText,
        buttons: [
          {
            id: 'startWorkoutPack',
            tag: 'p',
            size: 'l',
            title: localText.confirmMultiActiveWorkoutPackStart,
          },
          {
            id: 'seeWorkoutPackReportList',
            tag: 't',
            title: localText.confirmMultiActiveWorkoutPackSee,
          },
        ],
      });
      // Only this choice leads to the list of runs; the other button's id falls through to the
      // scheduler.
      if (choice === 'seeWorkoutPackReportList') return openRoute('WorkoutPackReportListScreen');
    }
    return openRoute('WorkoutPackSchedulerScreen', { workoutPackId });
  });

  // An empty list is truthy, so a member who follows no pack is counted too. Without this wait the
  // runs could still be undefined when join reads them, and the warning would be skipped.
  return { join, isCounted: Boolean(runs) && !isLoading && !error };
}

function WorkoutPackWeekSectionHeader({ section }: { section: PackSection }) {
  const { localText } = useTranslation('WorkoutPackWeekSectionHeader');
  // One segment for each workout, with the rests left out, and at least one so that a week without
  // workouts still has a bar. Value and total are equal, so the bar is full and shows an amount,
  // not progress.
  const segments = Math.max(1, section.data.length);
  return (
    <View style={styles.weekHeader}>
      <PVLLabel tag="h6">{fillString(localText.weekTitle, section.index + 1)}</PVLLabel>
      <PVLLabelCollapse text={section.description} maxNumberOfLines={4} />
      <PVLIntensityBar
        value={segments}
        total={segments}
        shadeStart="training.weekGradient1"
        shadeEnd="training.weekGradient2"
      />
    </View>
  );
}

/**
 * Relies on isEmpty and not on the length of data: a week made only of rests has no rows either,
 * but it is planned and gets no notice.
 */
function WorkoutPackWeekSectionFooter({ section }: { section: PackSection }) {
  const { localText } = useTranslation('WorkoutPackWeekSectionFooter');
  return section.isEmpty ? <EmptyWeek text={localText.emptyWeek} /> : null;
}

type PlanWorkoutLineProps = { item: PlanSlot; onPress(item: PlanSlot): void };

/**
 * The number shown counts the rests: after one workout and one rest, the next workout has index 2
 * and is shown as 3.
 */
function PlanWorkoutLine({ item, onPress }: PlanWorkoutLineProps) {
  const { localText } = useTranslation('PlanWorkoutLine');
  // Large text gives the name a second line, so less of it is cut off.
  const isTextLarge = useIsTextLarge();
  const [picture] = useThumbnailPicture(item.pictureFileName, item.videoLink);
  return (
    <PVLTouchableSurface themeShade="s1" onPress={() => onPress(item)} style={styles.row}>
      <PictureThumbnail source={picture} placeHolderIconSize={40} style={styles.picture} />
      <View style={styles.texts}>
        <PVLLabel tag="o1" odd="t2" numberOfLines={1}>
          {fillString(localText.workoutIndex, item.workoutIndex + 1)}
        </PVLLabel>
        <PVLLabel tag="s1" numberOfLines={isTextLarge ? 2 : 1}>
          {item.name}
        </PVLLabel>
        <PVLLabel tag="c1" odd="t2" numberOfLines={1}>
          {durationText(localText.asMinutes, item.duration)}
        </PVLLabel>
      </View>
      <PVLIcon name="chevron-right" odd="t3" />
    </PVLTouchableSurface>
  );
}

/**
 * A workout of the plan together with its zero-based week and place, so that a row can be opened
 * without searching the plan for it.
 */
type PlanSlot = PlanWorkout & { weekIndex: number; workoutIndex: number };

type PackSection = {
  id: string;
  /**
   * Zero-based; the section header adds 1, so the first week is titled 1.
   */
  index: number;
  description?: string | null;
  /** The week has no slot at all, not even one of rest. */
  isEmpty: boolean;
  /** Its workouts. Their positions count the rests between them. */
  data: PlanSlot[];
};

/**
 * An empty slot is a rest. Returning an empty array drops it from the rows, yet it still takes up
 * an index: a workout, a rest and a workout give rows with workoutIndex 0 and 2. Filtering the
 * rests out beforehand would number them 0 and 1, and the second row would open the wrong slot.
 */
const toPackSections = (workoutPlan: WeekPlan[]): PackSection[] =>
  workoutPlan.map(({ id, description, workouts }, weekIndex) => ({
    id,
    index: weekIndex,
    description,
    isEmpty: workouts.length === 0,
    data: workouts.flatMap((slot, workoutIndex) =>
      slot ? { ...slot, weekIndex, workoutIndex } : [],
    ),
  }));

/**
 * The padding below the list equals the foot's fading height, so the last row can be scrolled out
 * from under it.
 */
const styles = StyleSheet.create({
  strip: { borderRadius: 0 },
  list: { paddingBottom: fadingHeight },
  weekHeader: { gap: 8, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  picture: { width: 88, height: 56, borderRadius: 8 },
  texts: { flex: 1 },
});
