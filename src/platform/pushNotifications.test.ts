import { expect, test, vi } from 'vitest';
import { pushNotifications } from './pushNotifications.ts';

const phone = vi.hoisted(() => ({
  AppState: { currentState: 'background', addEventListener: vi.fn() },
  defineTask: vi.fn(),
  schedule: vi.fn(),
  shown: [] as object[],
}));
vi.mock('expo-constants', () => ({ default: {} }));
vi.mock('expo-task-manager', () => ({ defineTask: phone.defineTask }));
vi.mock('react-native', () => ({ AppState: phone.AppState }));
vi.mock('expo-notifications', () => ({
  registerTaskAsync: async () => {},
  scheduleNotificationAsync: phone.schedule,
  getPresentedNotificationsAsync: async () => phone.shown,
}));

test('each message that comes while the app is away is reported once', async () => {
  const heard: unknown[] = [];
  pushNotifications.onMessageWhileAway(({ name }) => heard.push(name));
  const runTask = (data: object) => phone.defineTask.mock.calls[0]?.[1]({ data });
  const show = (name: string, trigger: object | null, date = Number.POSITIVE_INFINITY) =>
    phone.shown.push({ date, request: { trigger, content: { data: { name } } } });

  await runTask({ data: { name: 'data message' } });
  show('data message', { type: 'push' });
  await runTask({ actionIdentifier: 'open', data: { name: 'press' } });
  show('shown by the system', null);
  show('from before', null, 0);

  phone.AppState.currentState = 'active';
  await phone.AppState.addEventListener.mock.calls[0]?.[1]('active');
  await runTask({ data: { name: 'in front' } });
  expect(heard).toEqual(['data message', 'shown by the system']);
});

test('a notification keeps its display settings, except those of a wrong type', async () => {
  const android = { channelId: 'default', ongoing: true, autoCancel: 'no', vibrationPattern: [9] };
  await pushNotifications.show({ id: 'yoga', title: 'Yoga', android });
  expect(phone.schedule).toHaveBeenCalledWith({
    identifier: 'yoga',
    content: { title: 'Yoga', sticky: true, vibrate: [9] },
    trigger: { channelId: 'default' },
  });
});
