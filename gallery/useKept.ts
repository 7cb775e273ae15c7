import { useState } from 'react';

/** A choice that outlives a reload. */
export function useKept<Value>(name: string, initialValue: Value) {
  const key = `gallery ${name}`;
  const [value, setValue] = useState<Value>(() => {
    const kept = localStorage.getItem(key);
    return kept === null ? initialValue : JSON.parse(kept);
  });
  const keep = (next: Value) => {
    localStorage.setItem(key, JSON.stringify(next));
    setValue(next);
  };
  return [value, keep] as const;
}
