import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import type { FilterRequest } from './FilterBehavior';

type FilterSheet = FilterRequest & {
  displayCustomModal?: (request: FilterRequest) => Promise<readonly (string | number)[]>;
};

/**
 * Shows the choices of one filter at a time and resolves with the chosen ones, or with nothing when
 * they were reset. Choices that arrive while the sheet is open reopen it.
 */
export function useFilterSheet<Key extends string>(
  sheetOf: (key: Key) => FilterSheet,
  onAnswer: (key: Key, chosen?: readonly (string | number)[]) => void,
): (key: Key) => void {
  const modals = useContextModal();
  const [openKey, setOpenKey] = useState<Key>();
  const openings = useRef(0);

  const answer = useEffectEvent(
    (opening: number, key: Key, chosen?: readonly (string | number)[]) => {
      if (opening !== openings.current) return;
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
    display(request).then(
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
