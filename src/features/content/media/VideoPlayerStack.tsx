/*
 * Registers both video players in the caller's stack as transparent modals without a header, so
 * the screen that opened them stays rendered beneath.
 */
import type { StackCardStyleInterpolator } from '@react-navigation/stack';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { EmbedVideoPlayerScreen } from './EmbedVideoPlayerScreen';
import { IntegratedVideoPlayerScreen } from './IntegratedVideoPlayerScreen';

/**
 * One progress value, from 0 when closed to 1 when open, drives both effects: at 0.5 the card is
 * half transparent and half its size. Closing runs the same way back.
 */
const modalOverlay: StackCardStyleInterpolator = ({ current: { progress } }) => ({
  cardStyle: { opacity: progress, transform: [{ scale: progress }] },
});

/** The two players, which fade in and grow over the screen that opens them. */
export function VideoPlayerStack({ stack: Stack }: ScreenGroupProps) {
  const options = useStackOptions(
    {
      headerShown: false,
      presentation: 'transparentModal',
      cardStyleInterpolator: modalOverlay,
    },
    { hasPalette: false },
  );
  return (
    <Stack.Group {...options}>
      <Stack.Screen name="EmbedVideoPlayerScreen" getComponent={() => EmbedVideoPlayerScreen} />
      <Stack.Screen
        name="IntegratedVideoPlayerScreen"
        getComponent={() => IntegratedVideoPlayerScreen}
      />
    </Stack.Group>
  );
}
