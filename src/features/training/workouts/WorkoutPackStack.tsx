/*
 * Registers the screens for packs, their scheduling and the reports on them as one group of a
 * stack that the caller passes in. The group takes its shared props from useStackOptions, and each
 * screen adds its own options, which win over those of the group. The name of each screen is the
 * key by which navigation finds it, so renaming one means changing its callers too.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { WorkoutPackDetailScreen } from './packs/WorkoutPackDetailScreen';
import { WorkoutPackListScreen } from './packs/WorkoutPackListScreen';
import { WorkoutPackReportCalendarScreen } from './runs/calendar/WorkoutPackReportCalendarScreen';
import { WorkoutPackReportDetailScreen } from './runs/detail/WorkoutPackReportDetailScreen';
import { WorkoutPackReportFinishedScreen } from './runs/finished/WorkoutPackReportFinishedScreen';
import { WorkoutPackReportListScreen } from './runs/list/WorkoutPackReportListScreen';
import { WorkoutPackSchedulerScreen } from './scheduler/WorkoutPackSchedulerScreen';

/**
 * A transparent header floats over the screen, so the content starts beneath it and has to leave
 * room itself. The detail screen spreads this first and then sets its title, which replaces the
 * blank one; in the other order its title would be lost.
 */
const overContent = { title: '', headerTransparent: true };

/** The club's packs and the member's runs of them, for a stack that takes them in. */
export function WorkoutPackStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('WorkoutPackStack');
  // The prop is renamed to a capital `Stack` because JSX reads a tag's case.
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
