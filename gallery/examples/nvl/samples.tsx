/*
 * Shared material for the second kit's gallery topics: sample pictures, a long text, an empty
 * handler, a row layout and the wrapper that frames an example's states.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import type { Example } from '../../Topic';

export const picture = { uri: '/pictures/scene/harbour-lane.svg' };
/**
 * The image is inlined, so it needs no request; plain white shows whether text and icons stay
 * readable on a bright picture.
 */
export const whitePicture = {
  uri: 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="16" height="9"><rect width="16" height="9" fill="white"/></svg>',
};
export const long = 'Functional training for beginners and for those who come back after a break';
/**
 * Lets examples fill a handler prop without any effect.
 */
export const onPress = () => {};

export const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', gap: 12 }}>{children}</View>
);

/** Shows each state on this kit's background, as wide as a narrow phone. */
export const example = (name: string, states: Example['states']): Example => ({
  name,
  states: Object.fromEntries(
    Object.entries(states).map(([title, State]) => [
      title,
      () => (
        <NVLViewSurface
          themeShade="background"
          style={{ alignSelf: 'center', width: 360, gap: 12, padding: 16 }}
        >
          <State />
        </NVLViewSurface>
      ),
    ]),
  ),
});
