/*
 * Adds the live classes screen to the stack passed in by the caller. The options from
 * useStackOptions, with hasPalette off, sit on the group, while the translated title belongs to
 * the screen alone.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { LivePlanningScreen } from './LivePlanningScreen';

export function LivePlanningStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('LivePlanningStack');
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="LivePlanningScreen"
        getComponent={() => LivePlanningScreen}
        options={{ title: localText.title }}
      />
    </Stack.Group>
  );
}
