/*
 * Places a ScrollView between the two overlays that useUXTolvaro draws: the pull overlay lies
 * beneath the content and the scroll overlay lies on top of it. The hook's onScroll moves both, so
 * it has to stay attached to this ScrollView.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { innerSpace } from '@/ui/shared/layout/innerSpace';
import { type UXTolvaroOptions, useUXTolvaro } from './useUXTolvaro';

type UXTolvaroProps = UXTolvaroOptions & {
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Starts the content below the header. */
  useHeightPadding?: boolean;
  children?: ReactNode;
};

/** A scrolling screen under a header that appears as the member scrolls. */
export function UXTolvaro({
  contentContainerStyle,
  useHeightPadding: startsBelowHeader = false,
  children,
  ...options
}: UXTolvaroProps) {
  const [pullOverlay, scrollOverlay, onScroll, headerHeight, bottomInset] = useUXTolvaro(options);
  // The paddings below come after the caller's style and replace its own, so its values are added
  // back in: a space.bottom of 16 and an inset of 34 give 50.
  const space = innerSpace(contentContainerStyle);
  return (
    <>
      {pullOverlay}
      <ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={[
          contentContainerStyle,
          { paddingBottom: space.bottom + bottomInset },
          startsBelowHeader && { paddingTop: space.top + headerHeight },
        ]}
      >
        {children}
      </ScrollView>
      {scrollOverlay}
    </>
  );
}
