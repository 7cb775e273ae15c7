import { decodeQR } from 'qr/decode.js';
import { createCanvas } from './canvas';

const maxSide = 1600;

/** Throws when the picture holds no code. */
export function readQR(
  picture: CanvasImageSource,
  width: number,
  height: number,
  options?: Parameters<typeof decodeQR>[1],
): string {
  const scale = Math.min(1, maxSide / Math.max(width, height));
  const context = createCanvas(Math.round(width * scale), Math.round(height * scale), '#fff');
  const { canvas } = context;
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return decodeQR(context.getImageData(0, 0, canvas.width, canvas.height), options);
}

export async function readQRInFile(file: Blob): Promise<string> {
  const picture = await createImageBitmap(file);
  try {
    // Unlike a camera, a file offers no next frame, so it is worth more time.
    return readQR(picture, picture.width, picture.height, { timeLimit: 2000 });
  } finally {
    picture.close();
  }
}
