/*
 * Checks that both ways of failing to add a calendar event end in one readable message, using a
 * mocked calendar and English texts.
 */
import { expect, test, vi } from 'vitest';
import { setCurrentLocale } from '@/localization/LocalizationProvider';
import { presentCalendarEvent, requestCalendarPermission } from '@/platform/calendar';
import { addCalendarEvent } from './addCalendarEvent';

vi.mock('@/platform/calendar', () => ({
  requestCalendarPermission: vi.fn(),
  presentCalendarEvent: vi.fn(),
}));

test.each([
  [false, 'Unable to add the event. The application does not have permission.'],
  [true, 'A mysterious error has occurred.'],
])('permission %s and a dialog that fails: %s', async (isGranted, text) => {
  await setCurrentLocale('en-GB');
  vi.mocked(requestCalendarPermission).mockResolvedValue(isGranted);
  // The dialog is set to fail in both cases. With permission refused it is never reached, so the
  // permission text must win over the general one.
  vi.mocked(presentCalendarEvent).mockRejectedValue(new Error('No calendar'));
  const display = vi.fn();
  await addCalendarEvent({ title: 'Yoga', startDate: '', endDate: '' }, display);
  expect(display.mock.calls).toEqual([[{ title: 'Error', text }]]);
});
