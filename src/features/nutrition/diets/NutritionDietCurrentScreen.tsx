/*
 * Shows the diet being followed and lets the member edit, restart or delete it. The values come
 * from useNutritionDiet, and edits go straight to the store without a local draft, so the lines
 * display what the store hook returns. Deletion is a chain of two actions, a confirmation and then
 * the store call, and the load state replaces the page while that call runs. For the weight loss
 * diet the value lines are disabled, which leaves changing diet, restarting and deleting.
 */
import { StyleSheet, View } from 'react-native';
import { promiseOf } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import type { ScreenProps } from '@/app/navigation/routes';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useNutritionDiet, useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { type EditFormLine, PVLFormLine, PVLFormPanel } from '@/ui/pvl/forms/PVLFormPanel';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useDietFormChoices } from '../forms/useDietFormChoices';
import { NutritionCurrentDietWidget } from '../shared/NutritionCurrentDietWidget';

/**
 * Each row holds a field name, a line type and a text key. The name does triple duty: 'age' reads
 * diet.age, finds its options under choices.ageChoices and is the key sent to the store on an
 * edit. A new row needs all three to exist, and the const assertion lets the compiler check them.
 */
const informationLines = [
  ['gender', 'choice', 'labelGender'],
  ['age', 'select', 'labelAge'],
  ['height', 'select', 'labelHeight'],
  ['weight', 'select', 'labelWeight'],
  ['activity', 'choice', 'labelActivity'],
] as const;

export function NutritionDietCurrentScreen({
  navigation,
}: ScreenProps<'NutritionDietCurrentScreen'>) {
  const { localText } = useTranslation('NutritionDietCurrentScreen');
  const { displayConfirm } = useContextModal();
  const store = useStoreNutrition();
  const choices = useDietFormChoices();
  const load = useNutritionDiet();
  const diet = load.value;

  // The store call is awaited before leaving, so a failure goes to showFailure and the member
  // stays on this screen.
  const [deleteDiet, isDeleting] = useAction(async () => {
    await promiseOf(store.deleteNutritionDiet());
    // The member may have moved to another screen while the call ran; without the focus check this
    // would pull them back to the nutrition home.
    if (navigation.isFocused()) navigation.popTo('NutritionHomeScreen');
  }, showFailure);
  // Deletion starts only once displayConfirm has resolved; a rejection ends this action before it
  // gets there.
  const [askToDelete] = useAction(async () => {
    await displayConfirm({
      title: localText.deleteDietWarningTitle,
      text: localText.deleteDietWarningText,
    });
    // Not awaited, so this action ends at once and isDeleting alone tracks the store call.
    deleteDiet();
  });
  // Must stay below the hooks above, whose order may not change between renders. Testing
  // isDeleting as well keeps the form off the screen while its diet is being removed.
  if (!diet || isDeleting) return <LoadState load={load} />;

  const { dietKey } = diet;
  // Its phases were planned from these values, so new ones take a restart.
  const isLocked = dietKey === 'dietWeightLoss';
  // Sends a patch with a single field: name 'age' and value 40 become { age: 40 }. The catch turns
  // a rejected edit into a visible failure instead of an unhandled rejection.
  const edit: EditFormLine = (name, value) =>
    promiseOf(store.editNutritionDiet({ [name]: value })).catch(showFailure);
  // The first panel passes its handlers line by line, because the diet's name opens the list of
  // diets while the weight goal is edited in place. The second panel takes edit once for the whole
  // group.
  return (
    <PVLScreen disableSafeViewArea>
      <UXTolvaro isOpaque themeShade="s2" useHeightPadding contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <PVLLabel tag="h4" textAlign="center">
            {localText.title}
          </PVLLabel>
          <PVLLabel odd="t2" textAlign="center">
            {localText.headerConfidentiality}
          </PVLLabel>
        </View>
        <NutritionCurrentDietWidget />
        <PVLFormPanel title={localText.titleDiet}>
          <PVLFormLine
            type="action"
            label={localText.labelDietName}
            value={dietKey}
            options={choices.dietChoices}
            onEdit={() => navigation.navigate('NutritionDietListScreen')}
          />
          <PVLFormLine
            type="select"
            name="weightGoal"
            label={localText.labelWeightGoal}
            value={diet.weightGoal}
            options={choices.weightGoalChoices}
            disabled={isLocked}
            onEdit={edit}
          />
        </PVLFormPanel>
        <PVLFormPanel title={localText.titleInformation} onEdit={edit}>
          {informationLines.map(([name, type, label]) => (
            <PVLFormLine
              key={name}
              type={type}
              name={name}
              label={localText[label]}
              value={diet[name]}
              options={choices[`${name}Choices`]}
              disabled={isLocked}
            />
          ))}
        </PVLFormPanel>
        <View style={styles.buttons}>
          <PVLButton
            size="l"
            title={localText.restartDiet}
            onPress={() => navigation.navigate('NutritionDietFormScreen', { dietKey })}
          />
          <PVLButton
            tag="t"
            size="l"
            themeShade="sd"
            title={localText.deleteDiet}
            onPress={() => askToDelete()}
          />
        </View>
        <PVLLabel odd="t2" textAlign="center">
          {localText.footerConfidentiality}
        </PVLLabel>
      </UXTolvaro>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 64, gap: 32 },
  header: { paddingHorizontal: 16, gap: 8 },
  buttons: { gap: 16 },
});
