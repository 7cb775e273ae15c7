/*
 * Draws the filter bar above a list: a search field, a row of chips and, while some filter is
 * active, a footer with the result count and a reset. The caller owns the setting; the bar derives
 * its items from it on each render and sends changes back through `setFilterSettingValue`. A chip
 * either changes its value at once or opens a sheet whose answer goes back the same way. The
 * search field holds a draft of its own and hands it on after a pause, so a reset has to empty
 * both the draft and the setting.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLInputTextSearch } from '@/ui/pvl/inputs/PVLInputTextSearch';
import { PVLSeparator, PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PressReach } from '@/ui/shared/touch/PressReach';
import { sidewaysRow } from '@/ui/shared/touch/sidewaysRow';
import { Touchable } from '@/ui/shared/touch/Touchable';
import {
  type FilterBehavior,
  type FilterDataLists,
  type FilterSetting,
  type FilterValue,
  searchPauseInMs,
} from './FilterBehavior';
import {
  chosenOf,
  type FilterItem,
  filterItems,
  toggleChoice,
  useFilterSheet,
} from './useFilterSheet';

/**
 * `Key` is inferred from `dataList` alone: with `NoInfer`, an unknown key in the other props is a
 * type error instead of widening `Key`.
 */
type PVLFilterHeaderProps<Key extends string> = {
  /** Rows that the list shows with these filters. */
  contentCount: number;
  dataList: FilterDataLists<Key>;
  itemBehaviors?: { [key in NoInfer<Key>]?: FilterBehavior };
  /**
   * Titles by key. Choices rendered inline take their own names instead, and the search field gets
   * none.
   */
  itemLocalText: { [key in NoInfer<Key>]?: string };
  filterSetting: FilterSetting<NoInfer<Key>>;
  setFilterSettingValue: (key: NoInfer<Key>, value: FilterValue) => void;
  resetFilterSetting: () => void;
  /**
   * Goes to the content of the chip row, not to the bar as a whole.
   */
  style?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
};

/** The bar above a list that shows and changes the list's filters. */
export function PVLFilterHeader<Key extends string>({
  contentCount,
  dataList,
  itemBehaviors = {},
  itemLocalText,
  filterSetting,
  setFilterSettingValue,
  resetFilterSetting,
  style,
  footerStyle,
}: PVLFilterHeaderProps<Key>) {
  const { localText } = useTranslation('PVLFilterHeader');
  const searchField = useRef<FilterSearchHandle>(null);

  const behaviorOf = (key: Key): FilterBehavior => itemBehaviors[key] ?? {};
  // The first callback describes the sheet from the current props, the second stores its answer.
  // An answer without a choice falls back to the filter's default value, or to an empty list where
  // it has none.
  const openSheet = useFilterSheet<Key>(
    (key) => {
      const { limit, headerElement, displayCustomModal } = behaviorOf(key);
      const contents = dataList[key];
      return {
        title: itemLocalText[key],
        contents: Array.isArray(contents) ? contents : [],
        selected: chosenOf(filterSetting, key),
        limit,
        headerElement,
        displayCustomModal,
      };
    },
    (key, chosen) => setFilterSettingValue(key, chosen ?? behaviorOf(key).defaultValue ?? []),
  );

  const press = ({ key, type, choice }: FilterItem<Key>) => {
    if (type === 'choice') return openSheet(key);
    // An absent value counts as off, so the first press stores true. The test is against undefined
    // because 0 is a possible id of a choice.
    if (choice === undefined) return setFilterSettingValue(key, !filterSetting[key]);
    const chosen = toggleChoice(chosenOf(filterSetting, key), choice, behaviorOf(key).limit);
    // Nothing is stored when the limit refuses the choice. An empty array is truthy, so unticking
    // the last choice does get through.
    if (chosen) setFilterSettingValue(key, chosen);
  };

  const items = filterItems(dataList, filterSetting, itemLocalText, itemBehaviors);
  // There is one search field: of several search filters the last one gets it, and none of them
  // becomes a chip.
  const search = items.findLast(({ type }) => type === 'search');
  const chips = items.filter(({ type }) => type !== 'search');
  const searchText = search && filterSetting[search.key];

  return (
    <View>
      {search ? (
        <FilterSearch
          ref={searchField}
          text={typeof searchText === 'string' ? searchText : ''}
          onSearch={(text) => setFilterSettingValue(search.key, text)}
          style={styles.search}
        />
      ) : null}
      {chips.length > 0 ? (
        <ScrollView
          {...sidewaysRow}
          keyboardShouldPersistTaps="handled"
          style={styles.chips}
          contentContainerStyle={[styles.chipRow, style]}
        >
          {chips.map((item) => (
            <PVLButtonFilter
              key={`${item.key} ${item.choice ?? ''}`}
              title={item.title}
              type={item.type === 'choice' ? 'choice' : 'boolean'}
              isActive={item.isActive}
              itemBehaviors={itemBehaviors[item.key]}
              onPress={() => press(item)}
            />
          ))}
        </ScrollView>
      ) : null}
      <Swap show={items.some(({ isActive }) => isActive)}>
        <View style={styles.space} />
        <View style={[styles.footer, footerStyle]}>
          <PVLLabel tag="c1" odd="t2" aria-live="polite">
            {fillPluralRules(localText.resultCount, contentCount)}
          </PVLLabel>
          <Touchable
            style={styles.reset}
            onPress={() => {
              // Comes with the reset because letters still waiting for the pause are unknown to
              // the setting: they would stay in the field, and their timer would bring the search
              // back after the reset.
              searchField.current?.clear();
              resetFilterSetting();
            }}
          >
            <PVLLabel tag="c2">{localText.reinitialize}</PVLLabel>
          </Touchable>
        </View>
      </Swap>
      <PVLSeparator />
    </View>
  );
}

