import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ModalLayer, type ModalLayerProps } from '@/ui/shared/modal/ModalLayer';
import { useLayerInsets } from '@/ui/shared/modal/useLayerInsets';

type NVLModalBasicProps = Pick<ModalLayerProps, 'role' | 'aria-label'> & {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** Called in place of `setVisible` when the member closes the overlay. */
  onToggleVisible?: () => void;
  onModalHide?: () => void;
  children?: ReactNode;
};

/** Darkens the screen and puts its content against the bottom edge. */
export function NVLModalBasic({
  visible,
  setVisible,
  onToggleVisible,
  onModalHide,
  ...layer
}: NVLModalBasicProps) {
  const { top } = useLayerInsets();
  return (
    <ModalLayer
      {...layer}
      visible={visible}
      onClose={() => (onToggleVisible ? onToggleVisible() : setVisible(!visible))}
      onHidden={() => onModalHide?.()}
      backdropColor="#000000e6"
      hidesBackdropFirst
      direction="down"
      style={[styles.screen, { paddingTop: top }]}
    />
  );
}

const styles = StyleSheet.create({ screen: { justifyContent: 'flex-end' } });
