import { BlurTargetView, BlurView } from 'expo-blur';
import { createContext, type ReactNode, type RefObject, use, useRef } from 'react';
import type { ViewInstance, ViewProps } from 'react-native';

const TargetContext = createContext<RefObject<ViewInstance | null> | undefined>(undefined);

/**
 * Android blurs only a view that it is pointed to. This renders that view, `backdrop`, and after it
 * the children, among which each `Blur` blurs it.
 */
export function BlurBackdrop({
  backdrop,
  children,
  ...props
}: ViewProps & { backdrop: ReactNode }) {
  const target = useRef<ViewInstance>(null);
  return (
    <>
      <BlurTargetView ref={target} {...props}>
        {backdrop}
      </BlurTargetView>
      <TargetContext value={target}>{children}</TargetContext>
    </>
  );
}

type BlurProps = ViewProps & {
  /** The blur's radius in points, up to 20. */
  amount: number;
  tint?: 'light' | 'dark';
};

/** Frosted glass. Outside a `BlurBackdrop` Android only tints what lies behind. */
export function Blur({ amount, tint = 'light', ...props }: BlurProps) {
  const target = use(TargetContext);
  return (
    <BlurView
      {...props}
      intensity={amount * 5}
      tint={tint}
      blurTarget={target}
      blurMethod={target ? 'dimezisBlurViewSdk31Plus' : 'none'}
    />
  );
}
