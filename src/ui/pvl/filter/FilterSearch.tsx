import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PVLInputTextSearch } from '@/ui/pvl/inputs/PVLInputTextSearch';
import { searchPauseInMs } from './searchPause';

export type FilterSearchHandle = { clear: () => void };

type FilterSearchProps = {
  ref?: Ref<FilterSearchHandle>;
  /** The text by which the list is filtered now. */
  text: string;
  onSearch: (text: string) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Keeps what is being typed to itself until the member pauses, so that neither the bar nor the list
 * is rendered for each letter.
 */
export function FilterSearch({ ref, text, onSearch, style }: FilterSearchProps) {
  const [field, setField] = useState({ shown: text, known: text, sent: text });
  if (text !== field.known) {
    // A search of our own that comes back must not undo what has been typed since.
    const shown = text === field.sent ? field.shown : text;
    setField({ shown, known: text, sent: text });
  }

  const latest = useRef({ shown: field.shown, onSearch });
  useEffect(() => {
    latest.current = { shown: field.shown, onSearch };
  });

  // A bar that goes away still hands on the last letters, so nothing stops the timer then.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const change = (shown: string) => {
    setField((before) => ({ ...before, shown }));
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const search = latest.current;
      setField((before) => ({ ...before, sent: search.shown }));
      search.onSearch(search.shown);
    }, searchPauseInMs);
  };

  useImperativeHandle(ref, () => ({
    clear: () => {
      clearTimeout(timer.current);
      setField((before) => ({ ...before, shown: '' }));
    },
  }));

  return <PVLInputTextSearch value={field.shown} onChangeText={change} style={style} />;
}
