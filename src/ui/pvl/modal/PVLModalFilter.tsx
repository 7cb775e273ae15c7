/*
 * Shows a searchable list of checkboxes in a sheet and resolves with the ids that are ticked. The
 * content owns the ticks and the search text; after each press that changes the ticks it reports
 * them upwards, where they are kept as the result for a plain close and then passed to the
 * caller's own callback. Apply answers with the same ids, while Reset declines and so rejects the
 * promise. The caller has to treat that rejection as the wish to clear the filter, not as a
 * failure.
 */
import { type ReactElement, type Ref, useImperativeHandle, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { hasMatch } from '@/localization/textFunctions';
import { PVLCheckBox } from '@/ui/pvl/inputs/PVLCheckBox';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLSeparator, PVLTouchableSurface, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { toggleItem } from '@/ui/shared/inputs/toggleItem';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { PVLModalFooter } from './PVLModalFrame';
import { PVLModalSheet } from './PVLModalSheet';

type FilterId = string | number;

type ModalFilterOptions<Id extends FilterId = FilterId> = {
  title?: string;
  /**
   * Ids have to stay distinct as text as well, since the list turns them into keys with String: 1
   * and "1" would be two different ticks but the same key.
   */
  contents?: readonly { id: Id; name: string }[];
  /** The ids ticked at opening; those that no row carries stay ticked as well. */
  selected?: readonly Id[];
  /** The most ids that may be ticked. */
  limit?: number | null;
  /** Stands under the title. */
  headerElement?: ReactElement | null;
  /** Called with the ids that are ticked after each press. */
  onTicksChange?: (ids: Id[]) => void;
};

export type PVLModalFilterHandle = {
  /** Resolves with the ticked ids however the sheet is closed, and rejects at Reset only. */
  displayFilter: <Id extends FilterId>(options?: ModalFilterOptions<Id>) => Promise<Id[]>;
};

export function PVLModalFilter({ ref }: { ref?: Ref<PVLModalFilterHandle> }) {
  const { options, call, open, keep, answer, decline, container } = usePromiseDialog<
    ModalFilterOptions,
    FilterId[]
  >();
  useImperativeHandle(ref, () => {
    const displayFilter = (filter: ModalFilterOptions = {}) => {
      const closing = open(filter);
      // Registered right after opening, so that closing the sheet before the first press already
      // resolves with the ids given at the start. The copy keeps the caller's array apart from the
      // result.
      keep([...(filter.selected ?? [])]);
      return closing;
    };
    // The hook knows just the wide FilterId type. The cast to the generic signature holds because
    // ticked ids come either from selected or from contents, which share the caller's Id type.
    return { displayFilter: displayFilter as PVLModalFilterHandle['displayFilter'] };
  }, [open, keep]);
  return (
    <PVLModalSheet {...container} aria-label={options.title}>
      <FilterContent
        key={call}
        {...options}
        onTicksChange={(ids) => {
          // Keeping comes before the caller's callback, so the result is up to date even if that
          // callback throws.
          keep(ids);
          options.onTicksChange?.(ids);
        }}
        onApply={answer}
        onReset={decline}
      />
    </PVLModalSheet>
  );
}

type FilterContentProps = ModalFilterOptions & {
  onApply: (ids: FilterId[]) => void;
  onReset: () => void;
};

function FilterContent({
  title,
  contents = [],
  selected = [],
  limit,
  headerElement,
  onTicksChange,
  onApply,
  onReset,
}: FilterContentProps) {
  const { localText } = useTranslation('PVLModalFilter');
  const { height } = useWindowDimensions();
  // A copy of selected taken at mounting; ids without a row stay in it, count towards the limit
  // and are returned with the others.
  const [ticked, setTicked] = useState<FilterId[]>([...selected]);
  const [search, setSearch] = useState('');
  /** Keeps the sheet from shrinking under the finger while a search leaves fewer rows. */
  const [listHeight, setListHeight] = useState(0);

  // Builds the next list from the rendered ticks, because the same list has to go both into state
  // and to onTicksChange.
  const toggle = (id: FilterId) => {
    const isTicked = ticked.includes(id);
    // The limit blocks ticking but not unticking. With a limit of 3 and three ids ticked, a fourth
    // press does nothing until one is removed. A limit of null or 0 counts as no limit.
    if (!isTicked && limit && ticked.length >= limit) return;
    const next = toggleItem(ticked, id);
    setTicked(next);
    onTicksChange?.(next);
  };
  // The search narrows the rows on show and leaves ticked alone, so ids hidden by it are still
  // applied.
  const shown = search ? contents.filter(({ name }) => hasMatch(search, name)) : contents;
  // With two ids ticked and a limit of 5 the title ends in " (2/5)".
  const count = limit ? ` (${ticked.length}/${limit})` : '';

  return (
    <>
      <View style={styles.head}>
        <PVLLabel empty tag="b2" textAlign="center">
          {(title ?? '') + count}
        </PVLLabel>
        {headerElement}
        <PVLInputText
          size="s"
          iconL="magnify"
          themeShade="s2"
          themeShadeBorder="b1"
          aria-label={localText.search}
          placeholder={localText.search}
          value={search}
          onChangeText={setSearch}
        />
      </View>
      <PVLSeparator />
      <FlatList
        data={shown}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        // The sheet is as high as its rows, so the first ones have to fill it.
        initialNumToRender={Math.ceil((height - leastHeightAround) / rowHeight)}
        windowSize={9}
        ItemSeparatorComponent={PVLSeparator}
        ListEmptyComponent={
          <PVLLabel tag="h6" textAlign="center" style={styles.empty}>
            {localText.emptySearch}
          </PVLLabel>
        }
        renderItem={({ item: { id, name } }) => (
          <PVLModalFilterItem
            id={id}
            label={name}
            isChecked={ticked.includes(id)}
            onPress={toggle}
          />
        )}
        onLayout={({ nativeEvent }) =>
          setListHeight(Math.max(listHeight, nativeEvent.layout.height))
        }
        style={[styles.list, search !== '' && { height: listHeight }]}
      />
      <PVLSeparator />
      <ViewKeyboardHider>
        <PVLModalFooter
          buttons={[
            { tag: 't', title: localText.resetLabel, onPress: onReset },
            { tag: 'p', title: localText.applyLabel, onPress: () => onApply(ticked) },
          ]}
        />
      </ViewKeyboardHider>
    </>
  );
}

/**
 * Matches the minHeight of a row and serves to estimate how many rows to render first: a window
 * 850 high gives (850 - 250) / 48 = 12.5, rounded up to 13. Change both together, since too low an
 * estimate leaves the sheet short at first.
 */
const rowHeight = 48;
/** What the search and the buttons take of the screen, and the gap above the sheet. */
const leastHeightAround = 250;

type PVLModalFilterItemProps<Id extends string | number> = {
  id: Id;
  label: string;
  isChecked: boolean;
  onPress: (id: Id, isChecked: boolean) => void;
};

function PVLModalFilterItem<Id extends string | number>({
  id,
  label,
  isChecked,
  onPress,
}: PVLModalFilterItemProps<Id>) {
  // The whole surface is the checkbox for touch and for screen readers; PVLCheckBox gets no
  // handler and merely draws the state.
  return (
    <PVLTouchableSurface
      role="checkbox"
      aria-checked={isChecked}
      themeShade="s1"
      onPress={() => onPress(id, !isChecked)}
      style={styles.row}
    >
      <PVLCheckBox value={isChecked} />
      <PVLViewSurface themeShade="ot" style={styles.label}>
        <PVLLabel tag="s1">{label}</PVLLabel>
      </PVLViewSurface>
    </PVLTouchableSurface>
  );
}

/**
 * The list does not grow beyond its rows but may shrink, which leaves room for the head and the
 * footer and makes long lists scroll.
 */
const styles = StyleSheet.create({
  head: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  list: { flexGrow: 0, flexShrink: 1 },
  empty: { padding: 24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 0,
  },
  label: { flex: 1 },
});
