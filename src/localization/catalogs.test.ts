/*
 * Compares each language's texts with the French ones, flattened to rows of path and text, so that
 * a missing key, § or outer blank fails.
 */
import { expect, test } from 'vitest';
import { languageList, loadTranslations } from './loadTranslations';

type Row = { path: string; text: string };

const listTexts = (value: unknown, path = ''): Row[] =>
  typeof value === 'string'
    ? [{ path, text: value }]
    : Object.entries(value as object).flatMap(([key, part]) => listTexts(part, `${path}.${key}`));

/** What every language has to have in common with the French text. */
const getShape = ({ path, text }: Row) => {
  // "§ of §" splits into three parts, which makes two marks.
  const marks = text.split('§').length - 1;
  return { path, marks, blankBefore: /^\s/.test(text), blankAfter: /\s$/.test(text) };
};

const french = listTexts(await loadTranslations('fr-FR'));

test.each(languageList)('the texts of %s fit the places where they are shown', async (language) => {
  const texts = listTexts(await loadTranslations(language));
  // Rows are compared in order, so keys must also stand in the French order.
  expect(texts.map(getShape)).toEqual(french.map(getShape));
  expect(texts.filter(({ text }) => text === '' || / {2}/.test(text.trim()))).toEqual([]);
});
