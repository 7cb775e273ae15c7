/*
 * Renders each modal dialog in a browser page once per look and saves a screenshot, which is
 * compared with nothing. A look is a string such as `light412`, whose substrings choose viewport,
 * theme, language, font scale, keyboard and text length. For each pair the test fills the shared
 * `phone` state, mounts an `Opener` that hands the modal context to the module variable `modals`,
 * and runs the matching entry of `calls`. That order matters: the entries read `modals` when
 * called, and the keyboard mocks read `phone` when subscribed to.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { StyleSheet, View } from 'react-native';
import { afterEach, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PVLLabel } from '@/ui/pvl/PVLLabel';
import { PVLScreen } from '@/ui/pvl/PVLScreen';
import { renderInApp } from '../../../../test/renderInApp';
import { type ModalContext, ModalProvider, useContextModal } from './ModalProvider';

/**
 * Vitest lifts `vi.mock` above the imports, so the state that the mocked functions read is hoisted
 * along with it.
 */
const phone = vi.hoisted(() => ({ fontScale: 1, keyboard: 0 }));
vi.mock('@/platform/keyboard', () => ({
  followKeyboard: (listener: (s: boolean) => void) => {
    // Only an open keyboard is reported, at once and never again, so `phone.keyboard` must be set
    // before the render.
    if (phone.keyboard) listener(true);
    return () => {};
  },
  dismissKeyboard: () => {},
}));
vi.mock('@/platform/keyboardHeight', () => ({
  followKeyboardHeight: (listener: (s: number) => void) => {
    // Unlike the mock above, this one also reports a height of 0.
    listener(phone.keyboard);
    return () => {};
  },
}));
/**
 * Set on each render of `Opener`, so it holds nothing usable before the first one.
 */
let modals: ModalContext;
function Opener() {
  modals = useContextModal();
  return (
    <PVLScreen>
      <View style={{ padding: 16, gap: 12 }}>
        <PVLLabel tag="h3">Planning</PVLLabel>
        {Array.from({ length: 14 }, (_, i) => (
          <PVLLabel key={i}>Yoga with Ana, {8 + i}:00, studio 2, ten places left</PVLLabel>
        ))}
      </View>
    </PVLScreen>
  );
}
const lorem =
  'Your place goes to the next member on the waiting list. You can book again as long as the class is not full, and no later than one hour before it starts.';
/**
 * Values count from 0 and labels from 1: `v1` is "Option 2". Odd indexes get a second line, so a
 * list mixes both kinds of row.
 */
const options = (n: number, extra = '') =>
  Array.from({ length: n }, (_, i) => ({
    value: `v${i}`,
    label: `Option ${i + 1}${extra}`,
    subLabel: i % 2 ? `12 × 40 kg` : undefined,
  }));
const long = ' with a rather long name that needs more than one line on a small phone';
/**
 * The key ends up in the test's title and in the name of the screenshot. The flag asks for long
 * texts; entries that ignore it look the same either way.
 */
