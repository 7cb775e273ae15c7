/*
 * Builds the stack navigator of the training tab, with its home screen and QR scanner declared
 * directly and four groups of screens taken in beside them. Each group is a function that receives
 * a stack and returns a `Stack.Group` on it, and `useScreenGroup` turns that into children of the
 * navigator. Texts come from one translation namespace per function, so a title is looked up where
 * its screen is declared. Group options apply to the screens inside the group, and a screen's own
 * options win over them.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type ScreenGroupProps, useScreenGroup } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { ExerciseDetailScreen } from './library/detail/ExerciseDetailScreen';
import { ExerciseListScreen } from './library/ExerciseListScreen';
import { QRCodeScreen } from './library/QRCodeScreen';
import {
  WorkoutReportDetailScreen,
  WorkoutReportEditButton,
} from './reports/WorkoutReportDetailScreen';
import { WorkoutReportListScreen } from './reports/WorkoutReportListScreen';
import { TrainingHomeScreen } from './TrainingHomeScreen';
import { WorkoutPackDetailScreen } from './workouts/packs/WorkoutPackDetailScreen';
import { WorkoutPackListScreen } from './workouts/packs/WorkoutPackListScreen';
import { WorkoutPackSchedulerScreen } from './workouts/packs/WorkoutPackSchedulerScreen';
import { WorkoutPackReportCalendarScreen } from './workouts/runs/WorkoutPackReportCalendarScreen';
import { WorkoutPackReportDetailScreen } from './workouts/runs/WorkoutPackReportDetailScreen';
import { WorkoutPackReportFinishedScreen } from './workouts/runs/WorkoutPackReportFinishedScreen';
import { WorkoutPackReportListScreen } from './workouts/runs/WorkoutPackReportListScreen';
import { WorkoutDetailScreen } from './workouts/WorkoutDetailScreen';
import { CreateWorkoutButton, WorkoutListScreen } from './workouts/WorkoutListScreen';

/**
 * Typed by `Routes`, so a screen name that is not a key of that type fails to compile. It is
 * created once at module level, because a stack made during a render would be a new component type
 * each time and remount its screens.
 */
const Stack = createStackNavigator<Routes>();

/** The screens of the training tab. */
export function TrainingNavigator() {
  // Titles are read during render and passed on as options, so texts that change reach the headers
  // with the next render.
  const { localText } = useTranslation('TrainingNavigator');
  // A navigator accepts only screens, groups and fragments as direct children and throws on other
  // components, so the groups go through `useScreenGroup` instead of being written as elements.
  // These calls are hooks: keep them unconditional and in the same order. `getComponent` must
  // return a component defined at module level, as here, since a component created inside the
  // arrow would lose its state on a new render.
  return (
    <SafeAreaProvider>
      <Stack.Navigator initialRouteName="WorkoutHomeScreen" {...useStackOptions()}>
        <Stack.Screen
          name="WorkoutHomeScreen"
          getComponent={() => TrainingHomeScreen}
          options={{ title: localText.titleHome }}
        />
        {useScreenGroup(ExerciseStack, Stack)}
        <Stack.Screen
          name="QrCodeScanScreen"
          getComponent={() => QRCodeScreen}
          options={{ title: localText.titleQrCodeScan }}
        />
        {useScreenGroup(WorkoutStack, Stack)}
        {useScreenGroup(WorkoutReportStack, Stack)}
        {useScreenGroup(WorkoutPackStack, Stack)}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}

/** The screens of the exercise library, for a stack that takes them in. */
function ExerciseStack({ stack: Stack }: ScreenGroupProps) {
  // The `stack` prop is renamed to `Stack` and hides the module's constant of that name, so the
  // group attaches its screens to whichever stack takes it in.
  const { localText } = useTranslation('ExerciseStack');
  // The first argument of `useStackOptions` is left empty because this group adds no screen
  // options of its own; the titles are set per screen.
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="ExerciseListScreen"
        getComponent={() => ExerciseListScreen}
        options={{ title: localText.titleList }}
      />
      <Stack.Screen
        name="ExerciseDetailScreen"
        getComponent={() => ExerciseDetailScreen}
        options={{ title: localText.titleDetail }}
      />
    </Stack.Group>
  );
}

