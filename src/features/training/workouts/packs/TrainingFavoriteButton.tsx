/*
 * Shows whether a training element is a favourite and lets the member change it. Two sources
 * decide the state: the favourites from the shared store, and a local change that overrides them
 * while a request is under way. A press sets the local change, announces it, sends the request and
 * then drops the change, so that the store decides again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { promiseOf } from '@/app/loading/pending';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { TrainingElementType } from '@/stores/favorite/favoriteTrainingApi';
import { useStoreFavoriteTraining } from '@/stores/favorite/StoreFavoriteTrainingProvider';
import { useFavoriteTraining } from '@/stores/favorite/useFavoriteTraining';
import { HeaderIconButton } from '@/ui/navigation/HeaderIconButton';
import { LittleProgress } from '@/ui/nvl/progress/LittleProgress';
import { showToast } from '@/ui/shared/toast/toast';
import { toastOnFailure } from '@/ui/shared/toast/toastOnFailure';

type TrainingFavoriteButtonProps = {
  elementType: TrainingElementType;
  elementId: string;
  color?: string;
};

/** The heart in a header. It flips at once, and shows the store's state when the change has ended. */
export function TrainingFavoriteButton({
  elementType,
  elementId,
  color,
}: TrainingFavoriteButtonProps) {
  const { localText } = useTranslation('TrainingFavoriteButton');
  const { title } = useTranslation('PVLActionBarButtonFavorite').localText;
  const store = useStoreFavoriteTraining();
  const { value: favorites } = useFavoriteTraining();
  // Renews favourites that are out of date, or that could not be read before.
  useFocusLoad(() => store.getStoreFavoriteTraining(), []);
  // An object and not a bare boolean, so that toggle can recognise its own change by identity even
  // when a later one holds the same value.
  const [change, setChange] = useState<{ isFavorite: boolean }>();
  // The pending change wins over the store. The result is undefined as long as there is no change
  // and the favourites haven't been read.
  const isFavorite = change?.isFavorite ?? favorites?.[elementType].includes(elementId);

  const toggle = async () => {
    const started = { isFavorite: !isFavorite };
    setChange(started);
    // Not awaited, so the request doesn't wait for the toast.
    void showToast(isFavorite ? localText.removed : localText.added);
    // This is still the value from before the press, as setting state doesn't alter the running
    // closure. True therefore means delete.
    const send = isFavorite ? store.deleteFavoriteTraining : store.createFavoriteTraining;
    await promiseOf(send(elementType, elementId)).catch(toastOnFailure(localText.erreur));
    // Clears only the change this call started. After two quick presses the first request may end
    // while the second's object is held; the objects differ, so the newer state stays on show.
    setChange((latest) => (latest === started ? undefined : latest));
  };

  // Until the state is known there is nothing to press, so toggle never starts from an undefined
  // value.
  if (isFavorite === undefined) return <LittleProgress style={styles.progress} />;
  return (
    <HeaderIconButton
      icon={isFavorite ? 'heart' : 'heart-outline'}
      label={title}
      tintColor={color}
      isOn={isFavorite}
      onPress={toggle}
    />
  );
}

const styles = StyleSheet.create({
  progress: { width: 56, height: 48, alignItems: 'center', justifyContent: 'center' },
});
