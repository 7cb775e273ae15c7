/*
 * Connects the exercise filters of the store with the filter bar and with the list that they
 * narrow down. Most of the code is the muscle picker, a dialog that the bar opens through a ref
 * and awaits as a promise. While it is open, each tap updates the picker's own selection and
 * reports it to the dialog, so that closing it by a swipe also has an answer. Apply answers with
 * the selection and Reset declines. The ids then go back to the bar, which writes them to the
 * store, where useExerciseList reads them.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type MuscleSection, useExerciseData } from '@/stores/reference/exerciseData';
import type { MuscleDrawing } from '@/stores/reference/muscles/createMuscleDrawing';
import {
  useContextExerciseFilterSetting,
  useExercises,
} from '@/stores/training/StoreExerciseProvider';
import type { FilterRequest } from '@/ui/pvl/filter/FilterBehavior';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PVLModalFrame } from '@/ui/pvl/modal/PVLModalFrame';
import { PVLModalSwipeable } from '@/ui/pvl/modal/PVLModalSheet';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { useFilteredList } from './FilteredRows';
import { filterExercises } from './trainingFilters';

/** The filter bar of the library and of the exercise picker. */
export function ExerciseFilterHeader({ contentCount }: { contentCount: number }) {
  const { localText } = useTranslation('ExerciseFilterHeader');
  const filters = useContextExerciseFilterSetting();
  const musclePicker = useRef<ModalFilterMusclesHandle>(null);

  // The bar's values are turned into strings because muscle ids are compared as strings. Without a
  // mounted picker the answer is an empty list. A rejection from Reset is passed on to the bar.
  const displayCustomModal = async ({ title, selected }: FilterRequest) =>
    musclePicker.current?.displayFilterMuscle({ title, selected: selected?.map(String) }) ?? [];

  return (
    <>
      <PVLFilterHeader
        contentCount={contentCount}
        dataList={filters.dataLists}
        itemLocalText={localText}
        itemBehaviors={{ exerciseMuscleList: { displayCustomModal } }}
        filterSetting={filters.filterExerciseSetting}
        setFilterSettingValue={filters.setExerciseFilterSettingValue}
        resetFilterSetting={filters.resetExerciseFilterSetting}
      />
      <ModalFilterMuscles ref={musclePicker} />
    </>
  );
}

/** The club's exercises after the filters that the library and the exercise picker share. */
export function useExerciseList() {
  const { filterExerciseSetting } = useContextExerciseFilterSetting();
  // The favourites flag is passed on its own as well as within the setting: useFilteredList needs
  // it to tell whether favourites that failed to load matter for this list.
  return useFilteredList(
    useExercises(),
    'exercise',
    filterExerciseSetting.exerciseFavorite,
    (exercises, favoriteIds) => filterExercises(exercises, filterExerciseSetting, favoriteIds),
  );
}

type MuscleRequest = { title?: string; selected?: readonly string[] };

/**
 * The picker is opened by a call instead of a prop, so the caller can wait for the result where it
 * asked for it.
 */
type ModalFilterMusclesHandle = {
  /** Resolves with the chosen ids however the picker is closed, and rejects at Reset only. */
  displayFilterMuscle: (request: MuscleRequest) => Promise<string[]>;
};

/**
 * Sets the order on screen. The same words select the muscles of a section and its localized
 * heading.
 */
const sections: MuscleSection[] = ['up', 'middle', 'down'];

function ModalFilterMuscles({ ref }: { ref?: Ref<ModalFilterMusclesHandle> }) {
  const { options, call, open, keep, answer, decline, container } = usePromiseDialog<
    MuscleRequest,
    string[]
  >();
  // The handle is rebuilt only when `open` or `keep` changes.
  useImperativeHandle(
    ref,
    () => ({
      displayFilterMuscle: (request) => {
        const closing = open(request);
        // The former choice is the answer until the member taps something, so closing the picker
        // untouched leaves the filter as it was. It is copied because the request's list is
        // read-only.
        keep([...(request.selected ?? [])]);
        return closing;
      },
    }),
    [open, keep],
  );
  // The picker reads `selected` only when it mounts. A new key for a new call mounts it afresh,
  // since otherwise it would still show the selection of the previous opening.
  return (
    <PVLModalSwipeable {...container} aria-label={options.title}>
      <MusclePicker key={call} {...options} onChange={keep} onApply={answer} onReset={decline} />
    </PVLModalSwipeable>
  );
}

/**
 * `onChange` follows each tap without closing anything, whereas `onApply` and `onReset` end the
 * dialog.
 */
type MusclePickerProps = MuscleRequest & {
  onChange: (ids: string[]) => void;
  onApply: (ids: string[]) => void;
  onReset: () => void;
};

