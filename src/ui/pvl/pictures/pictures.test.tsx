/*
 * Checks what `PictureThumbnail` shows for good, broken and missing sources, and which corners the
 * shade of `PVLShadowInside` takes. The pictures are data addresses, so loading and failing need
 * no network.
 */
import glyphMap from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialCommunityIcons.json';
import { renderInApp } from '@test/renderInApp';
import { act, screen } from '@testing-library/react';
import { View } from 'react-native';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import { PictureThumbnail } from './PictureThumbnail';
import { PVLShadowInside } from './PVLShadowInside';

/**
 * An icon font draws a glyph for a single character, so the placeholder can be recognised by its
 * text.
 */
const placeHolderIcon = String.fromCodePoint(glyphMap['weight-lifter']);
/**
 * The name makes each address distinct. The markup is encoded because characters such as `#` would
 * otherwise end the data.
 */
const drawing = (name: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" id="${name}"/>`)}`;
const good = drawing('good');
/**
 * Claims to be a PNG but holds no image data, so the browser reports an error.
 */
const broken = 'data:image/png,broken';

describe('PictureThumbnail', () => {
  // The last column is the expected `src`, or null where the icon is expected instead.
  test.each<[string, PictureSource | null, string | null]>([
    ['a picture', { uri: good }, good],
    ['an imported picture', good, good],
    ['the next size when the best is missing', [{ uri: broken }, { uri: good }], good],
    ['the placeholder for a broken address', { uri: broken }, null],
    ['the placeholder for an empty address', { uri: '' }, null],
    ['the placeholder until an address is known', [{ uri: null }], null],
    ['the placeholder without a source', null, null],
  ])('shows %s', async (_, source, shown) => {
    const { container } = renderInApp(
      <PictureThumbnail source={source} style={{ width: 80, height: 80 }} />,
    );
    // Polled, because a broken address is only known after its error event. Image and text are
    // compared together, so an icon left behind a picture fails too.
    await expect
      .poll(() => {
        const image = container.querySelector('img');
        return { image: image?.getAttribute('src') ?? null, text: container.textContent };
      })
      .toEqual({ image: shown, text: shown ? '' : placeHolderIcon });
  });

  test('a picture that a bad network has cost comes with the next try', async () => {
    // Comes before the render, so that the timer for the next try is already a fake one.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    onTestFinished(() => void vi.useRealTimers());
    const { container } = renderInApp(<PictureThumbnail source={{ uri: good }} />);
    // The address itself is fine, so the failure is sent by hand.
    act(() => void container.querySelector('img')?.dispatchEvent(new Event('error')));
    screen.getByText(placeHolderIcon);
    act(() => void vi.advanceTimersByTime(4000));
    expect(container.querySelector('img')?.src).toBe(good);
  });

  test('another source gets its own chance after a broken one', async () => {
    const view = renderInApp(<PictureThumbnail source={{ uri: broken }} />);
    await screen.findByText(placeHolderIcon);
    // The component stays mounted, so a failure remembered from the first source must not be held
    // against the second.
    view.rerender(<PictureThumbnail source={{ uri: good }} />);
    await expect.poll(() => view.container.querySelector('img')?.src).toBe(good);
  });
});

// The columns are the style of the box, the style of the picture and the computed radius. In `20px
// 8px 8px` the first value is the top left corner, the second is top right and bottom left, the
// third bottom right.
test.each([
  ['follows the picture', {}, { borderRadius: 12 }, '12px'],
  ['follows the box first', { borderRadius: 8 }, { borderRadius: 12 }, '8px'],
  [
    "puts a corner's own radius before a general one",
    { borderRadius: 8 },
    { borderTopLeftRadius: 20 },
    '20px 8px 8px',
  ],
  ['is square without any', {}, {}, '0px'],
])('the shade over a picture %s', async (_, box, picture, radius) => {
  renderInApp(
    <PVLShadowInside style={box}>
      <View testID="picture" style={picture} />
    </PVLShadowInside>,
  );
  // The shade follows the picture in the DOM and is therefore painted over it.
  const shade = (await screen.findByTestId('picture')).nextElementSibling;
  expect(shade && getComputedStyle(shade).borderRadius).toBe(radius);
});
