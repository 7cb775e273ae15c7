import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';
import { keyValueStore } from './keyValueStore';
import {
  type LocalNotification,
  type NotificationData,
  toNotificationContent,
} from './localNotification';

type Subscription = { remove(): void };

const getData = ({ request }: Notifications.Notification): NotificationData =>
  request.content.data ?? {};

/** The trigger of what the system showed by itself is unknown. */
const isPush = ({ request: { trigger } }: Notifications.Notification): boolean =>
  trigger === null || ('type' in trigger && trigger.type === 'push');

const messageTask = 'push-message';
const badgeKey = 'appIconBadge';

let lastPressed: string | undefined;
let badgeChange: Promise<unknown> = Promise.resolve();

/** Messages of the push service, and the notifications in the system's list. */
export const pushNotifications = {
  async requestPermission(): Promise<void> {
    await Notifications.requestPermissionsAsync();
  },

  isPermitted: async (): Promise<boolean> => (await Notifications.getPermissionsAsync()).granted,

  /** This device's address at the push service. A build without that service has none. */
  async getToken(): Promise<string | null> {
    try {
      return (await Notifications.getDevicePushTokenAsync()).data as string;
    } catch (error) {
      // Only the phone's own half knows: the configuration of an update over the air may not say.
      if (String(error).includes('Unable to get Firebase Messaging instance')) return null;
      throw error;
    }
  },

  /** Gives the address up: what is still sent there reaches nobody. Fails without a network. */
  deleteToken: (): Promise<void> => Notifications.unregisterForNotificationsAsync(),

  /** Takes over the messages that arrive while the app is in front. The app shows them itself. */
  onMessage(listener: (data: NotificationData) => void): void {
    Notifications.setNotificationHandler({
      handleNotification: async (notification) => {
        const isOwn = !isPush(notification);
        return {
          shouldShowBanner: isOwn,
          shouldShowList: isOwn,
          shouldPlaySound: isOwn,
          shouldSetBadge: false,
        };
      },
    });
    Notifications.addNotificationReceivedListener((notification) => {
      if (isPush(notification)) listener(getData(notification));
    });
  },

  /**
   * Reports what arrives while the app is in the background or closed. A data message wakes the app
   * without its screens, until the listener's promise settles. A message that the system shows by
   * itself wakes nothing: the app finds it in the system's list when it returns.
   */
  onMessageWhileAway(listener: (data: NotificationData) => unknown): void {
    defineTask<Notifications.NotificationTaskPayload>(messageTask, async ({ data: payload }) => {
      const isMessage = payload && !('actionIdentifier' in payload);
      // In front the task runs too, beside `onMessage`.
      if (isMessage && AppState.currentState !== 'active') await listener(payload.data);
    });
    Notifications.registerTaskAsync(messageTask).catch(() => {});

    let leftAt = Date.now();
    AppState.addEventListener('change', async (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active') return;
      const shown = await Notifications.getPresentedNotificationsAsync().catch(() => []);
      const isNew = ({ request, date }: Notifications.Notification) =>
        request.trigger === null && date > leftAt;
      for (const notification of shown.filter(isNew)) listener(getData(notification));
    });
  },

  /** Hands over the data of each pressed notification, also of the one that opened the app. */
  onPress(listener: (data: NotificationData) => void): Subscription {
    const handOver = ({ notification }: Notifications.NotificationResponse) => {
      Notifications.clearLastNotificationResponse();
      // The press that opened the app may be told twice.
      const press = `${notification.request.identifier} ${notification.date}`;
      if (press === lastPressed) return;
      lastPressed = press;
      listener(getData(notification));
    };
    const presses = Notifications.addNotificationResponseReceivedListener(handOver);
    const opening = Notifications.getLastNotificationResponse();
    if (opening) handOver(opening);
    return presses;
  },

  async setChannel(id: string, name: string): Promise<void> {
    const importance = Notifications.AndroidImportance.HIGH;
    await Notifications.setNotificationChannelAsync(id, { name, importance });
  },

  async show(notification: LocalNotification): Promise<void> {
    await Notifications.scheduleNotificationAsync({
      identifier: notification.id ? String(notification.id) : undefined,
      content: toNotificationContent(notification),
      trigger: { channelId: notification.android.channelId },
    });
  },

  hasShown: async (): Promise<boolean> =>
    (await Notifications.getPresentedNotificationsAsync()).length > 0,

  removeShown: (): Promise<void> => Notifications.dismissAllNotificationsAsync(),

  /** Adds one to the number on the app's icon. Two messages at once count as two. */
  raiseBadge(): Promise<unknown> {
    badgeChange = badgeChange
      .catch(() => {})
      .then(async () => {
        // The library forgets its own count whenever Android ends the app.
        const count = Number(await keyValueStore.get(badgeKey)) + 1;
        await keyValueStore.set(badgeKey, String(count));
        await Notifications.setBadgeCountAsync(count);
      });
    return badgeChange;
  },

  /** Counts from 0 again. To set 0 would take away every notification that the system shows. */
  clearBadge(): Promise<unknown> {
    badgeChange = badgeChange.catch(() => {}).then(() => keyValueStore.remove(badgeKey));
    return badgeChange;
  },
};
