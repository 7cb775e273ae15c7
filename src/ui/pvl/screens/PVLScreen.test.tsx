/*
 * Checks how a screen shares the window with what surrounds it: system bars, header, tabs,
 * keyboard and a film's orientation, and how it takes a new theme. Positions are measured in a
 * real browser layout under fixed insets. Keyboard and orientation are mocked at the platform
 * modules, so the code between those and the screen runs for real.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { renderInApp } from '@test/renderInApp';
import { act, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { lockOrientation } from '@/platform/orientation';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { OrientationLock } from '@/ui/shared/layout/OrientationLock';
import { TabBarHeightContext } from '@/ui/shared/layout/screenBottom';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { PVLScreen } from './PVLScreen';

/**
 * `vi.mock` is moved above the imports, so what its factory uses has to be created by
 * `vi.hoisted`. Until something follows the keyboard, `tell` does nothing.
 */
const keyboard = vi.hoisted(() => ({ tell: (_isShown: boolean) => {} }));
vi.mock('@/platform/keyboard', () => ({
  dismissKeyboard: () => {},
  followKeyboard: (listener: typeof keyboard.tell) => {
    // Only the latest listener is kept, so `tell` reaches a single follower.
    keyboard.tell = listener;
    return () => {};
  },
}));
vi.mock('@/platform/orientation', () => ({ lockOrientation: vi.fn() }));

/**
 * Top and bottom differ, so that a mix-up of the two would show in the numbers.
 */
const insets = { top: 30, right: 0, bottom: 24, left: 0 };

/**
 * The header height is only told through the context and no header is drawn, so content below a
 * "header" still starts at 0.
 */
const renderOnPhone = (element: ReactNode, headerHeight?: number) =>
  renderInApp(
    <HeaderHeightContext value={headerHeight}>
      <SafeAreaInsetsContext value={insets}>{element}</SafeAreaInsetsContext>
    </HeaderHeightContext>,
  );

// Columns: name, header height, `disableSafeViewArea`, and the expected top of the content. Only
// the first case has to add the inset of 30 itself.
test.each([
  ['keeps clear of the status bar', undefined, false, 30],
  ['leaves that to a header above it', 64, false, 0],
  ['may reach under the status bar', undefined, true, 0],
] as const)('a screen %s', async (_case, headerHeight, disableSafeViewArea, top) => {
  renderOnPhone(
    <PVLScreen disableSafeViewArea={disableSafeViewArea}>
      <PVLLabel>Content</PVLLabel>
    </PVLScreen>,
    headerHeight,
  );
  expect((await screen.findByText('Content')).getBoundingClientRect().top).toBe(top);
});

test('a screen keeps clear of the bar below it, unless tabs or the keyboard cover that', async () => {
  // The tab bar is told through its context too; 0 stands for a screen without tabs.
  const Screen = ({ tabBarHeight = 0 }) => (
    <SafeAreaInsetsContext value={insets}>
      <TabBarHeightContext value={tabBarHeight}>
        <PVLScreen>
          <PVLLabel>Content</PVLLabel>
        </PVLScreen>
      </TabBarHeightContext>
    </SafeAreaInsetsContext>
  );
  const { rerender } = renderInApp(<Screen />);
  const content = (await screen.findByText('Content')).parentElement;
  // The room left between the content's box and the lower edge of the window.
  const space = () => innerHeight - (content?.getBoundingClientRect().bottom ?? 0);
  // 24 is the bottom inset. It goes while the keyboard is shown and comes back afterwards; with
  // tabs of 52 it is 0 again, since the bar already covers that edge.
  expect(space()).toBe(24);
  act(() => keyboard.tell(true));
  expect(space()).toBe(0);
  act(() => keyboard.tell(false));
  expect(space()).toBe(24);
  rerender(<Screen tabBarHeight={52} />);
  expect(space()).toBe(0);
});

test('screens stay in portrait while nothing that plays a film is over them', async () => {
  // The film's lock stands before the screen in the tree. As effects of siblings run in order, the
  // screen would have the last word if each simply set its own orientation on mounting.
  const Screens = ({ hasFilm }: { hasFilm: boolean }) => (
    <>
      {hasFilm && <OrientationLock orientation="landscape" />}
      <PVLScreen>
        <PVLLabel>Content</PVLLabel>
      </PVLScreen>
    </>
  );
  const { rerender } = renderInApp(<Screens hasFilm />);
  await screen.findByText('Content');
  expect(lockOrientation).toHaveBeenLastCalledWith('landscape');
  // The screen stays mounted here, so portrait has to return because the film's lock went, not
  // because a screen came.
  rerender(<Screens hasFilm={false} />);
  expect(lockOrientation).toHaveBeenLastCalledWith('portrait');
});

test('another mode and another club repaint the shown screen at once, with all that it holds', async () => {
  let theme: ReturnType<typeof useContextTheme> | undefined;
  function Screen() {
    // Taken anew at each render, so that the test can call the setters from outside the tree.
    theme = useContextTheme();
    return (
      <PVLScreen themeShade="s2">
        <PVLInputText label="Comment" />
        <PVLButton tag="p" title="Save" />
      </PVLScreen>
    );
  }
  renderInApp(<Screen />, { navigation: true });
  const field = await screen.findByRole<HTMLInputElement>('textbox');
  await userEvent.type(field, 'half done');
  const colors = () =>
    [field, screen.getByRole('button', { name: 'Save' }), screen.getByText('Comment')].map(
      (element) => {
        const { color, backgroundColor } = getComputedStyle(element);
        // The button is judged by its fill and the other two by their text. The order is field,
        // button, label.
        return element.role === 'button' ? backgroundColor : color;
      },
    );
  const [nearBlack, white, teal] = ['rgb(26, 26, 26)', 'rgb(255, 255, 255)', 'rgb(82, 148, 150)'];
  expect(colors()).toEqual([nearBlack, teal, nearBlack]);

  // `void` drops what the setter returns, because `act` treats a returned promise as work to be
  // awaited.
  act(() => void theme?.setSelectedTheme('dark'));
  expect(colors()).toEqual([white, teal, white]);
  // Changes `c1` alone, so only the button may differ: #7126ff is rgb(113, 38, 255).
  act(() => theme?.setPaletteColors({ c1: { raw: '#7126ff' } }));
  expect(colors()).toEqual([white, 'rgb(113, 38, 255)', white]);

  // The same element still holds its text and the focus, which a remount on a theme change would
  // have lost.
  expect(field.isConnected).toBe(true);
  expect(field.value).toBe('half done');
  expect(document.activeElement).toBe(field);
});

test('the safe area is added to the space that a style has already', async () => {
  const styles: object[] = [];
  function Probe() {
    // Adds three results at each render, so the check below takes only the first three.
    styles.push(
      useSafeAreaStyle({ padding: 8 }),
      useSafeAreaStyle([{ padding: 8 }, { paddingTop: 2 }], { keyStyle: 'paddingVertical' }),
      useSafeAreaStyle(undefined, { keyStyle: 'bottom' }),
    );
    return <PVLLabel>Content</PVLLabel>;
  }
  renderOnPhone(<Probe />);
  await screen.findByText('Content');
  // First 8 + 24 = 32 at the bottom. In the second, `paddingTop: 2` wins over `padding: 8` and
  // gives 2 + 30 = 32 at the top. The third has no space of its own and gets the bare 24.
  expect(styles.slice(0, 3)).toEqual([
    { padding: 8, paddingBottom: 32 },
    { padding: 8, paddingTop: 32, paddingBottom: 32 },
    { bottom: 24 },
  ]);
});
