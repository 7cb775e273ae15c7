/*
 * Opens the editor on an existing workout, or on one created on the spot. A creation ends by
 * setting `workoutId` in the route; the load depends on that id, so it runs again and this time
 * reads the workout.
 */
import { mapAnswer } from '@/app/http/mapAnswer';
import type { Pending } from '@/app/loading/pending';
import { readAfterSaves } from '@/app/loading/requestTurns';
import { useLoad } from '@/app/loading/useLoad';
import type { Routes, ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { Workout } from '@/stores/workout/workout';
import { createWorkout, getWorkout } from '@/stores/workout/workoutApi';

export type EditorRoute = {
  navigation: ScreenProps<'WorkoutEditorScreen'>['navigation'];
  params: Routes['WorkoutEditorScreen'];
};

/** Loads the route's workout. Without one it creates it, and puts its id into the route. */
export function useOpenedWorkout({ navigation, params: { workoutId } }: EditorRoute) {
  const { localText } = useTranslation('WorkoutEditorContextProvider');
  const { mainClubId } = useContextSession();

  const open = (): Pending<Workout | undefined> | null => {
    if (workoutId) return readAfterSaves(workoutId, getWorkout);
    // Without a club nothing can be created yet. `mainClubId` is a dependency too, so its arrival
    // starts the load.
    if (!mainClubId) return null;
    const creation = createWorkout({
      clubId: mainClubId,
      name: fillString(localText.newWorkoutName, DateUtils.format(new Date(), 'LL')),
      defaultBlockName: localText.defaultBlockName,
    });
    // The mapped value is undefined: the new workout comes to the screen only through the read
    // that its id sets off.
    return mapAnswer(creation, ({ id }) => void navigation.setParams({ workoutId: id }));
  };

  // A creation is not repeated unasked: its response may have been lost, not the request.
  return useLoad(open, [workoutId, mainClubId], { retriesOffline: Boolean(workoutId) });
}
