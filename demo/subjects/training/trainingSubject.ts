import type { Subject } from '../../subject.ts';
import { exercise } from './exercises/exercise.ts';
import { machines } from './exercises/machines.ts';
import { favoriteTraining } from './favorites.ts';
import { workoutPack } from './packs/workoutPack.ts';
import { workoutPackReport } from './packs/workoutPackReport.ts';
import { workoutCovers } from './reports/covers.ts';
import { exerciseReport } from './reports/exerciseReport.ts';
import { workoutReport } from './reports/workoutReport.ts';
import { tag } from './tags.ts';
import { workout } from './workouts/workout.ts';
import { workoutSheets } from './workouts/workoutSheet.ts';

export const trainingSubject: Subject = {
  api: {
    exercise,
    exerciseReport,
    'favorite/training': favoriteTraining,
    tag,
    workout,
    workoutPack,
    workoutPackReport,
    workoutReport,
  },
  pages: { machines, 'workout-covers': workoutCovers, 'workout-sheets': workoutSheets },
};
