/*
 * Lays a progress pill over its children through the shared overlay, tinted with the raw `o1`
 * colour of the current palette.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LoaderOverlay } from '@/ui/shared/progress/LoaderOverlay';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { ProgressPill } from './ProgressPill';

type PVLLoaderWrapperProps = {
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function PVLLoaderWrapper(props: PVLLoaderWrapperProps) {
  const { palette } = useContextTheme();
  // The props are spread first, so the pill and the tint set here hold whatever is passed in.
  return (
    <LoaderOverlay
      {...props}
      indicator={<ProgressPill />}
      overlayStyle={[styles.overlay, { backgroundColor: palette.o1.raw }]}
    />
  );
}

const styles = StyleSheet.create({ overlay: { paddingTop: 24 } });
