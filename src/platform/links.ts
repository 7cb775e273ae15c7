import { addEventListener, clearInitialURL, getLinkingURL, openURL } from 'expo-linking';

/** The link that opened the app. It is handed out once, also when the app restarts itself. */
export async function takeLaunchLink(): Promise<string | null> {
  const link = getLinkingURL();
  clearInitialURL();
  return link;
}

/** Calls `listener` with each link that reaches the running app. */
export const followLinks = (listener: (url: string) => void): { remove(): void } =>
  addEventListener('url', ({ url }) => {
    clearInitialURL();
    listener(url);
  });

/** Hands a link to the app that can open it. Resolves with false when the device has none. */
export async function openLink(url: string): Promise<boolean> {
  // Android hides from an app which others are installed, so trying is the only honest test.
  try {
    return await openURL(url);
  } catch (error) {
    if (error instanceof Error && error.message.includes('No Activity found')) return false;
    throw error;
  }
}
