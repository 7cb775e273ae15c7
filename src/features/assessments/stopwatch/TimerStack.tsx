/*
 * Registers the stopwatch's screen, with its translated title, in a stack that the caller
 * provides.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { TimerScreen } from './TimerScreen';

/** The stopwatch, for the menu's stack. */
export function TimerStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('TimerNavigator');
  // The screen's name is the one that navigation must use to open it.
  return (
    <Stack.Group>
      <Stack.Screen
        name="TimerScreen"
        getComponent={() => TimerScreen}
        options={{ title: localText.titleScreen }}
      />
    </Stack.Group>
  );
}
