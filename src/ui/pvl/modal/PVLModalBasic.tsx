import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { innerSpace } from '@/ui/shared/layout/innerSpace';
import { ModalLayer, type ModalLayerProps } from '@/ui/shared/modal/ModalLayer';
import { useLayerInsets } from '@/ui/shared/modal/useLayerInsets';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

export type PVLModalBasicProps = Pick<ModalLayerProps, 'role' | 'aria-label'> & {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** Called in place of `setVisible` when the member closes the overlay. */
  onToggleVisible?: () => void;
  onModalHide?: () => void;
  /** The way in which a swipe closes the overlay. */
  swipeDirection?: ModalLayerProps['direction'];
  themeShadeBackdropColor?: PVLShade;
  /** Of the whole screen; its space above is added to the safe area. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Covers the screen with a backdrop and centres its content. */
export function PVLModalBasic({
  visible,
  setVisible,
  onToggleVisible,
  onModalHide,
  swipeDirection,
  themeShadeBackdropColor = 'o1',
  style,
  ...layer
}: PVLModalBasicProps) {
  const { palette } = useContextTheme();
  const { top } = useLayerInsets();
  return (
    <ModalLayer
      {...layer}
      visible={visible}
      onClose={() => (onToggleVisible ? onToggleVisible() : setVisible(!visible))}
      onHidden={() => onModalHide?.()}
      backdropColor={palette[themeShadeBackdropColor].raw}
      hidesBackdropFirst
      direction={swipeDirection}
      canSwipe={Boolean(swipeDirection)}
      style={[styles.screen, style, { paddingTop: top + innerSpace(style).top }]}
    />
  );
}

const styles = StyleSheet.create({ screen: { justifyContent: 'center' } });
