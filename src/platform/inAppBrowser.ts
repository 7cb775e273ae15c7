import { openBrowserAsync } from 'expo-web-browser';
import { AppState } from 'react-native';

/** Shows a page within the app, its bars in the given colour. Settles once it is closed. */
export async function openInAppBrowser(url: string, barColor: string): Promise<void> {
  // The browser covers the app, so the app's return tells that it is gone.
  let tellReturn = () => {};
  const appReturned = new Promise<void>((resolve) => {
    tellReturn = resolve;
  });
  const states = AppState.addEventListener('change', (state) => {
    if (state === 'active') tellReturn();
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
    states.remove();
  }
}
