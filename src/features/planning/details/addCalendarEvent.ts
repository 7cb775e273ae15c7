import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { presentCalendarEvent, requestCalendarPermission } from '@/platform/calendar';
import type { DeviceCalendarEvent } from '@/platform/calendarEvent';

type Display = (message: { title: string; text: string }) => Promise<unknown>;

/** Opens the calendar's dialog for a new event, or tells the member why it cannot. */
export async function addCalendarEvent(
  event: DeviceCalendarEvent,
  display: Display,
): Promise<unknown> {
  let failure: 'permissionNotGranted' | 'unknownError' = 'permissionNotGranted';
  try {
    if (await requestCalendarPermission()) return await presentCalendarEvent(event);
  } catch {
    failure = 'unknownError';
  }
  return display(getCurrentTranslations().CalendarManager[failure]);
}
