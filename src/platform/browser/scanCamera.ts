const scanIntervalInMs = 200;

export const openCamera = async (): Promise<MediaStream> =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });

export function stopCamera(stream: MediaStream): void {
  for (const track of stream.getTracks()) track.stop();
}

/** Shows the camera in `video` and reports the codes in view. Returns a function that stops it. */
export function scanCamera(video: HTMLVideoElement, onRead: (text: string) => void): () => void {
  let isStopped = false;
  const opening = openCamera();

  async function readFrame(): Promise<string> {
    const { readQR } = await import('./readQR');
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
