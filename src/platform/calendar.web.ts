import { calendarFileText } from './browser/calendarFileText';
import { saveFile } from './browser/files';
import type { DeviceCalendarEvent } from './calendarEvent';

export const requestCalendarPermission = async (): Promise<boolean> => true;

/** Downloads the event as a file that every calendar program opens. */
export async function presentCalendarEvent(event: DeviceCalendarEvent): Promise<void> {
  const text = calendarFileText(event, new Date());
  saveFile(new File([text], `${event.title || 'event'}.ics`, { type: 'text/calendar' }));
}
