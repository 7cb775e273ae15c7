/*
 * Drives `pushNotifications` against a modelled phone. The mocks keep the notification list, the
 * library's count and the icon's number in `phone`, while the tests themselves call the task and
 * the app state listener that the code has registered. Only the list is emptied between tests.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { pushNotifications } from './pushNotifications.ts';

const phone = vi.hoisted(() => ({
  AppState: { currentState: 'background', addEventListener: vi.fn() },
  defineTask: vi.fn(),
  schedule: vi.fn(),
  shown: [] as object[],
  getToken: vi.fn(),
  /** The library's own count lives as long as the app. */
  count: 0,
  icon: 0,
}));
// What a build without a push service knows of itself after an update over the air.
vi.mock('expo-constants', () => ({ default: { expoConfig: {} } }));
vi.mock('expo-task-manager', () => ({ defineTask: phone.defineTask }));
vi.mock('react-native', () => ({ AppState: phone.AppState }));
vi.mock('expo-notifications', () => ({
  registerTaskAsync: async () => {},
  scheduleNotificationAsync: phone.schedule,
  getPresentedNotificationsAsync: async () => phone.shown,
  getDevicePushTokenAsync: phone.getToken,
  getBadgeCountAsync: async () => phone.count,
  // Setting 0 empties the list but leaves `icon` as it was, so a `clearBadge` that went this way
  // would lose the notification in the last test.
  async setBadgeCountAsync(count: number) {
    phone.count = count;
    if (count === 0) phone.shown = [];
    else phone.icon = count;
  },
}));
beforeEach(() => {
  phone.shown = [];
});

test('each message that comes while the app is away is reported once', async () => {
  const heard: unknown[] = [];
  pushNotifications.onMessageWhileAway(({ name }) => heard.push(name));
  // Argument 1 of the first registration is the task's function, called here in place of the
  // system.
  const runTask = (data: object) => phone.defineTask.mock.calls[0]?.[1]({ data });
  // An infinite date is later than any moment of leaving, so such a notification counts as new;
  // date 0 never does.
  const show = (name: string, trigger: object | null, date = Number.POSITIVE_INFINITY) =>
    phone.shown.push({ date, request: { trigger, content: { data: { name } } } });

  // The task reports this message. Its list entry has a push trigger, not null, and so isn't
  // reported again on return.
  await runTask({ data: { name: 'data message' } });
  show('data message', { type: 'push' });
  // A payload with `actionIdentifier` is a press, not a message.
  await runTask({ actionIdentifier: 'open', data: { name: 'press' } });
  show('shown by the system', null);
  show('from before', null, 0);

  phone.AppState.currentState = 'active';
  // The listener's promise is awaited, because it reads the list before it reports.
  await phone.AppState.addEventListener.mock.calls[0]?.[1]('active');
  await runTask({ data: { name: 'in front' } });
  expect(heard).toEqual(['data message', 'shown by the system']);
});

test('a notification keeps its display settings, except those of a wrong type', async () => {
  const android = { channelId: 'default', ongoing: true, autoCancel: 'no', vibrationPattern: [9] };
  // 'no' is no boolean, so `autoDismiss` is left out. The undefined `body` and `data` don't count
  // in this comparison.
  await pushNotifications.show({ id: 'yoga', title: 'Yoga', android });
  expect(phone.schedule).toHaveBeenCalledWith({
    identifier: 'yoga',
    content: { title: 'Yoga', sticky: true, vibrate: [9] },
    trigger: { channelId: 'default' },
  });
});

test('only a build without a push service has no address there; other failures are told', async () => {
  phone.getToken.mockResolvedValueOnce({ type: 'android', data: 'address' });
  expect(await pushNotifications.getToken()).toBe('address');

  const missing = 'Unable to get Firebase Messaging instance. Did you configure it?';
  phone.getToken.mockRejectedValueOnce(new Error(missing));
  expect(await pushNotifications.getToken()).toBe(null);

  phone.getToken.mockRejectedValueOnce(new Error('Fetching the token failed: TIMEOUT'));
  await expect(pushNotifications.getToken()).rejects.toThrow('TIMEOUT');
});

test('the number on the icon outlives the app, and counting anew leaves the notifications', async () => {
  // Neither call waits for the other here. Without the queue in `raiseBadge` both could read the
  // same stored count and write 1.
  await Promise.all([pushNotifications.raiseBadge(), pushNotifications.raiseBadge()]);
  // Plays the end of the app: the library's count is lost, but the stored 2 remains and the next
  // raise makes 3.
  phone.count = 0;
  await pushNotifications.raiseBadge();
  expect(phone.icon).toBe(3);

  phone.shown.push({ name: 'just arrived' });
  await pushNotifications.clearBadge();
  expect(phone.shown).toHaveLength(1);
  // The stored count is gone, so this gives 1 and not 4.
  await pushNotifications.raiseBadge();
  expect(phone.icon).toBe(1);
});
