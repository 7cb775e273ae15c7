import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** One secret text per service name, encrypted by the system. Every failure reaches the caller. */
export const secureStore = {
  get: (service: string): Promise<string | null> => getItemAsync(service),
  set: (service: string, secret: string): Promise<void> => setItemAsync(service, secret),
  reset: (service: string): Promise<void> => deleteItemAsync(service),
  /** Nobody else changes an entry of this app. */
  followOthers:
    (_service: string, _listener: () => void): (() => void) =>
    () => {},
};
