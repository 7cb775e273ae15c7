/*
 * Renders the three charts and checks what is drawn and what assistive technology is told: labels,
 * accessible names and colours. The line chart appears after it has been measured, so its tests
 * await a text, a role or a size before they read the rest.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { View } from 'react-native';
import { describe, expect, test } from 'vitest';
import { getCurrentPalette } from '@/ui/theme/PVLThemeProvider';
import { PVLBezierLineChart } from './PVLBezierLineChart';
import { PVLIntensityBar } from './PVLIntensityBar';
import { PVLPieChart } from './PVLPieChart';

/**
 * The values run from 60 to 80, so the scale has ticks at every 5 and ends exactly at 80.
 */
const days = Array.from({ length: 21 }, (_, day) => ({ label: `day ${day}`, value: 60 + day }));

describe('PVLBezierLineChart', () => {
  const shownDays = () => screen.queryAllByText(/^day/).map((label) => label.textContent);
  // For 21 points the step is floor(21 / 6) + 1 = 4. Place 20 would fit the step too, but 20 / 21
  // is above 0.95.
  const thinned = ['day 0', 'day 4', 'day 8', 'day 12', 'day 16'];

  test('labels the same few points at every width', async () => {
    const chart = (width: number) => (
      <View style={{ width }}>
        <PVLBezierLineChart data={days} yAxisSuffix=" kg" />
      </View>
    );
    const view = renderInApp(chart(380));
    // This is the highest tick, which is there as soon as the chart has its width.
    await screen.findByText('80 kg');
    expect(shownDays()).toEqual(thinned);
    view.rerender(chart(250));
    // Without waiting for the new width, the labels of the old drawing could be compared a second
    // time.
    await expect.poll(() => view.container.querySelector('svg')?.clientWidth).toBe(250);
    expect(shownDays()).toEqual(thinned);
  });

  test('tells its points to who cannot see them', async () => {
    renderInApp(
      <PVLBezierLineChart data={days.slice(0, 2)} legends={['Load']} yAxisSuffix=" kg" />,
    );
    await screen.findByRole('img', { name: 'Load, day 0 60 kg, day 1 61 kg' });
  });

  test('two on one page keep their own colours', async () => {
    const { container } = renderInApp(
      <View style={{ flex: 1 }}>
        <PVLBezierLineChart data={days} themeShade="md" />
        <PVLBezierLineChart data={days} themeShade="ms" />
      </View>,
    );
    await expect.poll(() => container.querySelectorAll('path[fill^=url]').length).toBe(2);
    // Follows each area's fill to the gradient it names. The lookup by id returns the first match
    // on the page, so with a shared id the second chart would end up in the first one's svg and
    // give false.
    const fills = Array.from(container.querySelectorAll('svg'), (svg) => {
      const id = /#(.+)\)/.exec(svg.querySelector('path[fill^=url]')?.getAttribute('fill') ?? '');
      return document.getElementById(id?.[1] ?? '')?.closest('svg') === svg;
    });
    expect(fills).toEqual([true, true]);
  });
});

describe('PVLPieChart', () => {
  test('names each share beside its colour', async () => {
    const shares = { Protein: 0.2, Fat: 0.17, Carbohydrates: 0.63 };
    renderInApp(
      <PVLPieChart data={Object.entries(shares).map(([label, value]) => ({ label, value }))} />,
    );
    const legend = await screen.findByText('Carbohydrates');
    // The percentage stands next to the name, so the text of the whole row is read. The pattern
    // allows for a space before the sign.
    expect(legend.parentElement?.textContent).toMatch(/63\s?%/);
  });

  test.each([
    ['one that holds everything is a full disc of its colour', [1, 0], ['#123456']],
    ['nothing to share draws nothing', [0, 0], []],
  ])('%s', async (_, values, fills) => {
    // All items have the same colour, so the list of fills shows how many shapes are drawn. For
    // [1, 0] that is one, as a full disc gets no backdrop circle.
    const data = values.map((value, place) => ({ label: `${place}`, value, color: '#123456' }));
    const { container } = renderInApp(<PVLPieChart data={data} />);
    // The legend names its items even when no shape is drawn, which makes it a sign that rendering
    // is done.
    await screen.findByText('0');
    const shapes = Array.from(container.querySelectorAll('svg circle, svg path'));
    expect(shapes.map((shape) => shape.getAttribute('fill'))).toEqual(fills);
  });
});

describe('PVLIntensityBar', () => {
  // Computed styles hold colours as rgb(), so the palette's colours are put into the same notation
  // by letting the browser parse them.
  const asRgb = (color: string) => {
    const probe = document.createElement('i');
    probe.style.color = color;
    return probe.style.color;
  };
  // Returns the start and end colour of a segment, read from its computed gradient.
  const endsOf = (segment: Element) =>
    getComputedStyle(segment).backgroundImage.match(/rgb\([^)]*\)/g) ?? [];

  test.each([
    ['as many as are filled', 3, 7],
    ['all of them', 2, 2],
  ])('one gradient runs through %s', async (_, value, total) => {
    renderInApp(<PVLIntensityBar value={value} total={total} shadeStart="md" shadeEnd="ms" />);
    const bar = await screen.findByRole('img', { name: `${value} / ${total}` });
    const palette = getCurrentPalette();
    const segments = Array.from(bar.children, endsOf);
    expect(segments).toHaveLength(total);

    const filled = segments.slice(0, value);
    expect(filled[0]?.[0]).toBe(asRgb(palette.md.raw));
    expect(filled.at(-1)?.[1]).toBe(asRgb(palette.ms.raw));
    // The entries are counted from 0 after the first segment is cut off, so filled[place] is the
    // left neighbour of the segment whose start is compared.
    for (const [place, [start]] of filled.slice(1).entries()) {
      expect(start).toBe(filled[place]?.[1]);
    }
    const plain = asRgb(palette.s1.raw);
    expect(segments.slice(value)).toEqual(Array(total - value).fill([plain, plain]));
  });

  // The total of -1 is raised to 0, so no segment is made and no colour is computed from the zero
  // value.
  test('a week without days is an empty row', async () => {
    renderInApp(<PVLIntensityBar value={0} total={-1} />);
    expect((await screen.findByRole('img')).children).toHaveLength(0);
  });
});
