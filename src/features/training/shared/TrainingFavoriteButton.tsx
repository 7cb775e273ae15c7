/*
 * Shows and toggles the favourite state of one training element. The state comes from the
 * favourites store, except while a change is running, when a local value covers it. A press sets
 * that local value, sends the request and drops the value again, so the store has the last word. A
 * separate hook gives other components the same store, bound to one kind of element.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { promiseOf } from '@/app/loading/pending';
import { useFocusLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type TrainingElementType,
  useFavoriteTraining,
  useStoreFavoriteTraining,
} from '@/stores/training/StoreFavoriteTrainingProvider';
import { HeaderIconButton } from '@/ui/navigation/HeaderIconButton';
import { NVLLittleProgress } from '@/ui/nvl/progress/NVLProgress';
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
  const [change, setChange] = useState<{ isFavorite: boolean }>();
  // The running change wins over the store. With neither a change nor loaded favourites this is
  // undefined, which means unknown and not false.
  const isFavorite = change?.isFavorite ?? favorites?.[elementType].includes(elementId);

  const toggle = async () => {
    // A fresh object for each press, because the last line of toggle compares by identity.
    const started = { isFavorite: !isFavorite };
    setChange(started);
    void showToast(isFavorite ? localText.removed : localText.added);
    const send = isFavorite ? store.deleteFavoriteTraining : store.createFavoriteTraining;
    // The failure is caught here so that the line below still runs and the heart falls back to the
    // store's state.
    await promiseOf(send(elementType, elementId)).catch(toastOnFailure(localText.erreur));
    // Clears the value only if no later press has replaced it. Press twice quickly: the first
    // request ends while latest is the second object, so the heart keeps the second choice until
    // that request ends too.
    setChange((latest) => (latest === started ? undefined : latest));
  };

  if (isFavorite === undefined) return <NVLLittleProgress style={styles.progress} />;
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

/** What a heart button needs to read and change the favourites of one kind. */
export function useTrainingFavorite(elementType: TrainingElementType) {
  const store = useStoreFavoriteTraining();
  const favorites = useFavoriteTraining().value;
  return {
    favorites: favorites?.[elementType],
    addFavorite: (id: string) => store.createFavoriteTraining(elementType, id),
    deleteFavorite: (id: string) => store.deleteFavoriteTraining(elementType, id),
  };
}

const styles = StyleSheet.create({
  progress: { width: 56, height: 48, alignItems: 'center', justifyContent: 'center' },
});
