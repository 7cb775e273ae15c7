/*
 * Checks the exercise vocabulary, built from the French texts, against the ids in the demo's
 * exercise rows, and checks that a picture set by an edition reaches one tile only. The edition's
 * entry is written into the shared config first, because `getExerciseData` looks the pictures up
 * while it builds the data, and it is deleted once the tests have run.
 */
import { muscleIds, typeIds } from '@demo/subjects/training/exercises/exerciseRow';
import { afterAll, expect, test } from 'vitest';
import { config } from '@/app/config/config';
import { loadTranslations } from '@/localization/loadTranslations';
import { getApplicationId } from '@/platform/device';
import { getExerciseData } from './exerciseData';

const uri = 'https://chain.test/back.jpg';
const edition = config.bundleConfig[getApplicationId()];
// Has to come before `data` is built below. The 3 at the end is the `order` of the back tile, not
// an index.
Object.assign(edition, { customImageExerciseWidgetMuscle3: uri });
afterAll(() => void Reflect.deleteProperty(edition, 'customImageExerciseWidgetMuscle3'));
const data = getExerciseData((await loadTranslations('fr-FR')).ExerciseFilterSettingProvider);

test('types and muscles have the server’s ids, and each muscle a drawing of its own', () => {
  expect(data.ExerciseTypeListData.map(({ id }) => id)).toEqual(Object.values(typeIds));
  expect(data.ExerciseMuscleListData.map(({ id }) => id)).toEqual(Object.values(muscleIds));
  // A set drops repeats, so 16 means that no two muscles share a drawing.
  expect(new Set(data.ExerciseMuscleListData.map((muscle) => muscle.illustrationSvg)).size).toBe(
    16,
  );
});

test('a tile is named after its muscle, and an edition replaces only the pictures that it has', () => {
  const tiles = data.BodyPartListDataPicture;
  expect(tiles[0]).toMatchObject({ id: muscleIds.abs, order: 1, name: 'Abdos' });
  const replaced = tiles.filter(({ picture }) => JSON.stringify(picture).includes(uri));
  expect(replaced).toMatchObject([{ id: muscleIds.back, picture: { uri } }]);
});
