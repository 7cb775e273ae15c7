import deepmerge from 'deepmerge';
import type { Catalog } from '../catalogs/fr-FR';
import { accountTexts } from './account';
import { assessmentsTexts } from './assessments';
import { contentTexts } from './content';
import { homeTexts } from './home';
import { memberAreaTexts } from './member-area';
import { sharedTexts } from './shared';
import { shopTexts } from './shop';
import { trainingTexts } from './training';

export type Language = 'fr-FR' | 'en-GB' | 'es-ES' | 'pt-PT';

/** A new text is written in all languages and picked by `language`, or borrowed from `catalog`. */
export type TextSources = { language: Language; catalog: Catalog };

/** Texts that the catalogs lack, in one file for each feature that adds some. */
const features = [
  accountTexts,
  assessmentsTexts,
  contentTexts,
  homeTexts,
  memberAreaTexts,
  sharedTexts,
  shopTexts,
  trainingTexts,
] as const;

type Joined<List> = List extends readonly [(sources: TextSources) => infer Texts, ...infer Rest]
  ? Texts & Joined<Rest>
  : unknown;

/** Later texts win. Untouched sections are shared: copying them all would hold up the start. */
export const mergeTexts = (layers: object[]): object => deepmerge.all(layers, { clone: false });

/** A language's catalog, with the texts that the features add to it. */
export const addTexts = (sources: TextSources) =>
  mergeTexts([
    sources.catalog,
    ...features.map((getTexts) => getTexts(sources)),
  ]) as TextSources['catalog'] & Joined<typeof features>;