/** The list of workouts and their detail, for a stack that takes them in. */
function WorkoutStack({ stack: Stack }: ScreenGroupProps) {
  // The namespace has a text for the list alone, as the detail screen declares an empty title.
  const { localText } = useTranslation('WorkoutStack');
  // An empty title differs from a missing one: without a title the header would fall back to the
  // route name and show "WorkoutDetailScreen".
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="WorkoutListScreen"
        getComponent={() => WorkoutListScreen}
        options={{
          title: localText.titleWorkoutList,
          // The header hands its tint to the button, which keeps it in the same colour as the
          // header's other controls.
          headerRight: ({ tintColor }) => <CreateWorkoutButton tintColor={tintColor} />,
        }}
      />
      <Stack.Screen
        name="WorkoutDetailScreen"
        getComponent={() => WorkoutDetailScreen}
        options={{ title: '' }}
      />
    </Stack.Group>
  );
}

/** The history of performed workouts. */
function WorkoutReportStack({ stack: Stack }: ScreenGroupProps) {
  // Read here for the list's title; the detail below leaves its header text empty.
  const { localText } = useTranslation('WorkoutReportStack');
  // The detail's options are a function because they depend on the route: they are worked out
  // again when its params change.
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="WorkoutReportListScreen"
        getComponent={() => WorkoutReportListScreen}
        options={{ title: localText.titleWorkoutReportList }}
      />
      <Stack.Screen
        name="WorkoutReportDetailScreen"
        getComponent={() => WorkoutReportDetailScreen}
        options={({ route }) => ({
          title: '',
          // The route's params are spread as props, so the button's props have to match the params
          // that `Routes` declares for this screen.
          headerRight: () => <WorkoutReportEditButton {...route.params} />,
        })}
      />
    </Stack.Group>
  );
}

/**
 * Lets the content start at the top edge, beneath a header without text. The screen has to leave
 * room for the header itself, since a transparent header takes no space in the layout.
 */
const overContent = { title: '', headerTransparent: true };

/** The club's packs and the member's runs of them, for a stack that takes them in. */
function WorkoutPackStack({ stack: Stack }: ScreenGroupProps) {
  // Supplies the titles of the pack list and the pack detail, the two screens here that show one.
  const { localText } = useTranslation('WorkoutPackStack');
  // For the pack detail the title stands after the spread of `overContent` and so replaces its
  // empty one; in the other order the header would be blank. The finished screen hides its header
  // altogether, which also removes the header's back button.
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="WorkoutPackListScreen"
        getComponent={() => WorkoutPackListScreen}
        options={{ title: localText.titleWorkoutPackList }}
      />
      <Stack.Screen
        name="WorkoutPackDetailScreen"
        getComponent={() => WorkoutPackDetailScreen}
        options={{ ...overContent, title: localText.titleWorkoutPackDetail }}
      />
      <Stack.Screen
        name="WorkoutPackSchedulerScreen"
        getComponent={() => WorkoutPackSchedulerScreen}
        options={overContent}
      />
      <Stack.Screen
        name="WorkoutPackReportListScreen"
        getComponent={() => WorkoutPackReportListScreen}
        options={{ title: '' }}
      />
      <Stack.Screen
        name="WorkoutPackReportDetailScreen"
        getComponent={() => WorkoutPackReportDetailScreen}
        options={overContent}
      />
      <Stack.Screen
        name="WorkoutPackReportFinishedScreen"
        getComponent={() => WorkoutPackReportFinishedScreen}
        options={{ headerShown: false }}
      />
      <Stack.Screen
        name="WorkoutPackReportCalendarScreen"
        getComponent={() => WorkoutPackReportCalendarScreen}
        options={overContent}
      />
    </Stack.Group>
  );
}
