/*
 * Pins the order of the two sheet lists, and the tie between a question's place in the content and
 * its answer's place.
 */
import { expect, test } from 'vitest';
import { questionSections, splitSheets, withAnswer } from './sheetRules';

test('open sheets are listed oldest first, all others latest first', () => {
  const { open, answered } = splitSheets([
    { id: 'draft', status: 'draft', openedDate: '2026-03-05' },
    { id: 'sent', status: 'sent', openedDate: '2026-03-03' },
    { id: 'undated', status: null },
    { id: 'earlier', status: 'submitted', submittedDate: '2026-03-03' },
    { id: 'later', status: 'archived', submittedDate: '2026-03-05' },
  ]);
  // 'sent' was opened two days before 'draft'. A null status counts as answered, and without a
  // date that sheet comes last.
  expect(open.map(({ id }) => id)).toEqual(['sent', 'draft']);
  expect(answered.map(({ id }) => id)).toEqual(['later', 'earlier', 'undated']);
});

test('a question keeps its position among the headings, and so does its answer', () => {
  const question = { type: 'questionFreeText' } as const;
  // The heading and the null take up places 1 and 2, so the second question has index 3.
  const content = [question, { type: 'sectionTitle', label: 'Week' } as const, null, question];
  expect(questionSections({ name: 'Goals', content })).toMatchObject([
    { title: 'Goals', data: [{ index: 0 }] },
    { title: 'Week', data: [{ index: 3 }] },
  ]);
  expect(withAnswer([{ value: 'a' }], 3, { value: [] })).toEqual([
    { value: 'a' },
    null,
    null,
    { value: [] },
  ]);
});
