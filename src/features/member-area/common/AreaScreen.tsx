/*
 * Frames the content of a member area screen in a themed background and a loader wrapper that is
 * told when to load.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';

type AreaScreenProps = { isLoading: boolean; themeShade?: PVLShade; children: ReactNode };

/** A screen that takes no presses while it loads or works. */
export function AreaScreen({ isLoading, themeShade = 's1', children }: AreaScreenProps) {
  return (
    <PVLScreen themeShade={themeShade}>
      <PVLLoaderWrapper isLoading={isLoading} style={styles.content}>
        {children}
      </PVLLoaderWrapper>
    </PVLScreen>
  );
}

/**
 * Lets the wrapper fill the screen, so that scrolling content and a foot inside it have a bounded
 * height.
 */
const styles = StyleSheet.create({ content: { flex: 1 } });
