/*
 * Loads the cancellation motives of the club, lets the member choose one, and passes its id with
 * the product to the confirmation screen. Nothing is cancelled here: the choice lives in local
 * state until the member proceeds. Until the motives arrive, LoadState takes the place of the
 * choices, and a failed load also raises a toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { cancellationMotives } from '@/stores/member-area/subscriptionApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLChoiceInput } from '@/ui/pvl/inputs/PVLChoiceInput';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { showToast } from '@/ui/shared/toast/toast';
import { useClubId } from '../common/area';

/** Asks why the member leaves. */
export function CancellationResamaniaScreen({
  route,
  navigation,
}: ScreenProps<'CancellationResamaniaScreen'>) {
  const { product } = route.params;
  const { localText } = useTranslation('CancellationResamaniaScreen');
  const clubId = useClubId();
  // The club id is listed as a dependency because the loader uses it; motives of one club are not
  // to be offered for another.
  const motives = useLoad(() => cancellationMotives(clubId), [clubId], {
    onError: () => showToast(localText.errorMessage),
  });
  // Holds the id of the motive, not its label, and is undefined until the first choice. That
  // undefined is what keeps the button disabled.
  const [selectedMotive, setSelectedMotive] = useState<string>();
  const proceed = () => {
    // Backs up the disabled button and narrows the type, so that the route params get a string.
    if (selectedMotive === undefined) return;
    navigation.navigate('CancellationConfirmationScreen', { product, selectedMotive });
  };

  // A motive without a name still becomes an option, with an empty label, and can be chosen by its
  // id. The input reports choices through onValueChange and is handed no current value.
  return (
    <PVLScreen themeShade="s1" style={styles.screen}>
      <View style={styles.head}>
        <PVLLabel tag="h5" headingLevel={1}>
          {localText.questionTitle}
        </PVLLabel>
        <PVLLabel odd="t2">{localText.questionText}</PVLLabel>
      </View>
      <View style={styles.motives}>
        {motives.value ? (
          <PVLChoiceInput
            options={motives.value.map(({ id, name }) => ({ value: id, label: name ?? '' }))}
            onValueChange={setSelectedMotive}
          />
        ) : (
          <LoadState load={motives} />
        )}
      </View>
      <PVLScreenFoot>
        <PVLButton
          tag="p"
          size="l"
          title={localText.confirmText}
          disabled={selectedMotive === undefined}
          onPress={proceed}
        />
      </PVLScreenFoot>
    </PVLScreen>
  );
}

/**
 * The motives take the height left between head and foot, which keeps the button at the bottom.
 */
const styles = StyleSheet.create({
  screen: { gap: 16, paddingTop: 16 },
  head: { gap: 8, paddingHorizontal: 16 },
  motives: { flex: 1, paddingHorizontal: 16 },
});
