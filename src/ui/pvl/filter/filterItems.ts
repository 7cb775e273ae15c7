/*
 * Turns the filters on offer and the current setting into a flat list of items to draw, and works
 * out the new selection after a press. The functions keep no state and leave their arguments
 * unchanged. They rely on one identifier per choice, the same in the setting, in an item and in a
 * toggle.
 */
import type { FilterBehavior } from './FilterBehavior';
import type { FilterChoice, FilterDataLists, FilterSetting } from './filterVocabulary';

type Identifier = string | number;

export type FilterItem<Key extends string> = {
  key: Key;
  type: 'search' | 'boolean' | 'choice';
  title?: string;
  isActive: boolean;
  /** The choice that a chip stands for, where each has its own. */
  choice?: Identifier;
};

/**
 * `??` lets a key of 0 or "" win over the id: `{ id: 7, key: 0 }` gives 0.
 */
const identifierOf = ({ key, id }: FilterChoice): Identifier => key ?? id;

export const chosenOf = <Key extends string>(
  setting: FilterSetting<Key>,
  key: Key,
): readonly Identifier[] => {
  const value = setting[key];
  return Array.isArray(value) ? value : [];
};

/** What the filter bar shows, in the order of the vocabulary. */
export function filterItems<Key extends string>(
  dataList: FilterDataLists<Key>,
  setting: FilterSetting<Key>,
  titles: { [key in Key]?: string },
  behaviors: { [key in Key]?: FilterBehavior },
): FilterItem<Key>[] {
  return (Object.keys(dataList) as Key[]).flatMap((key): FilterItem<Key>[] => {
    const kind = dataList[key];
    const value = setting[key];
    const behavior = behaviors[key];
    const title = titles[key];
    // A filter's own `isActive` decides first; the default counts only where there is none or it
    // returns null or undefined.
    const isActive = (byDefault: boolean) => behavior?.isActive?.(value) ?? byDefault;

    if (kind === 'SearchTextField') {
      return [
        { key, type: 'search', isActive: isActive(typeof value === 'string' && value !== '') },
      ];
    }
    if (kind === 'boolean') {
      return [{ key, type: 'boolean', title, isActive: isActive(value === true) }];
    }
    if (!behavior?.renderInline) {
      return [{ key, type: 'choice', title, isActive: isActive(Array.isArray(value)) }];
    }
    const chosen = chosenOf(setting, key);
    // One chip per choice, each active by its own presence in the setting; the filter's `isActive`
    // is not asked here.
    return kind.map((entry) => {
      const choice = identifierOf(entry);
      return { key, type: 'boolean', title: entry.name, isActive: chosen.includes(choice), choice };
    });
  });
}

/** The chosen ones after a press on a choice; nothing when the limit leaves no room for it. */
export function toggleChoice(
  chosen: readonly Identifier[],
  choice: Identifier,
  limit?: number,
): readonly Identifier[] | undefined {
  // Removal comes before the limits, so a full selection can still be reduced.
  if (chosen.includes(choice)) return chosen.filter((other) => other !== choice);
  if (limit === 1) return [choice];
  // With limit 2 and [1, 2] chosen, a press on 3 gives undefined. A limit of 0 or none at all
  // means no limit.
  if (limit && chosen.length >= limit) return undefined;
  return [...chosen, choice];
}