const calls: Record<string, (l: boolean) => Promise<unknown>> = {
  actions: (l) =>
    modals.displayActions({
      actions: [
        { iconL: 'pencil', title: 'Edit the series' + (l ? long : ''), surTitle: 'Squat' },
        { iconL: 'timer-outline', title: 'Rest time' },
        { iconL: 'swap-vertical', title: 'Reorder' },
        { iconL: 'delete', title: 'Delete', themeShade: 'ot', themeShadeAlt: 'md' },
      ],
    }),
  alert: (l) =>
    modals.displayAlert({
      title: 'Class is full',
      text: l ? Array(8).fill(lorem).join('\n\n') : 'All places of this class are taken.',
    }),
  buttons: (l) =>
    modals.displayButtons({
      iconName: 'calendar',
      title: 'Add to your calendar?' + (l ? long : ''),
      text: lorem,
      buttons: [
        { id: 0, title: 'Only this class' },
        { id: 1, title: 'Every week' + (l ? long : ''), tag: 's' },
      ],
    }),
  choice: (l) =>
    modals.displayChoice({
      title: 'Language' + (l ? long : ''),
      options: options(l ? 12 : 4, l ? long : ''),
      value: 'v1',
    }),
  confirm: (l) =>
    modals.displayConfirm({
      iconName: 'alert-circle-outline',
      title: 'Cancel this booking?' + (l ? long : ''),
      text: l ? Array(4).fill(lorem).join(' ') : lorem,
      confirmThemeShade: 'md',
      confirmLabel: l ? 'Cancel my booking for this class' : undefined,
    }),
  strict: (l) =>
    modals.displayConfirmStrict({
      icon: 'delete',
      title: 'Delete your account?' + (l ? long : ''),
      text: l ? Array(4).fill(lorem).join(' ') : lorem,
      target: 'DELETE',
    }),
  text: (l) =>
    modals.displayEditText({
      title: 'Name of the workout' + (l ? long : ''),
      textValue: l ? lorem : '',
      autoFocus: true,
    }),
  textMulti: (l) =>
    modals.displayEditText({
      title: 'Comment',
      textValue: l ? Array(6).fill(lorem).join('\n') : '',
      multiline: true,
    }),
  duration: () => modals.displayEditDuration({ title: 'Rest time', value: 90 }),
  filter: (l) =>
    modals.displayFilter({
      title: 'Coaches',
      limit: 3,
      selected: ['v1'],
      contents: options(l ? 30 : 4, l ? long : '').map(({ value, label }) => ({
        id: value,
        name: label,
      })),
    }),
  info: (l) =>
    modals.displayInfo({
      surTitle: 'Diet',
      title: 'Mediterranean' + (l ? long : ''),
      contents: Array.from({ length: l ? 9 : 3 }, (_, i) => ({
        title: `Section ${i + 1}` + (l ? long : ''),
        content: lorem,
      })),
    }),
  select: (l) =>
    modals.displaySelect({
      title: 'Weight' + (l ? long : ''),
      options: options(20, l ? long : ''),
      value: 'v4',
    }),
  date: () =>
    modals.displaySelectDate({
      title: 'Birth date',
      value: '1990-05-12T12:00:00.000Z',
      enableNull: true,
    }),
  datetime: () =>
    modals.displaySelectDate({
      title: 'Start',
      value: '2026-09-12T12:00:00.000Z',
      mode: 'datetime',
    }),
  items: (l) =>
    modals.displaySelectItems({
      title: 'Series to delete',
      items: options(l ? 20 : 4, l ? long : ''),
      confirmLabel: 'Delete',
      confirmThemeShade: 'md',
    }),
  sort: (l) =>
    modals.displaySortItems({
      title: 'Order of the exercises',
      items: options(l ? 20 : 4, l ? long : ''),
    }),
};
/**
 * Separated by commas: `light412,dark360-long` runs each dialog twice.
 */
const looks = (import.meta.env.VITE_LOOKS ?? 'light412').split(',') as string[];
/**
 * An unset variable leaves an empty list, which the filter below takes as every dialog.
 */
const only = (import.meta.env.VITE_ONLY ?? '').split(',').filter(Boolean) as string[];
afterEach(() => {
  phone.fontScale = 1;
  phone.keyboard = 0;
});
for (const look of looks) {
  test.each(Object.keys(calls).filter((n) => !only.length || only.includes(n)))(
    `${look} %s`,
    async (name) => {
      // A look without `360` gets the wide viewport, whatever else it says.
      const width = look.includes('360') ? 360 : 412;
      await page.viewport(width, width === 360 ? 640 : 860);
      (globalThis as any).fontScale = look.includes('large') ? 2 : 1;
      phone.keyboard = look.includes('keyboard') ? 290 : 0;
      renderInApp(
        <ModalProvider>
          <Opener />
        </ModalProvider>,
        { language: (look.match(/fr-FR|es-ES|pt-PT/)?.[0] ?? 'en-GB') as 'en-GB', theme: look.includes('dark') ? 'dark' : 'light' },
      );
      await screen.findByText('Planning');
      if (phone.keyboard) {
        // A block as high as the 290 reported by the mock, so the screenshot shows what a keyboard
        // would cover.
        const k = document.createElement('div');
        k.id = 'kb';
        k.style.cssText =
          'position:fixed;bottom:0;left:0;right:0;height:290px;background:#789;z-index:99';
        document.body.append(k);
      }
      // Not awaited, because the test never answers the dialog. The empty `catch` keeps a late
      // rejection from counting as an unhandled error, and `void` keeps `act` synchronous.
      act(() => void calls[name]?.(look.includes('long')).catch(() => {}));
      // A fixed pause in real time: a dialog still moving after 1300 ms would be caught in motion.
      await new Promise((r) => setTimeout(r, 1300));
      await page.screenshot({ path: `/work/main/node_modules/.tmp-dialogs/${look}-${name}.png` });
      // It was appended to the body outside React's tree, so unmounting would leave it there for
      // the next screenshot.
      document.getElementById('kb')?.remove();
    },
  );
}
