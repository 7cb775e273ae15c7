export type NotificationData = Record<string, unknown>;

/** A notification as the app shows it. Its channel decides how much it may disturb. */
export type LocalNotification = {
  title?: string;
  body?: string;
  data?: NotificationData;
  android: { channelId: string; color?: string; [setting: string]: unknown };
};
