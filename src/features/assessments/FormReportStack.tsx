/*
 * Declares a group of screens inside a stack that the caller owns, rather than creating a
 * navigator. The assessment screens share one title, while the questionnaire screens form a nested
 * group with a title each. Both groups receive the same stack object, so their routes belong to
 * one navigator.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { type ScreenGroupProps, useScreenGroup } from '@/ui/navigation/useScreenGroup';
import { FormReportScreen } from './assessment/FormReportScreen';
import { MeasureListScreen } from './assessment/MeasureListScreen';
import { BiometricChartScreen } from './chart/BiometricChartScreen';
import { CustomFormAnswerScreen } from './questionnaires/CustomFormAnswerScreen';
import { CustomFormScreen } from './questionnaires/CustomFormScreen';

/** The screens of the fitness assessment and of the questionnaires, for the menu's stack. */
export function FormReportStack({ stack: Stack }: ScreenGroupProps) {
  const options = { title: useTranslation('FormReportStack').localText.titleScreen };
  // React Navigation accepts only screens, groups and fragments as direct children of a navigator
  // or group, so CustomFormStack can't be rendered here as an ordinary element. The hook's result
  // is placed among the screens instead, and being a hook it has to run on every render.
  const questionnaires = useScreenGroup(CustomFormStack, Stack);
  return (
    <Stack.Group>
      <Stack.Screen
        name="FormReportScreen"
        getComponent={() => FormReportScreen}
        options={options}
      />
      <Stack.Screen
        name="BiometricChartScreen"
        getComponent={() => BiometricChartScreen}
        options={options}
      />
      <Stack.Screen
        name="MeasureListScreen"
        getComponent={() => MeasureListScreen}
        options={options}
      />
      {questionnaires}
    </Stack.Group>
  );
}

/**
 * Its own translations supply the titles, which is why it is a component-like function and not a
 * constant.
 */
function CustomFormStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('CustomFormStack');
  return (
    <Stack.Group>
      <Stack.Screen
        name="CustomFormScreen"
        getComponent={() => CustomFormScreen}
        options={{ title: localText.customFormScreen }}
      />
      <Stack.Screen
        name="CustomFormAnswerScreen"
        getComponent={() => CustomFormAnswerScreen}
        options={{ title: localText.answerScreen }}
      />
    </Stack.Group>
  );
}
