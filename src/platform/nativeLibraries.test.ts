/*
 * Checks how the navigation bar, the QR scanner and the web page use their native libraries, which
 * small models replace. Tests and models meet in the hoisted `phone` object: a test sets there
 * what is scanned or pressed, renders the component, and reads what came of it.
 */
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test, vi } from 'vitest';
import { openLink } from './links';
import { QRScanner } from './qrScanner.tsx';
import { setNavigationBarMode } from './systemBars.ts';
import { WebPage } from './WebPage.tsx';

// The libraries as their Android source has them, which their types do not always tell.
const phone = vi.hoisted(() => ({
  style: '',
  buttons: '',
  code: { data: 'harbour.test', raw: 'https://harbour.test/machine/7' },
  pressed: '',
  loaded: [] as string[],
}));

vi.mock('react-native', () => ({ StatusBar: {} }));
vi.mock('expo-navigation-bar', () => ({
  NavigationBar: {
    setStyle(style: string) {
      if (style === phone.style) return; // The library skips what it was told last.
      phone.style = style;
      const hasLightBackground = style === 'dark';
      phone.buttons = hasLightBackground ? 'dark buttons' : 'light buttons';
    },
  },
}));
vi.mock('expo-camera', () => ({
  // The scan is reported during rendering itself, so static markup is enough to trigger it and no
  // effect has to run.
  CameraView({ onBarcodeScanned }: { onBarcodeScanned: (code: object) => void }) {
    onBarcodeScanned(phone.code);
  },
}));

type WebViewProps = {
  originWhitelist?: string[];
  onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
};
vi.mock('react-native-webview', () => ({
  WebView({ originWhitelist, onShouldStartLoadWithRequest }: WebViewProps) {
    const isPage = /^(https?:|about:blank)/.test(phone.pressed);
    // Without this the library asks Android for the app, and hears of none.
    if (!isPage && !originWhitelist?.includes('*')) return;
    // As in the library, true lets the page load the address, and false leaves it to the callback
    // to deal with it.
    if (onShouldStartLoadWithRequest({ url: phone.pressed })) phone.loaded.push(phone.pressed);
  },
}));
vi.mock('./links', () => ({ openLink: vi.fn(async () => true) }));
vi.mock('./device', () => ({ getApplicationId: () => '' }));

test("the system's buttons stand out from the app", () => {
  setNavigationBarMode('light');
  expect(phone.buttons).toBe('dark buttons');
  setNavigationBarMode('dark');
  expect(phone.buttons).toBe('light buttons');
  // A new text size renews the window, and so its buttons.
  phone.buttons = 'dark buttons';
  // `phone.style` still holds the style of the call before. A plain repeat would be skipped and
  // leave the buttons dark, so this passes only if the mode is applied anew.
  setNavigationBarMode('dark');
  expect(phone.buttons).toBe('light buttons');
});

test('a QR code is read in full', () => {
  const read = vi.fn();
  renderToStaticMarkup(createElement(QRScanner, { onRead: read }));
  expect(read).toHaveBeenCalledWith('https://harbour.test/machine/7');
});

test('a page opens its own links, and other apps get theirs', () => {
  // The first two match the model's page pattern and must be loaded. The last two reach the
  // callback only if the component's `originWhitelist` contains `*`, and must then go to
  // `openLink`.
  const links = ['https://bank.test/pay', 'about:blank', 'bank://pay/7', 'tel:+441234'];
  for (const link of links) {
    phone.pressed = link;
    renderToStaticMarkup(createElement(WebPage, { url: 'https://bank.test' }));
  }
  expect(phone.loaded).toEqual(['https://bank.test/pay', 'about:blank']);
  expect(vi.mocked(openLink).mock.calls.flat()).toEqual(['bank://pay/7', 'tel:+441234']);
});
