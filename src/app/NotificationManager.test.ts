/*
 * Checks what becomes of a push message, with the platform's side replaced by fakes. Before each
 * test the fakes are put in place and the manager is initialised, which leaves its listeners in
 * `receive` and `receiveAway`. A test then plays the platform by calling these, and looks at
 * `shown`, `badge` and its own callbacks. `press` is filled only when a test calls
 * `onNotificationUriPress`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { LocalNotification, NotificationData } from '@/platform/localNotification';
import { pushNotifications } from '@/platform/pushNotifications';
import { initNotificationManager } from './NotificationManager';

type Listener = (data: NotificationData) => void;

const manager = initNotificationManager();
const shown: LocalNotification[] = [];
let badge = 0;
let receive: Listener = () => {};
let receiveAway: Listener = () => {};
let press: Listener = () => {};

beforeEach(() => {
  // Emptied in place, since the fake `show` pushes into this same array.
  shown.length = 0;
  badge = 0;
  // Also takes back the fakes that a single test has added. It has to come before the new spies,
  // and `init` after them, or the manager would register with the real platform.
  vi.restoreAllMocks();
  vi.spyOn(pushNotifications, 'onMessage').mockImplementation((listener) => {
    receive = listener;
  });
  vi.spyOn(pushNotifications, 'onMessageWhileAway').mockImplementation((listener) => {
    receiveAway = listener;
  });
  vi.spyOn(pushNotifications, 'onPress').mockImplementation((listener) => {
    press = listener;
    return { remove() {} };
  });
  vi.spyOn(pushNotifications, 'show').mockImplementation(async (notification) => {
    shown.push(notification);
  });
  vi.spyOn(pushNotifications, 'raiseBadge').mockImplementation(async () => {
    // Counts the call and then fails, so the tests also show that a failing badge does not keep a
    // message from being shown.
    badge += 1;
    throw new Error('This launcher has no badges');
  });
  manager.init();
});

test('a message is shown as it describes itself, on a channel that the member knows', async () => {
  const heard = vi.fn();
  const listener = manager.addNotificationListener(heard);
  const display = { title: 'Yoga', data: { deepLink: 'com.vireloft://planning' } };
  // A known channel and an icon of its own are kept, an unknown channel becomes 'default', and a
  // message without `android` gets all the defaults.
  const sent = [
    { ...display, android: { channelId: 'cancellation', smallIcon: 'yoga' } },
    { ...display, android: { channelId: 'advertising' } },
    display,
  ];
  for (const description of sent) receive({ display: JSON.stringify(description) });
  await vi.waitFor(() => expect(heard).toHaveBeenCalledTimes(3));
  expect(shown).toMatchObject([
    { ...display, android: { channelId: 'cancellation', smallIcon: 'yoga' } },
    { ...display, android: { channelId: 'default', smallIcon: 'push_icon' } },
    { ...display, android: { channelId: 'default', pressAction: { id: 'default' } } },
  ]);
  expect(heard).toHaveBeenLastCalledWith(shown[2]);

  // None of these can be read: the first has no `display`, the second is not JSON, and the third
  // parses to null, which has no fields. Each still raises the badge.
  for (const silent of [{}, { display: 'Yoga' }, { display: 'null' }]) receive(silent);
  receiveAway({ deepLink: 'com.vireloft://planning' });
  // Three shown messages, three silent ones and one received while away make 7. The listener hears
  // only the three shown and the one while away, which makes 4.
  await vi.waitFor(() => expect(badge).toBe(7));
  expect(shown).toHaveLength(3);
  expect(heard).toHaveBeenCalledTimes(4);
  listener.remove();
  receiveAway({});
  expect(heard).toHaveBeenCalledTimes(4);
});

test('a pressed notification hands over its link, if it has one', () => {
  const open = vi.fn();
  manager.onNotificationUriPress(open);
  press({});
  press({ deepLink: 'com.vireloft://planning' });
  expect(open.mock.calls).toEqual([[{ url: 'com.vireloft://planning' }]]);
});

test('a device has a token whatever the member allows, unless it cannot even ask', async () => {
  vi.spyOn(pushNotifications, 'getToken').mockResolvedValue('token-1');
  expect(await manager.getNotificationToken()).toBe('token-1');
  // The token is still on offer, but a request that throws ends in null before it is asked for. A
  // mere refusal would not.
  vi.spyOn(pushNotifications, 'requestPermission').mockRejectedValue(new Error('No screen'));
  expect(await manager.getNotificationToken()).toBeNull();
});
