/*
 * Connects the favourites of the type 'exercise' to the action bar's button.
 */
import { PVLActionBarButtonFavorite } from '@/ui/pvl/buttons/PVLActionBarButtonFavorite';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { useTrainingFavorite } from '../../../shared/useTrainingFavorite';

type ExerciseFavoriteActionButtonProps = { exerciseId: string; themeShade?: PVLShade };

export function ExerciseFavoriteActionButton({
  exerciseId,
  themeShade,
}: ExerciseFavoriteActionButtonProps) {
  const favorites = useTrainingFavorite('exercise');
  // The id and the shade come after the spread, so they win over properties of the same name in
  // `favorites`.
  return <PVLActionBarButtonFavorite {...favorites} itemId={exerciseId} themeShade={themeShade} />;
}
