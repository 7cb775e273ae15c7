/*
 * Runs the notification state through one story, with the platform's push module stubbed. A
 * notification is already displayed at the start, its removal fails once and then succeeds, and a
 * message arrives afterwards.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { initNotificationManager } from '@/app/NotificationManager';
import { pushNotifications } from '@/platform/pushNotifications';
import { NotificationStateProvider, useContextNotification } from './NotificationStateProvider';

test('news stays marked until the system has removed its notifications, and comes again', async () => {
  vi.spyOn(pushNotifications, 'hasShown').mockResolvedValue(true);
  // Only the first removal is refused, so the retry below goes through.
  vi.spyOn(pushNotifications, 'removeShown').mockRejectedValueOnce(new Error('Busy'));
  const onMessage = vi.spyOn(pushNotifications, 'onMessageWhileAway');
  initNotificationManager().init();
  const { result } = renderHook(useContextNotification, { wrapper: NotificationStateProvider });
  await waitFor(() => expect(result.current.hasNewNotification).toBe(true));

  await expect(result.current.markAllNotificationAsRead()).rejects.toThrow('Busy');
  expect(result.current.hasNewNotification).toBe(true);
  await act(() => result.current.markAllNotificationAsRead());
  // The date is still null because a notification found at the start sets only the flag.
  expect(result.current).toMatchObject({ hasNewNotification: false, lastNotificationDate: null });

  // Calls the registered listener by hand, as an arriving message would.
  act(() => void onMessage.mock.calls[0][0]({}));
  expect(result.current).toMatchObject({
    hasNewNotification: true,
    lastNotificationDate: expect.any(Number),
  });
});
