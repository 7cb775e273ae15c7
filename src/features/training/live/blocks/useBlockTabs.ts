import { useState } from 'react';

export type BlockTabs = ReturnType<typeof useBlockTabs>;

/** Connects the tabs' header with the sheets and operations, which are outside the tabs. */
export function useBlockTabs() {
  const [currentBlockRoute, setCurrentBlockRoute] = useState('');
  /** The header opens this block's tab as soon as there is one. */
  const [blockToShow, showBlock] = useState<string>();
  return { currentBlockRoute, setCurrentBlockRoute, blockToShow, showBlock };
}
