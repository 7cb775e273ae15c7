import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import type { DeviceCalendarEvent } from './calendarEvent';

/** Asks to read and to write the calendar in one request. True when both are granted. */
export const requestCalendarPermission = async (): Promise<boolean> =>
  (await requestCalendarPermissionsAsync()).granted;

/** Opens the calendar's dialog for a new event. Resolves once it closes, saved or not. */
export async function presentCalendarEvent(event: DeviceCalendarEvent): Promise<void> {
  // In a task of its own the dialog would not report that it has closed.
  await createEventInCalendarAsync(event, { startNewActivityTask: false });
}
