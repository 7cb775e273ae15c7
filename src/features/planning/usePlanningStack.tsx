import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { PlanningScreen } from './classes/PlanningScreen';
import { CourseDetailsScreen } from './details/CourseDetailsScreen';
import { OpenSlotScreen } from './open-slots/OpenSlotScreen';
import { PlanningWebGate, PlanningWebviewScreen } from './provider/providerScreens';

/**
 * The planning and the screens that it leads to. A stack beside a planning tab takes `detailsOnly`,
 * so that Back from a class returns to where the member has opened it.
 */
export function usePlanningStack(Stack: ScreenGroupProps['stack'], { detailsOnly = false } = {}) {
  const { localText } = useTranslation('PlanningStack');
  const options = useStackOptions({ title: localText.planningTitle }, { hasPalette: false });
  const details = (
    <Stack.Screen
      name="CourseDetailsScreen"
      getComponent={() => CourseDetailsScreen}
      options={{ title: localText.courseDetailTitle }}
    />
  );
  if (detailsOnly) return <Stack.Group {...options}>{details}</Stack.Group>;
  return (
    <Stack.Group {...options}>
      <Stack.Screen name="PlanningScreen" getComponent={() => PlanningScreen} />
      {details}
      <Stack.Screen name="PlanningWebGate" getComponent={() => PlanningWebGate} />
      <Stack.Screen name="PlanningWebviewScreen" getComponent={() => PlanningWebviewScreen} />
      <Stack.Screen name="OpenSlotScreen" getComponent={() => OpenSlotScreen} />
    </Stack.Group>
  );
}
