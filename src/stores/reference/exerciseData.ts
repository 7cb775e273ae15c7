/*
 * Puts the exercise types, the sixteen muscles and the nine picture tiles into one structure,
 * named in the language of the texts passed in. Two constant tables hold what no language changes:
 * ids, text keys, body sections, drawings and bundled pictures. `getExerciseData` resolves the
 * muscle names first, then builds the tiles, each of which takes its name from the muscle with the
 * same id. The edition's config affects the tile pictures alone. The hook does the same with the
 * texts of the current language.
 */
import { getBundleConfigValue } from '@/app/config/config';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';
import absPicture from '../../../assets/images/muscles/abs.jpg';
import backPicture from '../../../assets/images/muscles/back.jpg';
import bicepsPicture from '../../../assets/images/muscles/biceps.jpg';
import chestPicture from '../../../assets/images/muscles/chest.jpg';
import glutesPicture from '../../../assets/images/muscles/glutes.jpg';
import hamstringsPicture from '../../../assets/images/muscles/hamstrings.jpg';
import quadricepsPicture from '../../../assets/images/muscles/quadriceps.jpg';
import shouldersPicture from '../../../assets/images/muscles/shoulders.jpg';
import tricepsPicture from '../../../assets/images/muscles/triceps.jpg';
import { exerciseTypeIdOf, muscleIdOf } from './exerciseIds';
import type { MuscleDrawing } from './muscles/createMuscleDrawing';
import * as drawings from './muscles/muscleDrawings';

type Texts = Translations['ExerciseFilterSettingProvider'];

type ExerciseType = { id: string; name: string };

/**
 * Arms, shoulders and chest are `up`, the trunk with the whole back is `middle`, hips and legs are
 * `down`.
 */
export type MuscleSection = 'up' | 'middle' | 'down';

export type Muscle = {
  id: string;
  name: string;
  section: MuscleSection;
  /**
   * The component itself, not a rendered element, so whoever shows it sets the size and the
   * colours.
   */
  illustrationSvg: MuscleDrawing;
};

export type BodyPartTile = {
  /** Of its muscle. */
  id: string;
  /**
   * From 1 to 9 and unique. It also selects the edition's picture, see `tiles`.
   */
  order: number;
  /**
   * A bundled image, or the address of the one that the edition supplies.
   */
  picture: typeof absPicture | { uri: string };
  name: string;
};

type ExerciseData = {
  ExerciseTypeListData: ExerciseType[];
  ExerciseMuscleListData: Muscle[];
  BodyPartListDataPicture: BodyPartTile[];
};

/**
 * The second column is a key of the texts, not a text, so one table serves every language and a
 * misspelt key fails to compile. The order of the rows is the order of the resulting list, which
 * the test compares with the demo's ids.
 */
const muscles: [id: string, name: keyof Texts, MuscleSection, MuscleDrawing][] = [
  [muscleIdOf.biceps, 'bodyBiceps', 'up', drawings.BicepsDrawing],
  [muscleIdOf.shoulders, 'bodyShoulder', 'up', drawings.ShouldersDrawing],
  [muscleIdOf.pectorals, 'bodyPectorals', 'up', drawings.PectoralsDrawing],
  [muscleIdOf.triceps, 'bodyTriceps', 'up', drawings.TricepsDrawing],
  [muscleIdOf.forearm, 'bodyForearm', 'up', drawings.ForearmDrawing],
  [muscleIdOf.abs, 'bodyStomach', 'middle', drawings.AbsDrawing],
  [muscleIdOf.oblique, 'bodyOblique', 'middle', drawings.ObliqueDrawing],
  [muscleIdOf.lumbar, 'bodyLumbar', 'middle', drawings.LumbarDrawing],
  [muscleIdOf.trapezius, 'bodyTrapezius', 'middle', drawings.TrapeziusDrawing],
  [muscleIdOf.back, 'bodyBack', 'middle', drawings.BackDrawing],
  [muscleIdOf.quadriceps, 'bodyQuadriceps', 'down', drawings.QuadricepsDrawing],
  [muscleIdOf.adductor, 'bodyAdductor', 'down', drawings.AdductorDrawing],
  [muscleIdOf.abductors, 'bodyAbducteurs', 'down', drawings.AbductorsDrawing],
  [muscleIdOf.glutes, 'bodyTailbone', 'down', drawings.GlutesDrawing],
  [muscleIdOf.calf, 'bodyCalf', 'down', drawings.CalfDrawing],
  [muscleIdOf.hamstrings, 'bodyHamstring', 'down', drawings.HamstringsDrawing],
];

/**
 * The number is both the tile's `order` and the end of its config key: the back tile, 3, reads
 * `customImageExerciseWidgetMuscle3`. Renumbering a tile would therefore give it the replacement
 * picture meant for another. Seven of the muscles have no tile.
 */
const tiles = [
  [1, muscleIdOf.abs, absPicture],
  [2, muscleIdOf.pectorals, chestPicture],
  [3, muscleIdOf.back, backPicture],
  [4, muscleIdOf.shoulders, shouldersPicture],
  [5, muscleIdOf.biceps, bicepsPicture],
  [6, muscleIdOf.triceps, tricepsPicture],
  [7, muscleIdOf.quadriceps, quadricepsPicture],
  [8, muscleIdOf.glutes, glutesPicture],
  [9, muscleIdOf.hamstrings, hamstringsPicture],
] as const;

/** The vocabulary that classifies exercises. An edition may replace the picture of each tile. */
export function getExerciseData(texts: Texts): ExerciseData {
  // Comes first because the tiles below look their names up in it.
  const muscleList = muscles.map(([id, name, section, illustrationSvg]) => ({
    id,
    name: texts[name],
    section,
    illustrationSvg,
  }));
  // Each call returns new arrays and objects. Every id in `tiles` also occurs in `muscles`, so the
  // empty name is only there for the type of `find`, which may return undefined.
  return {
    ExerciseTypeListData: [
      { id: exerciseTypeIdOf.cardio, name: texts.exerciseType0 },
      { id: exerciseTypeIdOf.strength, name: texts.exerciseType1 },
      { id: exerciseTypeIdOf.stretching, name: texts.exerciseType2 },
    ],
    ExerciseMuscleListData: muscleList,
    BodyPartListDataPicture: tiles.map(([order, id, picture]) => ({
      id,
      order,
      picture: getBundleConfigValue(
        `customImageExerciseWidgetMuscle${order}`,
        picture as BodyPartTile['picture'],
        (uri) => ({ uri }),
      ),
      name: muscleList.find((muscle) => muscle.id === id)?.name ?? '',
    })),
  };
}

/** The exercise types, muscles and body-part tiles in the app's language. */
export function useExerciseData(): ExerciseData {
  const { localText } = useTranslation('ExerciseFilterSettingProvider');
  return getExerciseData(localText);
}
