/*
 * Shows the camera for scanning a machine's code. useMachineScan holds the state and both
 * handlers, so the screen only passes them to the camera and shows the loader while a scan is
 * loading.
 */
import { StyleSheet } from 'react-native';
import { QRCodeCamera } from '@/features/shared/QRCodeCamera';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLLoaderWrapper';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { useMachineScan } from './useMachineScan';

export function QRCodeScreen() {
  const { isLoading, readCode, openSettings } = useMachineScan();
  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={isLoading} style={styles.fill}>
        <QRCodeCamera onBarCodeRead={readCode} onParamMove={openSettings} />
      </NVLLoaderWrapper>
    </NVLScreen>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
