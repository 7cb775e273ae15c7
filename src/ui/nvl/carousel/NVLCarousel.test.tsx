/*
 * Runs the carousel in a real browser and turns it by touch, mouse, wheel, keys and timer. Touch,
 * mouse drags and the wheel go through the browser's debugging protocol, so that its own scrolling
 * takes part. Most checks end in `restsOn`, which waits until both the page and its dot have
 * arrived.
 */
import { renderInApp } from '@test/renderInApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { cdp, userEvent } from 'vitest/browser';
import { wait } from '@/app/loading/pending';
import { NVLButtonImage } from '@/ui/nvl/tiles/NVLButtonImage';
import { NVLCarousel } from './NVLCarousel';

const picture = { uri: 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>' };

/**
 * At the default width three pages make a strip of five: the copy of Three at 0, One at 360, Two
 * at 720, Three at 1080 and the copy of One at 1440. The offsets in the tests below rely on this.
 */
const carousel = (titles: string[], onPress = () => {}, autoplay = false, width = 360) => (
  <View style={{ width, height: 240 }}>
    <NVLCarousel aria-label="News" autoplay={autoplay}>
      {titles.map((title) => (
        <NVLButtonImage key={title} imageSource={picture} title={title} onPress={onPress} />
      ))}
    </NVLCarousel>
  </View>
);
const three = ['One', 'Two', 'Three'];
const findPager = () => screen.findByRole('group', { name: 'News' });

/** Waits until the page itself, not a copy, stands exactly in view with its dot grown. */
const restsOn = (title: string) =>
  waitFor(() => {
    expect(screen.getByRole('button', { name: title }).getBoundingClientRect().left).toBe(0);
    // The strip of dots is the next sibling of the box around the pager.
    const dots = screen.getByRole('group').parentElement?.nextElementSibling?.children ?? [];
    expect(dots[three.indexOf(title)]?.clientWidth).toBe(30);
  });

/** A point on the pages, as the browser's own input counts it: the test runs in a scaled frame. */
function pointAt(x: number) {
  const frame = frameElement?.getBoundingClientRect() as DOMRect;
  // A frame shown 600 wide for an inner width of 1200 gives 0.5, so x = 180 lands 90 to the right
  // of the frame's edge.
  const scale = frame.width / innerWidth;
  return { x: frame.x + x * scale, y: frame.y + 100 * scale };
}
/**
 * Six even steps, the last of which is `to` itself; the start is left out because the press has
 * already happened there.
 */
const pathOf = (from: number, to: number) =>
  [1, 2, 3, 4, 5, 6].map((step) => pointAt(from + ((to - from) * step) / 6));

async function dragByMouse(from: number, to: number) {
  const send = (
    type: 'mousePressed' | 'mouseMoved' | 'mouseReleased',
    point: { x: number; y: number },
  ) => cdp().send('Input.dispatchMouseEvent', { type, ...point, button: 'left', clickCount: 1 });
  await send('mousePressed', pointAt(from));
  for (const point of pathOf(from, to)) await send('mouseMoved', point);
  await send('mouseReleased', pointAt(to));
}

async function swipe(from: number, to: number) {
  await cdp().send('Input.dispatchTouchEvent', {
    type: 'touchStart',
    touchPoints: [pointAt(from)],
  });
  for (const point of pathOf(from, to)) {
    await cdp().send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [point] });
  }
  // The finger rests before it lifts: how far a fling goes depends on how fast its moves came.
  await wait(200);
  await cdp().send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

const turnWheel = (deltaX: number) =>
  cdp().send('Input.dispatchMouseEvent', {
    type: 'mouseWheel',
    ...pointAt(180),
    deltaX,
    deltaY: 0,
  });

