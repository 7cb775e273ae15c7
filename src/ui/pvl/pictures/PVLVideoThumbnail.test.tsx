/*
 * Checks which player a press on the thumbnail opens, and when there is nothing to press. The
 * thumbnail sits in a real stack navigator, whose two player routes are replaced by a text, so the
 * tests can read the outcome of the navigation from the page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef } from '@/app/navigation/openRoute';
import { PVLVideoThumbnail } from './PVLVideoThumbnail';

type Props = ComponentProps<typeof PVLVideoThumbnail>;

const Stack = createStackNavigator();
/**
 * Prints the route and its params as JSON. The press test compares that text, so the order of the
 * keys counts too.
 */
const Player = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params)}`}</Text>
);

/**
 * The container gets the shared `navigationRef`, since the thumbnail receives no navigation object
 * and opens its routes through `openRoute`.
 */
function renderThumbnail(props: Props) {
  return renderInApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Exercise">{() => <PVLVideoThumbnail {...props} />}</Stack.Screen>
        <Stack.Screen name="IntegratedVideoPlayerScreen" component={Player} />
        <Stack.Screen name="EmbedVideoPlayerScreen" component={Player} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const pictures = [{ uri: 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>' }];
const provider = { name: 'funxtion', type: 'exercise', id: '7' } as const;
const videoUrl = 'https://youtu.be/abc';

// The first row has both sources: the provider wins, and the address isn't passed on.
test.each<[string, Props, object]>([
  ['IntegratedVideoPlayerScreen', { provider, videoUrl }, { provider }],
  ['IntegratedVideoPlayerScreen', { provider }, { provider }],
  ['EmbedVideoPlayerScreen', { videoUrl }, { url: videoUrl }],
])('a press opens %s', async (name, video, params) => {
  const onVideoOpen = vi.fn();
  renderThumbnail({ ...video, pictures, onVideoOpen });
  await userEvent.click(await screen.findByRole('button', { name: 'Play the video' }));
  await screen.findByText(`${name} ${JSON.stringify(params)}`);
  expect(onVideoOpen).toHaveBeenCalledOnce();
});

test.each<[string, Props, number]>([
  [
    'only the picture of a page that is no video',
    { pictures, videoUrl: 'https://club.example' },
    1,
  ],
  ['only the picture while disabled', { pictures, provider, disabled: true }, 1],
  ['nothing without a picture', { pictures: [], provider }, 0],
])('shows %s', async (_, props, pictureCount) => {
  const { container } = renderThumbnail(props);
  // This is the title in the stack's header. Waiting for it makes sure that the screen is there
  // before the button's absence is checked.
  await screen.findByText('Exercise');
  expect(screen.queryByRole('button', { name: 'Play the video' })).toBeNull();
  await expect.poll(() => container.querySelectorAll('img').length).toBe(pictureCount);
});
