/*
 * Checks how `UXTolvaro` ties its header to scrolling: the opacity of the title and of two
 * overlays, the status bar's colour, and the room left for the header. `renderScreen` mounts it in
 * a box of fixed height with content taller than that, and returns readers that take the current
 * opacity at each call.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextGeometry } from '@/ui/theme/GeometryProvider';
import { UXTolvaro } from './UXTolvaro';

const StatusBarColor = () => <PVLLabel>{useContextGeometry().colorStatusBar}</PVLLabel>;

async function renderScreen(options: Partial<Parameters<typeof UXTolvaro>[0]> = {}) {
  renderInApp(
    <View style={{ height: 600 }}>
      <UXTolvaro {...options}>
        <PVLLabel>Start</PVLLabel>
        <StatusBarColor />
        <View style={{ height: 2000 }} />
      </UXTolvaro>
    </View>,
    { navigation: true },
  );
  const start = await screen.findByText('Start');
  // Two steps up from the text lead through the content container to the element that scrolls. The
  // overlays are found as its neighbours, so these readers depend on the order of the rendered
  // elements.
  const scrollView = start.parentElement?.parentElement as HTMLElement;
  const title = screen.getByRole('heading', { name: 'TestScreen' });
  const overlayOpacity = (overlay: Element | null) =>
    Number(getComputedStyle(overlay as Element).opacity);
  return {
    start,
    scrollTo: (top: number) => {
      scrollView.scrollTop = top;
    },
    titleOpacity: () => Number(getComputedStyle(title).opacity),
    pullOpacity: () => overlayOpacity(scrollView.previousElementSibling),
    scrollOpacity: () => overlayOpacity(scrollView.nextElementSibling),
  };
}

test('the title and the tint of the header appear as the content scrolls below it', async () => {
  const { scrollTo, titleOpacity, pullOpacity, scrollOpacity } = await renderScreen({
    deltaHeight: 200,
  });
  // The title is only nearly clear at rest, hence a bound and not an exact 0.
  expect([titleOpacity() < 0.01, scrollOpacity(), pullOpacity()]).toEqual([true, 0, 0]);

  scrollTo(100);
  // 100 of a `deltaHeight` of 200 is halfway. The overlay then has 0.7 × 0.5³ = 0.0875, and the
  // title 0.5⁵ ≈ 0.031, so both stay faint at first and gain most near the end.
  await waitFor(() => expect(scrollOpacity()).toBeCloseTo(0.7 / 8, 2));
  expect(titleOpacity()).toBeCloseTo(2 ** -5, 2);

  // Far beyond 200, where both must stop at their full values, 0.7 and 1. The pull overlay stays
  // at 0, as nothing was pulled down.
  scrollTo(600);
  await waitFor(() => expect(scrollOpacity()).toBeCloseTo(0.7, 2));
  expect([titleOpacity(), pullOpacity()]).toEqual([1, 0]);
});

// The colour differs with the surface while the alpha is 00 in both cases.
test.each([
  { themeShade: 'sb', statusBar: '#1a1a1a00' },
  { themeShade: 's1', statusBar: '#ffffff00' },
] as const)('the status bar lies clear over a surface of shade $themeShade', async (shade) => {
  await renderScreen({ themeShade: shade.themeShade });
  await screen.findByText(shade.statusBar);
});

test('the content can start below the header', async () => {
  const { start } = await renderScreen({
    useHeightPadding: true,
    contentContainerStyle: { padding: 16 },
  });
  // 64 for the header plus the container's own padding of 16, so neither replaces the other.
  expect(start.getBoundingClientRect().top).toBe(64 + 16);
});
