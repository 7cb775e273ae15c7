import { openBrowserAsync } from 'expo-web-browser';
import { followAppState } from './appState';

/** Shows a page within the app, its bars in the given colour. Settles once it is closed. */
export async function openInAppBrowser(url: string, barColor: string): Promise<void> {
  // The browser covers the app, so the app's return tells that it is gone.
  let tellReturn = () => {};
  const appReturned = new Promise<void>((resolve) => {
    tellReturn = resolve;
  });
  const stopFollowing = followAppState((isActive) => {
    if (isActive) tellReturn();
  });
  try {
    await openBrowserAsync(url, {
      toolbarColor: barColor,
      secondaryToolbarColor: barColor,
      showTitle: true,
      enableBarCollapsing: true,
    });
    await appReturned;
  } finally {
    stopFollowing();
  }
}
