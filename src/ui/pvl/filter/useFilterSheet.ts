import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import type {
  FilterBehavior,
  FilterChoice,
  FilterDataLists,
  FilterRequest,
  FilterSetting,
} from './FilterBehavior';

type FilterSheet = FilterRequest & {
  displayCustomModal?: (request: FilterRequest) => Promise<readonly (string | number)[]>;
};

/**
 * Shows the choices of one filter at a time and resolves with the chosen ones, or with nothing when
 * they were reset. Choices that arrive while the sheet is open reopen it, with its ticks.
 */
export function useFilterSheet<Key extends string>(
  sheetOf: (key: Key) => FilterSheet,
  onAnswer: (key: Key, chosen?: readonly (string | number)[]) => void,
): (key: Key) => void {
  const modals = useContextModal();
  const [openKey, setOpenKey] = useState<Key>();
  const openings = useRef(0);
  const ticks = useRef<readonly (string | number)[]>(undefined);

  const answer = useEffectEvent(
    (opening: number, key: Key, chosen?: readonly (string | number)[]) => {
      if (opening !== openings.current) return;
      ticks.current = undefined;
      setOpenKey(undefined);
      onAnswer(key, chosen);
    },
  );

  const open = useEffectEvent(() => {
    if (openKey === undefined) return;
    openings.current += 1;
    const opening = openings.current;
    const { displayCustomModal, ...request } = sheetOf(openKey);
    const display = displayCustomModal ?? modals.displayFilter;
    const selected = ticks.current ?? request.selected;
    const onTicksChange = (ids: readonly (string | number)[]) => {
      ticks.current = ids;
    };
    display({ ...request, selected, onTicksChange }).then(
      (chosen) => answer(opening, openKey, chosen),
      () => answer(opening, openKey),
    );
  });

  // A list that was merely built again would cost the member the ticks made so far.
  const shown =
    openKey === undefined
      ? undefined
      : openKey + JSON.stringify(sheetOf(openKey).contents, ['id', 'key', 'name']);
  useEffect(() => {
    if (shown !== undefined) open();
  }, [shown]);

  return setOpenKey;
}

type Identifier = string | number;

export type FilterItem<Key extends string> = {
  key: Key;
  type: 'search' | 'boolean' | 'choice';
  title?: string;
  isActive: boolean;
  /** The choice that a chip stands for, where each has its own. */
  choice?: Identifier;
};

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
  if (chosen.includes(choice)) return chosen.filter((other) => other !== choice);
  if (limit === 1) return [choice];
  if (limit && chosen.length >= limit) return undefined;
  return [...chosen, choice];
}
