/*
 * Checks the calendar text for UTC times, escaping, line length and the end of whole-day events.
 */
import { expect, test } from 'vitest';
import { calendarFileText } from './calendarFileText';

const now = new Date('2026-03-01T08:00:00Z');
const yoga = {
  title: 'Yoga; slow, calm',
  startDate: '2026-03-02T18:30:00.000+01:00',
  endDate: '2026-03-02T18:15:00.000Z',
};

test('an event has its times in UTC, and no text of it can add a line', () => {
  const notes = `${'é'.repeat(60)}💪\nEND:VEVENT`;
  const text = calendarFileText({ ...yoga, notes }, now);
  // The limit counts bytes, not characters: 'é' takes two and the emoji four.
  for (const line of text.split('\r\n')) expect(Buffer.byteLength(line)).toBeLessThanOrEqual(75);
  // Unfolds the lines first, then skips the six before DTSTART, and END:VCALENDAR with the empty
  // string after the last break.
  expect(text.replaceAll('\r\n ', '').split('\r\n').slice(6, -2)).toEqual([
    'DTSTART:20260302T173000Z',
    'DTEND:20260302T181500Z',
    'SUMMARY:Yoga\\; slow\\, calm',
    `DESCRIPTION:${'é'.repeat(60)}💪\\nEND:VEVENT`,
    'END:VEVENT',
  ]);
});

test('a whole-day event ends on the day after', () => {
  expect(calendarFileText({ ...yoga, allDay: true }, now)).toContain(
    'DTSTART;VALUE=DATE:20260302\r\nDTEND;VALUE=DATE:20260303\r\n',
  );
});
