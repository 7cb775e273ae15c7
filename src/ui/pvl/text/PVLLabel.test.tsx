/*
 * Checks the label's style lookup and tone colours as plain functions, then renders labels to see
 * which of them reach the page and as what.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { PVLLabel } from './PVLLabel';

test('a tag’s weight is drawn by its font file alone', () => {
  expect(PVLLabel.getStyleTag('b2')).toEqual({
    fontSize: 14,
    lineHeight: 20,
    letterSpacing: 0,
    fontFamily: 'Inter-SemiBold',
  });
  expect(PVLLabel.getStyleTag('c1Mono').fontFamily).toBe('FragmentMono-Regular');
  // The caller's list is flattened over the tag, so 700 replaces the 600 of b2 and the italic
  // joins it in choosing the file.
  const bold = PVLLabel.getStyleTag('b2', [{ fontWeight: '700' }, { fontStyle: 'italic' }]);
  expect(bold).toMatchObject({ fontFamily: 'Inter-BoldItalic', fontSize: 14 });
  // A weight left beside a bold file could make the platform thicken the letters once more.
  expect(bold).not.toHaveProperty('fontWeight');
  expect(PVLLabel.getStyleTag('b2', { fontFamily: 'Own' }).fontFamily).toBe('Own');
});

test.each([
  ['light', '#1a1a1a', ['#00000000', '#1a1a1a', '#8b8b8b', '#b6b6b6', '#cdcdcd']],
  ['dark', '#ffffff', ['#00000000', '#ffffff', '#cdcdcd', '#b6b6b6', '#303030']],
] as const)('the tones of a text in %s mode', (mode, color, faded) => {
  const tones = ['t0', 't1', 't2', 't3', 't4'] as const;
  // t0 is fully transparent and t1 the colour itself; the later tones differ by mode.
  expect(tones.map((tone) => PVLLabel.oddColor(mode, tone, color))).toEqual(faded);
});

test('an empty label leaves no gap, and a title is a heading', async () => {
  renderInApp(
    <>
      <PVLLabel tag="h3">Planning</PVLLabel>
      {['', undefined, [null, undefined, ''], 0].map((content, place) => (
        <PVLLabel key={String(place)} empty testID="label">
          {content}
        </PVLLabel>
      ))}
    </>,
  );
  await screen.findByRole('heading', { name: 'Planning', level: 2 });
  // Of the four labels only the one with 0 remains, since a number is content even when it is
  // zero.
  expect(screen.getAllByTestId('label').map((label) => label.textContent)).toEqual(['0']);
});
