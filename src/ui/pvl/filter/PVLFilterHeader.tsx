import { useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Swap } from '@/ui/shared/layout/Swap';
import { sidewaysRow } from '@/ui/shared/touch/sidewaysRow';
import { Touchable } from '@/ui/shared/touch/Touchable';
import type { FilterBehavior } from './FilterBehavior';
import { FilterSearch, type FilterSearchHandle } from './FilterSearch';
import { chosenOf, type FilterItem, filterItems, toggleChoice } from './filterItems';
import type { FilterDataLists, FilterSetting, FilterValue } from './filterVocabulary';
import { PVLButtonFilter } from './PVLButtonFilter';
import { useFilterSheet } from './useFilterSheet';

type PVLFilterHeaderProps<Key extends string> = {
  /** Rows that the list shows with these filters. */
  contentCount: number;
  dataList: FilterDataLists<Key>;
  itemBehaviors?: { [key in NoInfer<Key>]?: FilterBehavior };
  itemLocalText: { [key in NoInfer<Key>]?: string };
  filterSetting: FilterSetting<NoInfer<Key>>;
  setFilterSettingValue: (key: NoInfer<Key>, value: FilterValue) => void;
  resetFilterSetting: () => void;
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
    if (choice === undefined) return setFilterSettingValue(key, !filterSetting[key]);
    const chosen = toggleChoice(chosenOf(filterSetting, key), choice, behaviorOf(key).limit);
    if (chosen) setFilterSettingValue(key, chosen);
  };

  const items = filterItems(dataList, filterSetting, itemLocalText, itemBehaviors);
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
});
