/*
 * Turns the action bar button into a toggle for one favourite. A press sends the addition or
 * removal, and a toast follows once it is accepted or refused. The heart itself follows only the
 * favorites property, so the caller has to pass the new list after a change.
 */
import { type Pending, promiseOf } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import { showToast } from '@/ui/shared/toast/toast';
import { toastOnFailure } from '@/ui/shared/toast/toastOnFailure';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { PVLActionBarButton } from './PVLActionBarButton';

type PVLActionBarButtonFavoriteProps = {
  itemId?: string | null;
  /** The ids of the member's favourites, undefined until they are known. */
  favorites?: readonly string[];
  addFavorite: (id: string) => Pending<unknown>;
  deleteFavorite: (id: string) => Pending<unknown>;
  themeShade?: PVLShade;
};

/** Shows whether an element is one of the member's favourites, and changes it. */
export function PVLActionBarButtonFavorite({
  itemId,
  favorites,
  addFavorite,
  deleteFavorite,
  themeShade,
}: PVLActionBarButtonFavoriteProps) {
  const { localText } = useTranslation('PVLActionBarButtonFavorite');
  // Undefined while the list is unknown, which shows the button as loading. An empty list gives
  // false.
  const isFavorite = favorites?.some((id) => id === itemId);
  const [toggle, isChanging] = useAction(async (id: string) => {
    // A rejection skips the toast below. That toast uses the same isFavorite as the request, even
    // if the list changes while waiting.
    await promiseOf(isFavorite ? deleteFavorite(id) : addFavorite(id));
    void showToast(isFavorite ? localText.removed : localText.added);
  }, toastOnFailure(localText.erreur));

  // Has to follow the hooks above.
  if (!itemId) return null;
  return (
    <PVLActionBarButton
      title={localText.title}
      icon={isFavorite ? 'heart' : 'heart-outline'}
      active={isFavorite === true}
      loading={isChanging || isFavorite === undefined}
      themeShade={themeShade}
      onPress={() => toggle(itemId)}
    />
  );
}
