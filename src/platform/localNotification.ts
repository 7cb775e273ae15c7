export type NotificationData = Record<string, unknown>;

/** A notification as the app shows it. Its channel decides how much it may disturb. */
export type LocalNotification = {
  /** A notification replaces a shown one of the same id. */
  id?: string;
  title?: string;
  subtitle?: string;
  body?: string;
  data?: NotificationData;
  android: { channelId: string; color?: string; [setting: string]: unknown };
};

const ofType = <T>(value: unknown, type: 'string' | 'boolean' | 'number') =>
  typeof value === type ? (value as T) : undefined;

/**
 * The display settings that the notification library can apply, under its names. One of the wrong
 * type is left out, because it would keep the whole notification from showing.
 */
export function toNotificationContent({ title, subtitle, body, data, android }: LocalNotification) {
  const { color, autoCancel, ongoing, sound, badgeCount, vibrationPattern: pattern } = android;
  const isPattern = Array.isArray(pattern) && pattern.every(Number.isFinite);
  const settings = {
    subtitle: ofType<string>(subtitle, 'string'),
    color: ofType<string>(color, 'string'),
    autoDismiss: ofType<boolean>(autoCancel, 'boolean'),
    sticky: ofType<boolean>(ongoing, 'boolean'),
    sound: ofType<string>(sound, 'string'),
    badge: ofType<number>(badgeCount, 'number'),
    vibrate: isPattern ? (pattern as number[]) : undefined,
  };
  const given = Object.entries(settings).filter(([, value]) => value !== undefined);
  return { title, body, data, ...(Object.fromEntries(given) as Partial<typeof settings>) };
}
