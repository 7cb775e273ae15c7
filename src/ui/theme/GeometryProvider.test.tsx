/*
 * Renders a probe with the status bar inside the app and checks which colour the bar gets and
 * which icon modes reach the system. The platform calls are mocked, so the tests read the last
 * mode passed to them.
 */
import { renderInApp } from '@test/renderInApp';
import { act } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { setNavigationBarMode, setStatusBarIcons } from '@/platform/systemBars';
import { useContextGeometry } from './GeometryProvider';
import { useContextTheme } from './PVLThemeProvider';
import { VLStatusBar } from './VLStatusBar';

vi.mock('@/platform/systemBars', () => ({
  setStatusBarIcons: vi.fn(),
  setNavigationBarMode: vi.fn(),
}));

/**
 * Refilled at each render of Probe, so the tests read the latest context values after an act.
 */
let geometry: ReturnType<typeof useContextGeometry>;
let theme: ReturnType<typeof useContextTheme>;
function Probe() {
  geometry = useContextGeometry();
  theme = useContextTheme();
  return <VLStatusBar />;
}

function force(color?: string) {
  let release = () => {};
  act(() => {
    release = geometry.setColorStatusBarForce(color);
  });
  return () => act(release);
}

test('the status bar shows the colour of the last screen that still asks for one', async () => {
  renderInApp(<Probe />);
  await vi.waitFor(() => expect(geometry.colorStatusBar).toBe('#ffffffcc'));

  const releaseA = force('#aa0000');
  const releaseB = force('#bb0000');
  // A lies below B, so its release leaves the shown colour alone.
  releaseA();
  expect(geometry.colorStatusBar).toBe('#bb0000');
  // A call without a colour still goes on top: it hides B and lets the theme's colour through.
  const releaseNothing = force();
  expect(geometry.colorStatusBar).toBe('#ffffffcc');
  releaseNothing();
  // The entry is already gone, so a second release must not take B away.
  releaseNothing();
  expect(geometry.colorStatusBar).toBe('#bb0000');
  releaseB();
  expect(geometry.colorStatusBar).toBe('#ffffffcc');
});

test('the icons of the bar stand out from its colour, also from a transparent one', async () => {
  renderInApp(<Probe />);
  await vi.waitFor(() => expect(setStatusBarIcons).toHaveBeenLastCalledWith('dark'));
  // The alpha of 00 is ignored: the dark 1a1a1a alone calls for light icons.
  const release = force('#1a1a1a00');
  expect(setStatusBarIcons).toHaveBeenLastCalledWith('light');
  release();
  expect(setStatusBarIcons).toHaveBeenLastCalledWith('dark');
  expect(setNavigationBarMode).toHaveBeenLastCalledWith('light');
  await act(() => theme.setSelectedTheme('dark'));
  expect(setNavigationBarMode).toHaveBeenLastCalledWith('dark');
  expect(geometry.colorStatusBar).toBe('#1a1a1acc');
  expect(setStatusBarIcons).toHaveBeenLastCalledWith('light');
});
