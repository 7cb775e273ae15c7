/*
 * Groups the full-screen training screens for a stack that is passed in, so they can lie above the
 * navigator that holds the tabs. The group hides the header for its screens, which therefore have
 * to offer their own way out. The exercise picker alone adds options, to open as a modal card.
 */
import { TransitionPresets } from '@react-navigation/stack';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { WorkoutEditorScreen } from './editor/WorkoutEditorScreen';
import { WorkoutFinishedScreen } from './live/WorkoutFinishedScreen';
import { WorkoutPerformScreen } from './live/WorkoutPerformScreen';
import { ExercisePickerModalScreen } from './live-and-editor/ExercisePickerModalScreen';
import { WorkoutShareComposerScreen } from './reports/share/WorkoutShareComposerScreen';

/** The editor, the live workout and what follows them. They cover the tabs. */
export function WorkoutFullScreenStack({ stack: Stack }: ScreenGroupProps) {
  // The picker's options are merged over those of the group, so it stays without a header too.
  // `gestureEnabled` is set explicitly because the stack leaves gestures off by default on
  // Android.
  return (
    <Stack.Group {...useStackOptions({ headerShown: false }, { hasPalette: false })}>
      <Stack.Screen name="WorkoutEditorScreen" getComponent={() => WorkoutEditorScreen} />
      <Stack.Screen name="WorkoutPerformScreen" getComponent={() => WorkoutPerformScreen} />
      <Stack.Screen name="WorkoutFinishedScreen" getComponent={() => WorkoutFinishedScreen} />
      <Stack.Screen
        name="WorkoutShareComposerScreen"
        getComponent={() => WorkoutShareComposerScreen}
      />
      <Stack.Screen
        name="ExercisePickerModalScreen"
        getComponent={() => ExercisePickerModalScreen}
        options={{
          ...TransitionPresets.ModalPresentationIOS,
          presentation: 'modal',
          gestureEnabled: true,
        }}
      />
    </Stack.Group>
  );
}
