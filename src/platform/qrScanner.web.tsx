import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { choosePictureFile } from './browser/files';

const scanIntervalInMs = 200;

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

const openCamera = async (): Promise<MediaStream> =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });

function stopCamera(stream: MediaStream): void {
  for (const track of stream.getTracks()) track.stop();
}

/** Shows the camera in `video` and reports the codes in view. Returns a function that stops it. */
function scanCamera(video: HTMLVideoElement, onRead: (text: string) => void): () => void {
  let isStopped = false;
  const opening = openCamera();

  async function readFrame(): Promise<string> {
    const { readQR } = await import('./browser/readQR');
    return readQR(video, video.videoWidth, video.videoHeight);
  }

  async function scan(stream: MediaStream): Promise<void> {
    video.srcObject = stream;
    while (!isStopped) {
      const text = await readFrame().catch(() => undefined); // Most frames hold no code.
      if (text !== undefined && !isStopped) onRead(text);
      await new Promise((resolve) => setTimeout(resolve, scanIntervalInMs));
    }
  }

  opening.then(scan, () => {});
  return () => {
    isStopped = true;
    opening.then(stopCamera, () => {});
  };
}

const previewStyle = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;
