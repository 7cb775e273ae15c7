import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { choosePictureFile } from './browser/choosePictureFile';
import { openCamera, scanCamera, stopCamera } from './browser/scanCamera';

/** False also where there is no camera. */
export const requestCameraPermission = (): Promise<boolean> =>
  openCamera()
    .then(stopCamera)
    .then(
      () => true,
      () => false,
    );

/** A browser names its cameras only to a page that may use them. */
export async function hasCameraPermission(): Promise<boolean> {
  const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
  return devices.some(({ kind, label }) => kind === 'videoinput' && label !== '');
}

type QRScannerProps = Pick<ViewProps, 'style'> & { onRead(text: string): void };

export function QRScanner({ onRead, style }: QRScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onRead);
  useEffect(() => (video.current ? scanCamera(video.current, report) : undefined), []);
  return (
    <View style={style}>
      <video ref={video} autoPlay muted playsInline style={previewStyle} />
    </View>
  );
}

/**
 * Reads the code in a picture that the member chooses. Resolves with null when they cancel, and
 * rejects when the file holds no code.
 */
export const readQRFromFile: (() => Promise<string | null>) | undefined = async () => {
  const file = await choosePictureFile();
  if (!file) return null;
  const { readQRInFile } = await import('./browser/readQR');
  return readQRInFile(file);
};

const previewStyle = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;
