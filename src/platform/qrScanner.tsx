import { Camera, CameraView } from 'expo-camera';
import type { ViewProps } from 'react-native';

export const requestCameraPermission = async (): Promise<boolean> =>
  (await Camera.requestCameraPermissionsAsync()).granted;

export const hasCameraPermission = async (): Promise<boolean> =>
  (await Camera.getCameraPermissionsAsync()).granted;

type QRScannerProps = Pick<ViewProps, 'style'> & { onRead(text: string): void };

/** The back camera, on while mounted. It reports a code again and again while that is in view. */
export function QRScanner({ onRead, style }: QRScannerProps) {
  return (
    <CameraView
      style={style}
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      // `data` is a short form to be shown, and may leave out parts of the text.
      onBarcodeScanned={({ data, raw = data }) => onRead(raw)}
    />
  );
}

/** Only a browser has it, where there may be no camera. */
export const readQRFromFile: (() => Promise<string | null>) | undefined = undefined;