function MusclePicker({ title, selected = [], onChange, onApply, onReset }: MusclePickerProps) {
  const { localText } = useTranslation('ModalFilterMuscles');
  const { ExerciseMuscleListData } = useExerciseData();
  // A copy of its own, which lets the taps redraw the picker while the request stays unchanged.
  const [selection, setSelection] = useState([...selected]);

  const toggle = (ids: string[]) => {
    // Computed once for both calls below, because `selection` keeps its old value until the next
    // render. Reporting `selection` instead would leave the dialog one tap behind.
    const next = toggleMuscles(selection, ids);
    setSelection(next);
    onChange(next);
  };

  return (
    <PVLModalFrame
      title={title}
      foldsForKeyboard
      buttons={[
        { tag: 't', title: localText.resetLabel, onPress: onReset },
        { tag: 'p', title: localText.applyLabel, onPress: () => onApply(selection) },
      ]}
    >
      <DialogScrollView contentContainerStyle={styles.sections}>
        {sections.map((section) => {
          // "Select all" takes its ids from this same list, so it reaches exactly the muscles
          // drawn under its heading.
          const muscles = ExerciseMuscleListData.filter((muscle) => muscle.section === section);
          return (
            <View key={section}>
              <View style={styles.head}>
                <PVLLabel tag="b2" headingLevel={3}>
                  {localText[section]}
                </PVLLabel>
                <Touchable
                  aria-label={`${localText.selectAll}, ${localText[section]}`}
                  style={styles.selectAll}
                  onPress={() => toggle(muscles.map(({ id }) => id))}
                >
                  <PVLLabel tag="c2">{localText.selectAll}</PVLLabel>
                </Touchable>
              </View>
              <View style={styles.muscles}>
                {muscles.map(({ id, name, illustrationSvg }) => (
                  <View key={id} style={styles.column}>
                    <MuscleItem
                      name={name}
                      IllustrationSvg={illustrationSvg}
                      isActive={selection.includes(id)}
                      onPress={() => toggle([id])}
                    />
                  </View>
                ))}
              </View>
            </View>
          );
        })}
      </DialogScrollView>
    </PVLModalFrame>
  );
}

type MuscleItemProps = {
  name: string;
  IllustrationSvg: MuscleDrawing;
  isActive: boolean;
  onPress: () => void;
};

/**
 * Also the width of a cell, and half of it is the radius of the ring, which makes the ring a
 * circle around the drawing.
 */
const drawingSize = 64;
/** Room for "Ischio-jambiers". The names beside a long one are short. */
const nameWidth = 84;

/**
 * The name is limited to one line and to 1.2 times its font size, since its width is fixed. The
 * drawing is hidden from screen readers, which get the name and the checked state.
 */
function MuscleItem({ name, IllustrationSvg, isActive, onPress }: MuscleItemProps) {
  const { palette } = useNVLTheme();
  // Colours both the drawing and the ring of a chosen muscle.
  const accent = palette.c1.alt;
  return (
    <Touchable role="checkbox" aria-checked={isActive} style={styles.cell} onPress={onPress}>
      <View aria-hidden style={!isActive && styles.inactive}>
        <IllustrationSvg
          width={drawingSize}
          height={drawingSize}
          fill={accent}
          secondary={palette.background.on}
        />
        <View style={[styles.ring, { borderColor: isActive ? accent : 'transparent' }]} />
      </View>
      <PVLLabel
        tag="c1"
        odd={isActive ? 't1' : 't2'}
        textAlign="center"
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={styles.name}
      >
        {name}
      </PVLLabel>
    </Touchable>
  );
}

/** Completes the selection with `ids`, or takes them all out when none of them is missing. */
function toggleMuscles(selection: readonly string[], ids: readonly string[]): string[] {
  // With a and b selected, the ids b and c lack only c, which gives a, b, c. The same ids again
  // lack nothing and are both removed, which leaves a. A single id is therefore simply switched on
  // or off.
  const missing = ids.filter((id) => !selection.includes(id));
  return missing.length > 0
    ? [...selection, ...missing]
    : selection.filter((id) => !ids.includes(id));
}

/**
 * A name is wider than its cell: the margin of (64 - 84) / 2 = -10 lets it stick out by 10 on both
 * sides and so keeps it centred below the drawing. A column takes a fifth of the row but at least
 * 68, so a row 360 wide holds five columns of 72, while one 320 wide holds four. The ring is
 * positioned absolutely and takes no room in the layout.
 */
const styles = StyleSheet.create({
  sections: { gap: 8, paddingTop: 4, paddingBottom: 16 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
  },
  selectAll: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 16 },
  muscles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 8 },
  column: { alignItems: 'center', width: '20%', minWidth: 68 },
  cell: { width: drawingSize, gap: 4 },
  inactive: { opacity: 0.5 },
  ring: { position: 'absolute', inset: 0, borderWidth: 2, borderRadius: drawingSize / 2 },
  name: { width: nameWidth, maxWidth: nameWidth, marginLeft: (drawingSize - nameWidth) / 2 },
});
