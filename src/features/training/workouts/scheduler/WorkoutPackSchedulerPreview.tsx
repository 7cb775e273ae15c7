/*
 * Puts the inputs of a schedule, the start date and the training days, above a calendar of the
 * sessions that result. It holds no choice of its own: an input reports its change upwards, and
 * the new choice and events come back as props.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutPack } from '@/stores/workout-pack/workoutPackApi';
import { PVLInputDateEvent } from '@/ui/pvl/dates/PVLInputDateEvent';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { CalendarEvent } from '../calendar/CalendarEvent';
import type { DayEvent } from '../calendar/months';
import { InputWeekDateSelect } from './InputWeekDateSelect';
import type { ScheduleChoice } from './schedule';

type WorkoutPackSchedulerPreviewProps = {
  workoutPack: WorkoutPack;
  choice: ScheduleChoice;
  events: DayEvent[];
  /**
   * Carries just the field that changed, so the parent has to merge it into the choice and not
   * replace it.
   */
  onChange(change: Partial<ScheduleChoice>): void;
  disabled: boolean;
};

/** The start and the training days, above the calendars that they fill. */
export function WorkoutPackSchedulerPreview({
  workoutPack: { activeDayCount, weekDuration },
  choice,
  events,
  onChange,
  disabled,
}: WorkoutPackSchedulerPreviewProps) {
  // The label's sentence comes in two texts around the number of days. That same number limits the
  // selection below, and its h6 style is kept from counting as a heading by the null level.
  const { localText } = useTranslation('WorkoutPackSchedulerPreview');
  return (
    <>
      <PVLInputDateEvent
        label={localText.startDate}
        initialDate={choice.startDate}
        onDateChange={(startDate) => onChange({ startDate })}
        disabled={disabled}
      />
      <View style={styles.days}>
        <PVLLabel>
          {localText.weekDaysLabel1}
          <PVLLabel tag="h6" headingLevel={null}>
            {activeDayCount}
          </PVLLabel>
          {localText.weekDaysLabel2}
        </PVLLabel>
        <InputWeekDateSelect
          value={choice.selectedDays}
          maxSelected={activeDayCount}
          onSelectedDayChange={(selectedDays) => onChange({ selectedDays })}
          disabled={disabled}
        />
      </View>
      <PVLSeparator />
      <CalendarEvent startDate={choice.startDate} weekDuration={weekDuration} events={events} />
    </>
  );
}

const styles = StyleSheet.create({ days: { gap: 8 } });
