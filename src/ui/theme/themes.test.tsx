/*
 * Runs both kits' providers together over the one shared setting, with a made-up device and the
 * browser's storage. `Probe` exposes each kit's theme through `first` and `second` and prints one
 * surface of each, so a test can call the setters and then look at the screen. The setting
 * outlives a test because it belongs to a module, hence the reset before each one.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '@/app/config/config';
import { keyValueStore } from '@/platform/keyValueStore';
import * as NVL from './NVLThemeProvider';
import * as PVL from './PVLThemeProvider';
import { setThemeMode } from './themeMode';

/**
 * Hoisted because `vi.mock` runs before the imports, and the setting asks for the device's scheme
 * as soon as its module loads.
 */
const device = vi.hoisted(() => ({
  scheme: 'light' as 'light' | 'dark',
  listeners: new Set<() => void>(),
}));
vi.mock('@/platform/colorScheme', () => ({
  getColorScheme: () => device.scheme,
  followColorScheme: (listener: () => void) => {
    device.listeners.add(listener);
    return () => device.listeners.delete(listener);
  },
}));

const key = `${config.localStorageRootKey}themeMode`;
const white = '#ffffff';
const nearBlack = '#1a1a1a';

let first: ReturnType<typeof PVL.useContextTheme>;
let second: ReturnType<typeof NVL.useNVLTheme>;
const mounted = vi.fn();

function Probe() {
  first = PVL.useContextTheme();
  second = NVL.useNVLTheme();
  // The empty dependency list runs the effect once for each mount, so the calls of `mounted` count
  // mounts and not renders.
  useEffect(() => mounted(), []);
  return <p>{`${first.palette.s1.raw} ${second.palette.surface.raw}`}</p>;
}

const showThemes = () =>
  act(async () => {
    render(
      <PVL.PVLThemeProvider>
        <NVL.NVLThemeProvider>
          <Probe />
        </NVL.NVLThemeProvider>
      </PVL.PVLThemeProvider>,
    );
  });

const setDevice = (scheme: 'light' | 'dark') =>
  act(async () => {
    device.scheme = scheme;
    // The scheme is set first, since the listeners receive no value and ask for it themselves.
    for (const listener of device.listeners) listener();
  });

beforeEach(async () => {
  device.scheme = 'light';
  // Writes "system" to the storage as well, so the storage is cleared only afterwards.
  await setThemeMode('system');
  localStorage.clear();
  mounted.mockClear();
});
afterEach(() => {
  // Unmounting removes the last subscriber, so the next test starts following and reading afresh.
  cleanup();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a new mode and a club’s colours repaint both kits at once and mount nothing anew', async () => {
  await showThemes();
  screen.getByText(`${white} ${white}`);
  await act(async () => void first.setSelectedTheme('dark'));
  screen.getByText(`${nearBlack} #1f1f1f`);
  // Code outside of components must get the very same object, not just equal colours.
  expect(PVL.getCurrentPalette()).toBe(first.palette);
  // The stored text is JSON, which is why the quotes belong to it.
  expect(localStorage.getItem(key)).toBe('"dark"');

  await act(async () => {
    first.setPaletteColors({ c1: { raw: '#ff8800' } });
    second.setThemeColor('#ff8800');
    second.setPaletteSecondaryColors(['#111111', '#222222', '#333333', '#444444']);
  });
  expect([first.palette.c1.raw, second.palette.c1.raw]).toEqual(['#ff8800', '#ff8800']);
  expect(second.palette.c2.raw).toBe('#111111');

  await act(async () => {
    first.setPaletteColors();
    second.setThemeColor();
  });
  expect([first.palette.c1.raw, second.themeColor.mainColor]).toEqual(['#529496', '#529496']);
  // Had a change of mode or colours replaced a provider's subtree, the probe would have mounted
  // again and lost its state.
  expect(mounted).toHaveBeenCalledOnce();
});

test('the choice of the last run comes back', async () => {
  localStorage.setItem(key, '"dark"');
  await showThemes();
  await screen.findByText(/^#1a1a1a/);
  expect(first.selectedTheme).toBe('dark');
});

test('a stored choice that the app does not know leaves the device’s mode', async () => {
  localStorage.setItem(key, '"sepia"');
  device.scheme = 'dark';
  await showThemes();
  // The unknown text is kept as the choice, and only `resolveMode` passes over it in favour of the
  // device. Waiting for it proves that the read has arrived before the mode is checked.
  await waitFor(() => expect(first.selectedTheme).toBe('sepia'));
  expect(first.modeTheme).toBe('dark');
});

test('a failed read leaves the device’s mode and the stored choice alone', async () => {
  vi.spyOn(keyValueStore, 'get').mockRejectedValue(new Error('disk'));
  localStorage.setItem(key, '"dark"');
  await showThemes();
  expect(first.modeTheme).toBe('light');
  // A fallback to the device's mode must not be written over what the member once stored.
  expect(localStorage.getItem(key)).toBe('"dark"');
});

test('the first kit follows the device at once, the second when it has come to rest', async () => {
  await showThemes();
  // Switched on after mounting, so that from here on only the test moves the clock.
  vi.useFakeTimers();
  for (const scheme of ['dark', 'light', 'dark'] as const) {
    await setDevice(scheme);
    // Each change comes 150 ms after the one before, too soon for the second kit to settle. After
    // the last one it is still white at 150 ms and dark at 200 ms.
    await act(() => vi.advanceTimersByTimeAsync(150));
  }
  screen.getByText(`${nearBlack} ${white}`);
  await act(() => vi.advanceTimersByTimeAsync(50));
  screen.getByText(`${nearBlack} #1f1f1f`);
});

test('a chosen mode is deaf to the device until the choice is given up', async () => {
  await showThemes();
  await act(async () => void second.setThemeMode('light'));
  // The device's scheme is recorded even while a fixed choice hides it, so the return to "system"
  // shows dark without another signal from the device.
  await setDevice('dark');
  expect(first.modeTheme).toBe('light');
  await act(async () => void second.setThemeMode('system'));
  expect(first.modeTheme).toBe('dark');
});
