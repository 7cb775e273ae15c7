/*
 * Checks through the rendered SVG that dashed lines on stacked surfaces continue one another. The
 * dash offset is compared with the surface's place on the page, first at rest and then inside a
 * scrolled list.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { ScrollView, View } from 'react-native';
import { expect, test } from 'vitest';
import { PVLSpecialSurface } from './PVLSpecialSurface';

test('dashes run on from one surface to the next, each line in its own colours', async () => {
  const { container } = renderInApp(
    <View style={{ paddingTop: 5 }}>
      <PVLSpecialSurface
        mode="dashedLineGradient"
        themeShades={['md', 'ms']}
        style={{ height: 43 }}
      />
      <PVLSpecialSurface mode="dashedLineGradient" themeShades={['ms']} style={{ height: 30 }} />
    </View>,
  );
  const findOffsets = () =>
    Array.from(container.querySelectorAll('line'), (line) =>
      Number(line.getAttribute('stroke-dashoffset')),
    );
  // The first surface begins at 5, the second at 5 + 43 = 48, which is a whole number of 8 long
  // periods and so gives 0.
  await expect.poll(findOffsets).toEqual([5, (5 + 43) % 8]);
  for (const line of container.querySelectorAll('line')) {
    // getElementById returns the first match in the document, so an id shared by two surfaces
    // would fail for the second line.
    const id = /#(.+)\)/.exec(line.getAttribute('stroke') ?? '')?.[1] ?? '';
    expect(line.closest('svg')?.contains(document.getElementById(id))).toBe(true);
  }
});

test('a row that a list adds while it is scrolled goes on in the rhythm of the others', async () => {
  const list = (rows: string[]) => (
    <ScrollView testID="list" style={{ maxHeight: 50 }}>
      {rows.map((row) => (
        <PVLSpecialSurface key={row} mode="dashedLineGradient" style={{ height: 60 }} />
      ))}
    </ScrollView>
  );
  const view = renderInApp(list(['one', 'two']));
  const findOffsets = () =>
    Array.from(view.container.querySelectorAll('line'), (line) =>
      Number(line.getAttribute('stroke-dashoffset')),
    );
  await expect.poll(findOffsets).toEqual([0, 4]);
  screen.getByTestId('list').scrollTop = 13;
  view.rerender(list(['one', 'two', 'three', 'four']));
  // The third row begins at 120, a multiple of 8. Scrolled by 13 it is seen at 107, which would
  // give 3 if the scroll were not added back.
  await expect.poll(findOffsets).toEqual([0, 4, 0, 4]);
});
