import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { innerSpace } from '@/ui/shared/layout/innerSpace';
import { BasicModal, type BasicModalProps } from '@/ui/shared/modal/BasicModal';
import type { ModalLayerProps } from '@/ui/shared/modal/ModalLayer';
import { useLayerInsets } from '@/ui/shared/modal/useLayerInsets';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

export type PVLModalBasicProps = BasicModalProps & {
  /** The way in which a swipe closes the overlay. */
  swipeDirection?: ModalLayerProps['direction'];
  themeShadeBackdropColor?: PVLShade;
  /** Of the whole screen; its space above is added to the safe area. */
  style?: StyleProp<ViewStyle>;
};

/** Covers the screen with a backdrop and centres its content. */
export function PVLModalBasic({
  swipeDirection,
  themeShadeBackdropColor = 'o1',
  style,
  ...layer
}: PVLModalBasicProps) {
  const { palette } = useContextTheme();
  const { top } = useLayerInsets();
  return (
    <BasicModal
      {...layer}
      backdropColor={palette[themeShadeBackdropColor].raw}
      direction={swipeDirection}
      canSwipe={Boolean(swipeDirection)}
      style={[styles.screen, style, { paddingTop: top + innerSpace(style).top }]}
    />
  );
}

const styles = StyleSheet.create({ screen: { justifyContent: 'center' } });
