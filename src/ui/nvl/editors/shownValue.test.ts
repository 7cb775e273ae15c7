/*
 * Checks shownValue over a table of rows, covering missing and null values, numbers, a date and
 * choices, with a comma and a space as the separator.
 */
import { expect, test, vi } from 'vitest';
import { setDateLocale } from '@/localization/DateUtils';
import { shownValue } from './shownValue';

/**
 * Both 0 and null have labels here, which shows that falsy values are looked up like others.
 */
const choiceList = [
  { value: 0, label: 'Never' },
  { value: 'a', label: 'Often' },
  { value: null, label: 'Not specified' },
];

test.each<[Parameters<typeof shownValue>[0], string | undefined]>([
  [{ type: 'integer', placeHolder: 'Add', unit: 'cm' }, 'Add'],
  [{ type: 'integer', value: 175, unit: 'cm' }, '175 cm'],
  [{ type: 'noAction', value: 23.701 }, '23,7'],
  [{ type: 'text', value: null, placeHolder: 'Add' }, undefined],
  [{ type: 'date', value: null }, undefined],
  [{ type: 'date', value: new Date(1990, 4, 12) }, '12 mai 1990'],
  [{ type: 'choice', value: null, choiceList }, 'Not specified'],
  [{ type: 'choice', value: null }, undefined],
  [{ type: 'choice', value: 0, choiceList }, 'Never'],
  [{ type: 'select', value: ['a', 'gone', 0], choiceList }, 'Often, gone, Never'],
])('a row with %j shows %s', (line, text) => {
  // The locale is set before the call because the expected number and month name are French. Month
  // 4 is May, as Date counts from 0.
  vi.stubGlobal('navigator', { language: 'fr-FR', languages: ['fr-FR'] });
  setDateLocale('fr-FR');
  expect(shownValue(line, ', ')).toBe(text);
});