test.each([
  ['finger', () => swipe(320, 60), () => swipe(60, 320)],
  ['mouse', () => dragByMouse(250, 150), () => dragByMouse(150, 250)],
  ['wheel', () => turnWheel(240), () => turnWheel(-240)],
  ['keyboard', () => userEvent.keyboard('{ArrowRight}'), () => userEvent.keyboard('{ArrowLeft}')],
])('turns by %s, past both ends, without pressing a tile', async (_, forward, back) => {
  const onPress = vi.fn();
  renderInApp(carousel(three, onPress));
  // The arrow keys need the focus on the pager; the other ways of turning do not depend on it.
  (await findPager()).focus();
  await restsOn('One');
  // The first turn goes back from One over the front end, the second forward from Three over the
  // far end, and the third is a plain turn between neighbours.
  for (const [turn, title] of [
    [back, 'Three'],
    [forward, 'One'],
    [forward, 'Two'],
  ] as const) {
    await turn();
    await restsOn(title);
  }
  expect(onPress).not.toHaveBeenCalled();
  // A real click has to get through, or the check above would also pass with a handler that is not
  // connected.
  await userEvent.click(screen.getByRole('button', { name: 'Two' }));
  expect(onPress).toHaveBeenCalledOnce();
});

test('a short drag falls back, and the page stays through a change of width or of pages', async () => {
  const { rerender } = renderInApp(carousel(three));
  await restsOn('One');
  // 20 of 360 is too little to turn the page; the 200 of the next drag is enough.
  await dragByMouse(200, 180);
  await restsOn('One');
  await dragByMouse(300, 100);
  await restsOn('Two');
  rerender(carousel(three, undefined, false, 200));
  // Page Two is already at the left edge before the change, so `restsOn` alone could pass on the
  // old layout.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Two' }).offsetWidth).toBe(200));
  await restsOn('Two');
  // Two is gone now, and a single page has no copies around it.
  rerender(carousel(['One'], undefined, false, 200));
  await restsOn('One');
});

test('a turn that has only just begun is not lost when the pages are laid out anew', async () => {
  const { rerender } = renderInApp(carousel(three));
  const pager = await findPager();
  // Swallows the first scroll, so the pager has not moved yet when the new width arrives.
  vi.spyOn(pager, 'scroll').mockImplementationOnce(() => {});
  fireEvent.keyDown(pager, { key: 'ArrowLeft' });
  rerender(carousel(three, undefined, false, 200));
  await restsOn('Three');
});

test('a busy browser that undoes the jump from a copy loses no turn', async () => {
  renderInApp(carousel(three));
  const pager = await findPager();
  await restsOn('One');
  const scroll = pager.scroll.bind(pager);
  const spy = vi.spyOn(pager, 'scroll');
  /** Presses an arrow key, and ends the scrolls that follow there. */
  const turn = (key: string, ...ends: number[]) => {
    // Each offset is used up by one call of `scroll`, in order, and replaces the place that call
    // asked for.
    for (const left of ends)
      spy.mockImplementationOnce(() => scroll({ left, behavior: 'instant' }));
    fireEvent.keyDown(pager, { key });
    fireEvent.scroll(pager);
  };

  // The first scroll ends on the copy of Three at 0 and the next one at 720, where Two stands, yet
  // the pager has to settle on Three.
  turn('ArrowLeft', 0, 720);
  await restsOn('Three');

  // Three scrolls in a row end at 1440, on the copy of One. The two turns must still add up: from
  // Three past One to Two.
  turn('ArrowRight', 1440, 1440);
  turn('ArrowRight', 1440);
  await restsOn('Two');
});

test('turns by itself every four seconds, until the member touches it', async () => {
  const { rerender } = renderInApp(carousel(three));
  const pager = await findPager();
  // Only the interval is faked, and only after the pager was found: animation frames stay real,
  // and the autoplay switched on next starts on the fake clock.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  rerender(carousel(three, undefined, true));
  // Vitest's own waiting moves a fake clock, and with it the pages.
  const standsOn = async (title: string) => {
    const page = screen.getByRole('button', { name: title });
    while (page.getBoundingClientRect().left !== 0) await new Promise(requestAnimationFrame);
  };

  for (const title of ['Two', 'Three', 'One']) {
    act(() => vi.advanceTimersByTime(4000));
    await standsOn(title);
  }
  await userEvent.click(pager);
  const scroll = vi.spyOn(pager, 'scroll');
  // Time enough for two more turns, had the click not ended them.
  act(() => vi.advanceTimersByTime(8000));
  expect(scroll).not.toHaveBeenCalled();
});
