/*
 * Registers the list of forms and the single sheet in the stack that the caller passes in, with
 * translated titles. The two names are those that navigate and popTo use, so they must change
 * together.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { CustomFormAnswerScreen } from './CustomFormAnswerScreen';
import { CustomFormScreen } from './CustomFormScreen';

export function CustomFormStack({ stack: Stack }: ScreenGroupProps) {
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
