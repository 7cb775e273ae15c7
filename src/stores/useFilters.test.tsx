/*
 * Runs `useFilters` in a small hook with one key of each kind and checks which values count as no
 * filter. Each table row first makes all four filters active, then sets one key to an inactive
 * value and compares the whole setting, so a change that leaks into another key fails too. The
 * last test covers a key that `dataLists` lacks.
 */
import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import type { FilterSetting, FilterValue } from '@/ui/pvl/filter/FilterBehavior';
import { useFilters } from './useFilters';

const choices = [1, 2].map((id) => ({ id, name: `Level ${id}` }));
const dataLists = {
  text: 'SearchTextField',
  liked: 'boolean',
  level: choices,
  kept: choices,
} as const;
/**
 * `kept` has an entry here, so it falls back to `[]` when inactive, while the other keys disappear
 * from the setting.
 */
const noFilter: FilterSetting = { kept: [] };
const useLevelFilter = () => useFilters('LevelFilter', dataLists, noFilter, useState(noFilter));

// `level` and `kept` offer two choices, so `[1, 2]` has the length of the full list and sets no
// condition, just as `[]` does.
test.each<[string, FilterValue | null, FilterSetting]>([
  ['text', '', { liked: true, level: [1], kept: [2] }],
  ['liked', false, { text: 'row', level: [1], kept: [2] }],
  ['level', [], { text: 'row', liked: true, kept: [2] }],
  ['level', [1, 2], { text: 'row', liked: true, kept: [2] }],
  ['kept', [1, 2], { text: 'row', liked: true, level: [1], kept: [] }],
])('%s set to %j is no filter', (key, value, expected) => {
  const { result } = renderHook(useLevelFilter);
  // This setter comes from the first render and is called five times before the next one. That
  // works because each call passes a function of the last setting to the state.
  const { setFilterValue } = result.current;
  act(() => {
    const active = { text: 'row', liked: true, level: [1], kept: [2] };
    for (const [name, each] of Object.entries(active)) setFilterValue(name, each);
    setFilterValue(key, value);
  });
  // The strict comparison also tells an absent key from one that holds undefined.
  expect(result.current.filterSetting).toStrictEqual(expected);
  act(() => result.current.resetFilter());
  expect(result.current.filterSetting).toStrictEqual({ kept: [] });
});

test('a key of another list changes nothing', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { result } = renderHook(useLevelFilter);
  act(() => result.current.setFilterValue('coach', ['ana']));
  expect(result.current.filterSetting).toStrictEqual({ kept: [] });
  expect(warn).toHaveBeenCalledWith('[LevelFilter] invalide dataType : ', 'coach');
  warn.mockRestore();
});
