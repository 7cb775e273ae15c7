/*
 * Renders one question of a nutrition form, picked by the step it is given. Number questions share
 * a wheel, while gender and activity use choice inputs. Each change goes straight into the
 * wizard's answers through `form.change`, so no answer is kept here. The only state is a count of
 * skips, which serves as the wheel's key.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Translations } from '@/localization/loadTranslations';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLChoiceInput } from '@/ui/pvl/inputs/PVLChoiceInput';
import { PVLWheelPicker } from '@/ui/pvl/inputs/PVLWheelPicker';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { clampField, type FormStep, type NumberField } from './formFields';
import type { WizardForm } from './NutritionWizard';
import { useDietFormChoices } from './useDietFormChoices';

type BodyStepProps = {
  step: FormStep;
  form: WizardForm;
  /** Each wizard words the questions in its own way. */
  texts: Omit<Translations['NutritionDietFormScreen'], 'skipWeightGoal'> & {
    skipWeightGoal?: string;
  };
};

/** The steps that both wizards have. */
export function BodyStep({ step, form, texts }: BodyStepProps) {
  const choices = useDietFormChoices();
  const { answers, change } = form;
  // A wheel reads its value once, so one whose value a skip has set is remounted.
  const [skipCount, setSkipCount] = useState(0);

  // The field name picks the options, the value shown and the answer that is changed: `weight`
  // reads `choices.weightChoices` and writes `answers.weight`. A further number field therefore
  // needs a list of the matching name in `useDietFormChoices`.
  const renderWheel = (field: NumberField, title: string, note?: string, footer?: ReactNode) => (
    <StepBlock title={title} note={note}>
      <PVLWheelPicker
        key={skipCount}
        aria-label={title}
        options={choices[`${field}Choices`]}
        value={answers[field]}
        onValueChange={(value) => change({ [field]: value })}
        onMoving={form.onWheelMoving}
      />
      {footer}
    </StepBlock>
  );
  // Takes the current weight as the goal, brought into the goal's own range: 80 stays 80, 160
  // becomes 150, and a missing weight gives null.
  const skipWeightGoal = () => {
    change({ weightGoal: clampField('weightGoal', answers.weight) });
    setSkipCount(skipCount + 1);
    // The wizard counts a moving wheel as loading. The flag is cleared here so that a wheel
    // replaced in mid-turn does not leave it set.
    form.onWheelMoving(false);
    form.moveOn();
  };

  switch (step) {
    case 'gender':
      return (
        <StepBlock title={texts.labelGender}>
          <PVLChoiceInput
            options={choices.genderChoices}
            initialValue={answers.gender}
            onValueChange={(gender) => change({ gender })}
          />
        </StepBlock>
      );
    case 'age':
      return renderWheel('age', texts.labelAge);
    case 'height':
      return renderWheel('height', texts.labelHeight);
    case 'weight':
      return renderWheel('weight', texts.labelWeight);
    // Writes the same `weightGoal` answer as the next case, but warns and offers no skip, since
    // this step's rule refuses a goal equal to the weight.
    case 'lowerWeightGoal':
      return renderWheel('weightGoal', texts.labelWeightGoal, texts.warningWeightGoal);
    case 'weightGoal':
      return renderWheel(
        'weightGoal',
        texts.labelWeightGoal,
        undefined,
        <PVLButton title={texts.skipWeightGoal} onPress={skipWeightGoal} style={styles.skip} />,
      );
    case 'activity':
      return (
        <StepBlock title={texts.labelActivity} note={texts.warningActivity}>
          <PVLChoiceInput
            options={choices.activityChoices}
            initialValue={answers.activity}
            onValueChange={(activity) => change({ activity })}
          />
        </StepBlock>
      );
    // `FormStep` also names steps such as `musculature` and `email`, which have no question here.
    default:
      return null;
  }
}

type StepBlockProps = { title: string; note?: string; children: ReactNode };

/**
 * Only the first " ?" is changed, as `replace` gets a string; a title without one stays as it is.
 */
export const StepBlock = ({ title, note, children }: StepBlockProps) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      {/* A French question mark stays on the line of its word. */}
      <PVLLabel tag="h5">{title.replace(' ?', '\u00a0?')}</PVLLabel>
      <PVLLabel tag="b3" odd="t2" empty>
        {note}
      </PVLLabel>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  skip: { alignSelf: 'center' },
  block: { flex: 1, gap: 24, paddingTop: 8 },
  heading: { gap: 8 },
});
