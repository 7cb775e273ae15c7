import { useTranslation } from '@/localization/LocalizationProvider';
import { headerOptions } from '@/ui/navigation/headerOptions';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { AccessCardScreen } from './AccessCardScreen';

/** The screens of the access card, for a stack that takes them in. */
export function AccessCardStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('AccessCardStack');
  const isMotionReduced = useReduceMotion();
  return (
    <Stack.Group screenOptions={headerOptions(null, isMotionReduced)}>
      <Stack.Screen
        name="AccessCardScreen"
        component={AccessCardScreen}
        options={{ title: localText.accessCardScreenTitle }}
      />
    </Stack.Group>
  );
}
