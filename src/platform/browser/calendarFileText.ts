import type { DeviceCalendarEvent } from '@/platform/calendarEvent';

const maxLineInBytes = 75;
const dayInMs = 86_400_000;

const moment = (date: string | number | Date) =>
  new Date(date).toISOString().replace(/[-:]|\.\d+/g, '');
const day = (date: string | number) => moment(date).slice(0, 8);

const escapeText = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r\n?|\n/g, '\\n');

/** A long line goes on in the next one after a blank, never in the middle of a character. */
function fold(line: string): string {
  const encoder = new TextEncoder();
  let folded = '';
  let length = 0;
  for (const character of line) {
    const size = encoder.encode(character).length;
    if (length + size > maxLineInBytes) {
      folded += '\r\n ';
      length = 1;
    }
    folded += character;
    length += size;
  }
  return folded;
}

/** The event in the iCalendar format (RFC 5545). */
export function calendarFileText(event: DeviceCalendarEvent, now: Date): string {
  const { title, startDate, endDate, location, allDay, notes } = event;
  // The end of a whole-day event is the first day after it.
  const endDay = Math.max(Date.parse(endDate) - 1, Date.parse(startDate)) + dayInMs;
  const times = allDay
    ? [`DTSTART;VALUE=DATE:${day(startDate)}`, `DTEND;VALUE=DATE:${day(endDay)}`]
    : [`DTSTART:${moment(startDate)}`, `DTEND:${moment(endDate)}`];
  const texts = Object.entries({ SUMMARY: title, LOCATION: location, DESCRIPTION: notes });
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Vireloft//Member app//EN',
    'BEGIN:VEVENT',
    // The same event imported twice stays one.
    `UID:${moment(startDate)}-${escapeText(`${title}-${location ?? ''}`)}@vireloft`,
    `DTSTAMP:${moment(now)}`,
    ...times,
    ...texts.flatMap(([name, text]) => (text ? `${name}:${escapeText(text)}` : [])),
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  return lines.map((line) => `${fold(line)}\r\n`).join('');
}
