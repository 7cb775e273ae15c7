/*
 * Gives `LoaderOverlay` the large arc as its indicator and passes everything else through,
 * including an `isLoading` that was left out.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LoaderOverlay } from '@/ui/shared/progress/LoaderOverlay';
import { MediumProgress } from './MediumProgress';

type NVLLoaderWrapperProps = {
  /** True when left out. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const NVLLoaderWrapper = (props: NVLLoaderWrapperProps) => (
  <LoaderOverlay {...props} indicator={<MediumProgress />} overlayStyle={styles.overlay} />
);

/**
 * The last two digits are the opacity: 0x80 of 0xff, about half.
 */
const styles = StyleSheet.create({ overlay: { backgroundColor: '#00000080' } });
