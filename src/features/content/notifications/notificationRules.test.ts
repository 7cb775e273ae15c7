/*
 * Checks the rules for notifications as plain functions, without rendering: which link opens,
 * which clubs are kept, and how the filter and the day divide the list.
 */
import { expect, test } from 'vitest';
import type { ClubNotification } from '@/stores/content/notificationApi';
import { getNotificationLink, notificationSections, withClubIcons } from './notificationRules';

const web = 'https://club.test/offer';

// An app link wins over the web address unless it points at the centre itself, and neither a tel
// nor a javascript address gets through.
test.each([
  [{ deepLink: 'com.vireloft://planning', URI: web }, 'com.vireloft://planning'],
  [{ deepLink: 'com.vireloft://notification', URI: web }, web],
  [{ deepLink: 'com.vireloft://notification' }, undefined],
  [{ deepLink: 'tel:112', URI: 'javascript:alert(1)' }, undefined],
])('a notification with %j opens %s', (notification, link) => {
  expect(getNotificationLink(notification)).toBe(link);
});

test('only the notifications of known clubs are kept, with the icon of the directory', () => {
  const notifications = [{ club: { id: 'a', appIcon: 'old' } }, { club: { id: 'b' } }, {}];
  expect(withClubIcons(notifications, [{ id: 'a', appIcon: 'new' }])).toEqual([
    { club: { id: 'a', appIcon: 'new' } },
  ]);
});

test.each([
  [{}, ['today 12', 'before 3']],
  [{ notificationTypeList: ['announcement'] }, ['today 1']],
  [{ notificationClubList: ['b'] }, ['before 3']],
])('with the filter %j the sections are %j', (filter, sections) => {
  // With now at 10:00 on 6 May 2030 (month 4 counts from zero), alert 2 falls exactly on midnight
  // and belongs to today, while alert 3 is a minute too early. Alert 2 has no type, so the
  // announcement filter drops it.
  const notifications: ClubNotification[] = [
    { alert: '1', date: '2030-05-07T08:00:00', club: { id: 'a' }, type: 'announcement' },
    { alert: '2', date: '2030-05-06T00:00:00', club: { id: 'a' } },
    { alert: '3', date: '2030-05-05T23:59:00', club: { id: 'b' }, type: 'cancellation' },
  ];
  const shown = notificationSections(notifications, filter, new Date(2030, 4, 6, 10).getTime());
  expect(shown.map(({ key, data }) => `${key} ${data.map(({ alert }) => alert).join('')}`)).toEqual(
    sections,
  );
});