type FilterSearchHandle = { clear: () => void };

type FilterSearchProps = {
  ref?: Ref<FilterSearchHandle>;
  /** The text by which the list is filtered now. */
  text: string;
  /**
   * Called once per pause, and also after the field has gone if a pause was still running.
   */
  onSearch: (text: string) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Keeps what is being typed to itself until the member pauses, so that neither the bar nor the list
 * is rendered for each letter.
 */
function FilterSearch({ ref, text, onSearch, style }: FilterSearchProps) {
  // `shown` is what the field displays, `known` the last `text` received from the caller, and
  // `sent` the last text handed on or taken over. Comparing the three tells the echo of an own
  // search from a change made elsewhere.
  const [field, setField] = useState({ shown: text, known: text, sent: text });
  if (text !== field.known) {
    // A search of our own that comes back must not undo what has been typed since.
    const shown = text === field.sent ? field.shown : text;
    // Setting state while rendering is fine here because `known` now equals `text`, so the next
    // pass skips this branch. Example: "ab" was sent and "abc" typed since; when "ab" comes back
    // it equals `sent` and "abc" stays. When "" comes instead, the field is emptied.
    setField({ shown, known: text, sent: text });
  }

  // The timer fires long after the render that started it. Through this ref, refreshed after each
  // render, it finds the current text and the current `onSearch` rather than outdated ones.
  const latest = useRef({ shown: field.shown, onSearch });
  useEffect(() => {
    latest.current = { shown: field.shown, onSearch };
  });

  // A bar that goes away still hands on the last letters, so nothing stops the timer then.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Each letter restarts the pause. With 500 ms, letters at 0 and 400 ms lead to a single search
  // at 900 ms.
  const change = (shown: string) => {
    setField((before) => ({ ...before, shown }));
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const search = latest.current;
      // Recorded along with the search, so that the text is recognised as our own when it returns
      // through `text`.
      setField((before) => ({ ...before, sent: search.shown }));
      search.onSearch(search.shown);
    }, searchPauseInMs);
  };

  // `clear` empties the draft and stops its timer without calling `onSearch`; changing the setting
  // is left to the caller.
  useImperativeHandle(ref, () => ({
    clear: () => {
      clearTimeout(timer.current);
      setField((before) => ({ ...before, shown: '' }));
    },
  }));

  return <PVLInputTextSearch value={field.shown} onChangeText={change} style={style} />;
}

type PVLButtonFilterProps = {
  title?: string;
  /**
   * "choice" opens a sheet and gets a chevron; an inline choice is passed as "boolean", since a
   * press toggles it directly.
   */
  type: 'choice' | 'boolean';
  isActive?: boolean;
  isDisabled?: boolean;
  onPress?: () => void;
  itemBehaviors?: Pick<FilterBehavior, 'icon'>;
};

/** A filter's chip. */
export function PVLButtonFilter({
  title,
  type,
  isActive = false,
  isDisabled = false,
  onPress,
  itemBehaviors,
}: PVLButtonFilterProps) {
  const themeShade = isActive ? 's1i' : 'c2';
  // A chip that toggles is announced as a checkbox, one that opens a sheet as having a dialog.
  const state =
    type === 'boolean'
      ? { role: 'checkbox' as const, 'aria-checked': isActive }
      : { 'aria-haspopup': 'dialog', 'aria-pressed': isActive };
  return (
    <PVLTouchableSurface
      {...state}
      disabled={isDisabled}
      themeShade={themeShade}
      themeShadeBorder={isActive ? 's1i' : 'b1'}
      style={styles.chip}
      onPress={onPress}
    >
      <PressReach by={5} />
      <PVLLabel tag="s1" themeShade={themeShade}>
        {title}
      </PVLLabel>
      {itemBehaviors?.icon ? (
        <PVLIcon name={itemBehaviors.icon} size={16} themeShade={themeShade} />
      ) : null}
      {type === 'choice' ? <PVLIcon name="chevron-down" size={16} themeShade={themeShade} /> : null}
    </PVLTouchableSurface>
  );
}

/**
 * Exactly two children. Both elements are created, but only the one returned is mounted.
 */
type SwapProps = { show?: boolean; children: [ReactNode, ReactNode] };

/** Renders its second child while `show` is true, the first one otherwise. */
const Swap = ({ show, children: [first, second] }: SwapProps) => (show ? second : first);

/**
 * `flexGrow: 0` keeps the chip row at the height of its content, since a ScrollView grows by
 * default.
 */
const styles = StyleSheet.create({
  search: { marginTop: 8, marginHorizontal: 16 },
  chips: { flexGrow: 0 },
  chipRow: { gap: 8, paddingTop: 12, paddingBottom: 4, paddingHorizontal: 16 },
  space: { height: 12 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
  },
  reset: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 16 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 50,
  },
});
