/*
 * Checks the banner's accessible name and its laid-out height for three sets of props.
 */
import { renderSignedIn } from '@test/renderSignedIn';
import { screen } from '@testing-library/react';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { ClubBannerButton } from './ClubBannerButton';

// 2.5 is not whole, so the height stays 160; 3 is, so the 360 wide box gives 360 / 3 = 120.
test.each([
  [{}, 'My Club Harbour Lane', 160],
  [{ surTitle: 'Welcome', aspectRatio: 2.5 }, 'Welcome Harbour Lane', 160],
  [{ surTitle: 'Welcome', subTitle: 'Visit', title: 'Us', aspectRatio: 3 }, 'Visit Us', 120],
])('with %j the banner reads "%s" and is %i high', async (props, name, height) => {
  await renderSignedIn(
    <View style={{ width: 360 }}>
      <ClubBannerButton {...props} />
    </View>,
  );
  expect((await screen.findByRole('button', { name })).offsetHeight).toBe(height);
});
