import deepmerge from 'deepmerge';
import { accountTexts } from './accountTexts';
import { assessmentTexts } from './assessmentTexts';
import { contentTexts } from './contentTexts';
import { datePickerTexts } from './datePickerTexts';
import { homeTexts } from './homeTexts';
import { liveWorkoutTexts } from './liveWorkoutTexts';
import { loadFailureTexts } from './loadFailureTexts';
import { memberAreaTexts } from './memberAreaTexts';
import { reportTexts } from './reportTexts';
import { screenReaderTexts } from './screenReaderTexts';
import type { TextSources } from './TextSources';

/** Texts that the catalogs lack, in one file for each subject. */
// biome-ignore format: one subject a line
const subjects = [
  accountTexts,
  assessmentTexts,
  contentTexts,
  datePickerTexts,
  homeTexts,
  liveWorkoutTexts,
  loadFailureTexts,
  memberAreaTexts,
  reportTexts,
  screenReaderTexts,
] as const;

type Joined<List> = List extends readonly [(sources: TextSources) => infer Texts, ...infer Rest]
  ? Texts & Joined<Rest>
  : unknown;

/** Later texts win. Untouched sections are shared: copying them all would hold up the start. */
export const mergeTexts = (layers: object[]): object => deepmerge.all(layers, { clone: false });

/** A language's catalog, with the texts that the subjects add to it. */
export const addTexts = (sources: TextSources) =>
  mergeTexts([
    sources.catalog,
    ...subjects.map((getTexts) => getTexts(sources)),
  ]) as TextSources['catalog'] & Joined<typeof subjects>;
