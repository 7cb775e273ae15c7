/*
 * Renders buttons, tiles and small displays in a real browser and checks what a user would meet:
 * focus order, measured sizes, shown text and navigation. The layout tests rely on true
 * measurements, so each wraps its subject in a view of known width. Elements are mostly found by
 * role and accessible name, which checks the labels along the way.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef } from '@/app/navigation/openRoute';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLButtonRound } from '@/ui/nvl/buttons/NVLButtonRound';
import { NVLFilterButton } from '@/ui/nvl/buttons/NVLFloatBottomButton';
import { NVLVideoThumbnail } from '@/ui/nvl/pictures/NVLVideoThumbnail';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { fittingScale } from './fittingScale';
import { NVLButtonIcon } from './NVLButtonIcon';
import { NVLButtonImage } from './NVLButtonImage';

test('the keyboard presses buttons and tiles, and passes over those that are off', async () => {
  const onPress = vi.fn();
  // One handler serves all the controls, so the count at the end covers both the disabled and the
  // enabled set.
  const controls = (isOff: boolean) => (
    <>
      <NVLButton title="Pay" isLoading={isOff} onPress={onPress} />
      <NVLButtonLabel title="Orders" isLoading={isOff} onPress={onPress} />
      <NVLButtonRound aria-label="Add" isDisabled={isOff} onPress={onPress} />
      <NVLButtonIcon title="Shop" disabled={isOff} onPress={onPress} />
      <NVLButtonImage title="News" imageSource={null} isDisabled={isOff} onPress={onPress} />
    </>
  );
  // The disabled set comes first in the document, so tabbing would land on it if its controls
  // could take focus.
  renderInApp(
    <View style={{ width: 200 }}>
      {controls(true)}
      {controls(false)}
    </View>,
  );
  // Both sets share their names. The first match belongs to the disabled set, and its click must
  // not reach the handler.
  const [loading] = await screen.findAllByRole('button', { name: 'Pay' });
  loading?.click();
  for (const name of ['Pay', 'Orders', 'Add', 'Shop', 'News']) {
    await userEvent.tab();
    // Index 1 is the enabled twin. Focus must reach it with a single tab from the control before.
    expect(document.activeElement).toBe(screen.getAllByRole('button', { name })[1]);
    await userEvent.keyboard('{Enter}');
  }
  // One Enter on each of the five enabled controls; a sixth call would mean that the click on the
  // loading button got through.
  expect(onPress).toHaveBeenCalledTimes(5);
});

test('a picture tile keeps its ratio, and grows rather than cut a long title', async () => {
  const long = 'Functional training for beginners and for those who come back after a break';
  renderInApp(
    <View style={{ width: 320 }}>
      <NVLButtonImage title="News" imageSource={null} />
      <NVLButtonImage title={long} imageSource={null} aspectRatio={8} />
    </View>,
  );
  // At a width of 320 the default ratio gives 320 * 9 / 16 = 180.
  expect((await screen.findByRole('button', { name: 'News' })).offsetHeight).toBe(180);
  // A ratio of 8 would allow only 320 / 8 = 40 in height, so the title, itself taller than 40,
  // must push the tile open and still lie inside it.
  const tile = screen.getByRole('button', { name: long }).getBoundingClientRect();
  const title = screen.getByText(long);
  expect(title.getBoundingClientRect().top).toBeGreaterThan(tile.top);
  expect(title.getBoundingClientRect().bottom).toBeLessThan(tile.bottom);
  expect(title.clientHeight).toBeGreaterThan(40);
});

// The prices are in cents: 5 reads as 0.05, with either decimal sign, and 19.9 shows nothing. A
// badge of 150 is capped at 99.
test.each([
  ['a price', <PriceDisplay key="price" value={5} />, /^0[.,]05€$/],
  ['no price for a fraction of a cent', <PriceDisplay key="fraction" value={19.9} />, /^$/],
  ['no badge for 0', <NVLFilterButton key="none" onPress={() => {}} />, /^\D+Filter$/],
  [
    '99 at most',
    <NVLFilterButton key="many" badgeNumber={150} onPress={() => {}} />,
    /\D99Filter$/,
  ],
])('shows %s', async (_, element, text) => {
  renderInApp(<View testID="shown">{element}</View>);
  expect((await screen.findByTestId('shown')).textContent).toMatch(text);
});

test.each(['Workouts', 'Réservations', 'Abonnement', 'Compte'])(
  'enlarged as far as it may be, "%s" stays whole on half a narrow phone',
  async (title) => {
    renderInApp(
      <View style={{ width: 158 }}>
        <NVLButtonIcon title={title} />
      </View>,
    );
    // The label's box may be wider than its word, so a range around the contents measures the text
    // itself.
    const label = await screen.findByText(title);
    const word = document.createRange();
    word.selectNodeContents(label);
    const scale = fittingScale(
      title,
      { fontSize: 14, textTransform: 'uppercase' },
      label.clientWidth,
    );
    expect(word.getBoundingClientRect().width * scale).toBeLessThan(label.clientWidth);
    // In a label 126 wide, 10 capitals give 126 / (10 * 14 * 0.8) = 1.125, so there is room to
    // grow. With 12 letters the quotient falls below 1 and the scale stays at 1.
    if (title.length <= 10) expect(scale).toBeGreaterThan(1);
  },
);

test('only a video that can be played opens the player, under its name', async () => {
  const Stack = createStackNavigator();
  const video = { picture: `${location.origin}/none.png`, videoUrl: 'https://youtu.be/abc' };
  // Only the first thumbnail has a video and is enabled. The search by role below fails on several
  // matches, so it also proves that the other two offer no such button.
  const Gifts = () => (
    <View style={{ width: 160 }}>
      <NVLVideoThumbnail {...video} name="A free month" />
      <NVLVideoThumbnail {...video} disabled />
      <NVLVideoThumbnail picture={video.picture} />
    </View>
  );
  renderInApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Gifts" component={Gifts} />
        <Stack.Screen name="EmbedVideoPlayerScreen">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await userEvent.click(await screen.findByRole('button', { name: 'Play the video' }));
  // Navigation may settle after the click, hence the polling for the route's params.
  await expect
    .poll(() => navigationRef.getCurrentRoute()?.params)
    .toEqual({ url: video.videoUrl, title: 'A free month' });
});
