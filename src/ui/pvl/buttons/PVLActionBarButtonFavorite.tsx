import { useEffect, useEffectEvent, useState } from 'react';
import { isAbortError } from '@/app/http/QueryManager';
import { useTranslation } from '@/localization/LocalizationProvider';
import { showToast } from '@/ui/shared/toast/toast';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { PVLActionBarButton } from './PVLActionBarButton';

type FavoriteButtonProps = {
  itemId: string;
  getFavorites: () => readonly [Promise<readonly string[]>, { cancel: () => void }];
  addFavorite: (id: string) => readonly [Promise<unknown>, unknown];
  deleteFavorite: (id: string) => readonly [Promise<unknown>, unknown];
  themeShade?: PVLShade;
};

type PVLActionBarButtonFavoriteProps = Omit<FavoriteButtonProps, 'itemId'> & {
  itemId?: string | null;
};

/** Shows whether an element is one of the member's favourites, and changes it. */
export function PVLActionBarButtonFavorite({ itemId, ...props }: PVLActionBarButtonFavoriteProps) {
  return itemId ? <FavoriteButton key={itemId} itemId={itemId} {...props} /> : null;
}

function FavoriteButton({
  itemId,
  getFavorites,
  addFavorite,
  deleteFavorite,
  themeShade,
}: FavoriteButtonProps) {
  const { localText } = useTranslation('PVLActionBarButtonFavorite');
  const [state, setState] = useState<'pending' | 'favorite' | 'notFavorite'>('pending');
  const isFavorite = state === 'favorite';

  const show = (isNowFavorite: boolean) => setState(isNowFavorite ? 'favorite' : 'notFavorite');
  const readFavorites = useEffectEvent(() => {
    const [favorites, reading] = getFavorites();
    favorites.then((ids) => show(ids.includes(itemId))).catch(() => {});
    return reading;
  });
  useEffect(() => {
    const reading = readFavorites();
    return () => reading.cancel();
  }, []);

  const toggle = async () => {
    let isKnownFavorite = isFavorite;
    setState('pending');
    const change = isFavorite ? deleteFavorite : addFavorite;
    const doneText = isFavorite ? localText.removed : localText.added;
    try {
      await change(itemId)[0];
      isKnownFavorite = !isFavorite;
      showToast(doneText);
    } catch (error) {
      // The member has signed out meanwhile.
      if (isAbortError(error)) return;
      showToast(localText.erreur);
    }
    try {
      const [favorites] = getFavorites();
      isKnownFavorite = (await favorites).includes(itemId);
    } catch {
      // What is known from before, or from the accepted change, stands.
    }
    show(isKnownFavorite);
  };

  return (
    <PVLActionBarButton
      title={localText.title}
      icon={isFavorite ? 'heart' : 'heart-outline'}
      active={isFavorite}
      loading={state === 'pending'}
      themeShade={themeShade}
      onPress={toggle}
    />
  );
}
