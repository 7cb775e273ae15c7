import deepmerge from 'deepmerge';
import type { LocalNotification, NotificationData } from '@/platform/localNotification';
import { pushNotifications } from '@/platform/pushNotifications';
import { createListenerList, type Subscription } from './events';

const channelIds = [
  'default',
  'blogArticle',
  'announcement',
  'cancellation',
  'newWorkout',
  'newCustomFormAnswer',
  'fcm_fallback_notification_channel',
] as const;
type ChannelId = (typeof channelIds)[number];

const displayDefaults = { android: { smallIcon: 'push_icon', pressAction: { id: 'default' } } };

const toChannelId = (value: unknown): ChannelId =>
  channelIds.find((id) => id === value) ?? 'default';

/** The notification that a message describes in its field `display`. Fails when it has none. */
function readDisplay(message: NotificationData): LocalNotification {
  const description = JSON.parse(message.display as string) as Partial<LocalNotification>;
  const channelId = toChannelId(description.android?.channelId);
  const ownChannel = { android: { channelId } };
  return deepmerge.all([displayDefaults, description, ownChannel]) as LocalNotification;
}

const listeners = createListenerList<LocalNotification | NotificationData>();

const raiseBadge = () => pushNotifications.raiseBadge().catch(() => {});

async function showMessage(message: NotificationData): Promise<void> {
  raiseBadge();
  try {
    const notification = readDisplay(message);
    await pushNotifications.show(notification);
    listeners.call(notification);
  } catch {
    // A message that describes no notification is none for the member.
  }
}

const notificationManager = {
  /** Starts to receive messages. The app does so once, before anything is rendered. */
  init(): void {
    pushNotifications.onMessage(showMessage);
    pushNotifications.onMessageWhileAway((message) => {
      const raised = raiseBadge();
      listeners.call(message);
      return raised; // A closed app is kept running until then.
    });
  },

  /** Gives the kinds of notifications their names in the system's settings. */
  async initChannel(names: Record<ChannelId, string>): Promise<void> {
    await Promise.all(channelIds.map((id) => pushNotifications.setChannel(id, names[id])));
  },

  /** `listener` is called with every message that arrives. */
  addNotificationListener: (
    listener: (message: LocalNotification | NotificationData) => void,
  ): Subscription => listeners.add(listener),

  /** Calls `callback` with the link of each notification that the member presses. */
  onNotificationUriPress: (callback: (event: { url: string }) => void): Subscription =>
    pushNotifications.onPress(({ deepLink }) => {
      if (typeof deepLink === 'string' && deepLink) callback({ url: deepLink });
    }),

  /** Asks for the permission to notify, then resolves with the device's token either way. */
  async getNotificationToken(): Promise<string | null> {
    try {
      await pushNotifications.requestPermission();
    } catch {
      return null;
    }
    return pushNotifications.getToken();
  },
  deleteNotificationToken: (): Promise<void> => pushNotifications.deleteToken(),

  isNotificationAuthorized: (): Promise<boolean> => pushNotifications.isPermitted(),

  hasNewNotification: (): Promise<boolean> => pushNotifications.hasShown(),
  cancelAllNotifications: (): Promise<void> => pushNotifications.removeShown(),
  clearAppIconBadge: (): Promise<unknown> => pushNotifications.clearBadge(),
};

type NotificationManager = typeof notificationManager;
export const initNotificationManager = (): NotificationManager => notificationManager;
