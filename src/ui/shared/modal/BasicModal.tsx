import { ModalLayer, type ModalLayerProps } from './ModalLayer';

export type BasicModalProps = Pick<ModalLayerProps, 'role' | 'aria-label' | 'children'> & {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** Called in place of `setVisible` when the member closes the overlay. */
  onToggleVisible?: () => void;
  onModalHide?: () => void;
};

type Look = Pick<ModalLayerProps, 'backdropColor' | 'direction' | 'canSwipe' | 'style'>;

/** How the plain overlays of both kits open and close. */
export const BasicModal = ({
  visible,
  setVisible,
  onToggleVisible,
  onModalHide,
  ...layer
}: BasicModalProps & Look) => (
  <ModalLayer
    {...layer}
    visible={visible}
    onClose={() => (onToggleVisible ? onToggleVisible() : setVisible(!visible))}
    onHidden={() => onModalHide?.()}
    hidesBackdropFirst
  />
);
