/*
 * Renders a picture that loads, the same one under a text, and a broken one, then compares the
 * computed backgrounds of their boxes.
 */
import { renderInApp } from '@test/renderInApp';
import { screen, waitFor } from '@testing-library/react';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { NVLPicture } from './NVLPicture';

const logo = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>';
/**
 * What a browser reports for an element without a background colour.
 */
const clear = 'rgba(0, 0, 0, 0)';

test('a picture gives up its tint once it has loaded, unless a text stands on it', async () => {
  const style = { width: 80, height: 80 };
  renderInApp(
    <View testID="pictures">
      <NVLPicture source={logo} style={style} />
      <NVLPicture source={logo} style={style} isUnderText />
      <NVLPicture source="data:image/png,broken" style={style} />
    </View>,
  );
  const boxes = [...(await screen.findByTestId('pictures')).children];
  const isTinted = () => boxes.map((box) => getComputedStyle(box).backgroundColor !== clear);
  await waitFor(() => expect(isTinted()).toEqual([false, true, true]));
  // The broken one has been given up by then.
  await waitFor(() =>
    expect(boxes.map((box) => box.querySelectorAll('img').length)).toEqual([1, 1, 0]),
  );
  // Checked again because the first check can pass while the broken picture is still loading; its
  // tint must outlast the failure.
  expect(isTinted()).toEqual([false, true, true]);
});
