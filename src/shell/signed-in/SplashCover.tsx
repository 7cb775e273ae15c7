import { type ReactNode, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SplashScreen } from '@/shell/start-up/SplashScreen';
import { SplashHoldContext } from '@/ui/shared/progress/splashHold';

const longestHoldInMs = 1000;

type SplashCoverProps = {
  /** The children are there. From then on they keep the splash for a second at most. */
  isReady: boolean;
  children: ReactNode;
};

/** Shows the children once nothing in them is about to move. */
export function SplashCover({ isReady, children }: SplashCoverProps) {
  const [isCovering, setIsCovering] = useState(true);
  const [holds, setHolds] = useState(0);
  const [hold] = useState(() => () => {
    setHolds((count) => count + 1);
    return () => setHolds((count) => count - 1);
  });
  if (isCovering && isReady && holds === 0) setIsCovering(false);

  useLayoutEffect(() => {
    if (!isReady) return hold();
    const timer = setTimeout(() => setIsCovering(false), longestHoldInMs);
    return () => clearTimeout(timer);
  }, [isReady, hold]);

  return (
    <SplashHoldContext value={hold}>
      {children}
      {isCovering ? (
        <View style={StyleSheet.absoluteFill}>
          <SplashScreen isAnimated />
        </View>
      ) : null}
    </SplashHoldContext>
  );
}
