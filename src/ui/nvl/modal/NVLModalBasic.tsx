import { StyleSheet } from 'react-native';
import { BasicModal, type BasicModalProps } from '@/ui/shared/modal/BasicModal';
import { useLayerInsets } from '@/ui/shared/modal/useLayerInsets';

/** Darkens the screen and puts its content against the bottom edge. */
export function NVLModalBasic(props: BasicModalProps) {
  const { top } = useLayerInsets();
  return (
    <BasicModal
      {...props}
      backdropColor="#000000e6"
      direction="down"
      style={[styles.screen, { paddingTop: top }]}
    />
  );
}

const styles = StyleSheet.create({ screen: { justifyContent: 'flex-end' } });
