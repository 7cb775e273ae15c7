/*
 * Gives a browser the same calls as a phone's push module, with answers that mean "nothing here":
 * no permission, no token, nothing shown. Listeners are dropped without being called, so code
 * shared with the phone needs no check of its own.
 */
import type { LocalNotification, NotificationData } from './localNotification';

type Subscription = { remove(): void };

/** No push service reaches a page: there is no token, and nothing ever arrives. */
export const pushNotifications = {
  async requestPermission(): Promise<void> {},
  isPermitted: async (): Promise<boolean> => false,
  getToken: async (): Promise<string | null> => null,
  async deleteToken(): Promise<void> {},
  onMessage(_listener: (data: NotificationData) => void): void {},
  onMessageWhileAway(_listener: (data: NotificationData) => unknown): void {},
  // The caller still gets an object with `remove`, so its cleanup works although nothing was
  // registered.
  onPress: (_listener: (data: NotificationData) => void): Subscription => ({ remove() {} }),
  async setChannel(_id: string, _name: string): Promise<void> {},
  async show(_notification: LocalNotification): Promise<void> {},
  hasShown: async (): Promise<boolean> => false,
  async removeShown(): Promise<void> {},
  raiseBadge: async (): Promise<unknown> => undefined,
  clearBadge: async (): Promise<unknown> => undefined,
};
