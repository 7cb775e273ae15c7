/*
 * Shows options as checkbox rows, with an optional search field and an optional limit. The
 * selection belongs to the owner: a press works out a new list of ids and reports it, and the
 * ticks change once the owner passes that list back. Only the search text is kept here, and it
 * narrows the rows without touching the selection.
 */
import { type ReactElement, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { fillGenderRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalizeAllWords, fillString } from '@/localization/textFunctions';
import { NVLTextInput } from '@/ui/nvl/inputs/NVLTextInput';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { NVLSeparator, NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { type OptionId, searchOptions, toggleOption } from './filterOptions';

type FilterListSearchOptionProps<Id extends OptionId> = {
  dataList: readonly { id: Id; name: string }[];
  selectedList: readonly Id[];
  onSelectedListChange: (ids: readonly Id[]) => void;
  /** What the options are, in the plural. */
  dataName: string;
  dataGender?: 'female' | 'male' | 'other';
  /**
   * Setting it shows the count of ticked options and takes away the row that ticks them all.
   */
  selectionLimit?: number;
  hideSearchField?: boolean;
  /**
   * Keeps the order of `dataList`; otherwise the rows are sorted by name.
   */
  forceListOrder?: boolean;
  ListFooterComponent?: ReactElement;
};

/** A list of options to tick, headed by one that ticks them all. */
export function FilterListSearchOption<Id extends OptionId>({
  dataList,
  selectedList,
  onSelectedListChange,
  dataName,
  dataGender = 'other',
  selectionLimit,
  hideSearchField = false,
  forceListOrder = false,
  ListFooterComponent,
}: FilterListSearchOptionProps<Id>) {
  const { localText } = useTranslation('FilterListSearchOption');
  const [search, setSearch] = useState('');
  const hasLimit = selectionLimit !== undefined;
  // Comparing lengths is enough as long as the selection holds ids of this list, each once: four
  // ticked out of four is all.
  const hasAll = selectedList.length === dataList.length;

  const allRow = {
    key: 'all',
    name: fillGenderRules(localText.allLabelGender, dataName, dataGender),
    value: hasAll,
    // With options 1, 2 and 3 and only 2 ticked, a press reports all three in list order, and the
    // next press reports none.
    onPress: () => onSelectedListChange(hasAll ? [] : dataList.map(({ id }) => id)),
  };
  // An empty search matches every name. The prefix in the key keeps an option with the id "all"
  // apart from the row above.
  const optionRows = searchOptions(dataList, search, forceListOrder).map(({ id, name }) => ({
    key: `option ${id}`,
    name,
    value: selectedList.includes(id),
    // `toggleOption` checks the limit as well, and returns the selection as it was when there is
    // no place left.
    onPress: () => onSelectedListChange(toggleOption(selectedList, id, selectionLimit)),
  }));
  // The row for all would also tick options that the search hides, or go past a limit, so it is
  // left out in both cases.
  const rows = search || hasLimit ? optionRows : [allRow, ...optionRows];
  // With a limit of 2 and two options ticked, the unticked rows are disabled, while the ticked
  // ones can still be pressed to free a place.
  const isFull = hasLimit && selectedList.length >= selectionLimit;

  // `FlatList` finds `key` on each row by itself, and `renderItem` takes it out because React does
  // not want a key spread into props. "handled" lets a tap tick an option while the keyboard is
  // open, instead of only closing it.
  return (
    <View style={styles.column}>
      {hideSearchField ? null : (
        <NVLTextInput
          label={localText.searchLabel}
          iconProps={{ name: 'magnify' }}
          value={search}
          onChangeText={setSearch}
        />
      )}
      {hasLimit ? (
        <NVLLabel style={styles.limit}>
          {capitalizeAllWords(dataName) +
            fillString(localText.labelLimit, [selectedList.length, selectionLimit])}
        </NVLLabel>
      ) : null}
      <View style={styles.list}>
        <FlatList
          data={rows}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.rows}
          ItemSeparatorComponent={() => <NVLSeparator />}
          ListFooterComponent={ListFooterComponent}
          renderItem={({ item: { key, ...row }, index }) => (
            <FilterOptionButton
              {...row}
              isDisable={isFull && !row.value}
              isFirst={index === 0}
              isLast={index === rows.length - 1}
            />
          )}
        />
        <NVLRoundMasked style={styles.edge} />
      </View>
    </View>
  );
}

type FilterOptionButtonProps = {
  name: string;
  value: boolean;
  isDisable?: boolean;
  isFirst?: boolean;
  isLast?: boolean;
  onPress: () => void;
};

/**
 * The corners are squared where a row meets a neighbour, so the rows read as one block: a middle
 * row loses all four, and a row on its own keeps them.
 */
function FilterOptionButton(props: FilterOptionButtonProps) {
  const { name, value, isDisable = false, isFirst, isLast, onPress } = props;
  return (
    <NVLTouchableSurface
      role="checkbox"
      aria-checked={value}
      disabled={isDisable}
      onPress={onPress}
      style={[styles.row, !isFirst && styles.squareTop, !isLast && styles.squareBottom]}
    >
      <NVLIcon
        name={value ? 'checkbox-marked' : 'checkbox-blank-outline'}
        size={22}
        themeShadeAlt={isDisable ? 'neutral' : 'c2'}
      />
      <NVLLabel style={styles.name}>{name}</NVLLabel>
    </NVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 12, paddingTop: 8, paddingHorizontal: 16 },
  limit: { fontSize: 14, textAlign: 'left' },
  list: { flex: 1 },
  rows: { paddingBottom: 16 },
  edge: { position: 'absolute', top: 0, left: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  squareTop: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  squareBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  name: { fontSize: 15, textAlign: 'left' },
});
