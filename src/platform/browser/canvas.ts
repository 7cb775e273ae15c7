/** A canvas to draw on. A `background` shows through the transparent parts of what is drawn. */
export function createCanvas(width: number, height: number, background?: string) {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('The browser has no canvas');
  context.imageSmoothingQuality = 'high';
  if (background) {
    context.fillStyle = background;
    context.fillRect(0, 0, width, height);
  }
  return context;
}

/** Encodes a canvas as a file, and returns its local address. */
export const saveCanvas = (canvas: HTMLCanvasElement, type: string, quality?: number) =>
  new Promise<string>((resolve, reject) =>
    canvas.toBlob(
      (blob) =>
        blob ? resolve(URL.createObjectURL(blob)) : reject(new Error('The picture is empty')),
      type,
      quality,
    ),
  );
