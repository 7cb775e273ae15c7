export type PictureRequest = {
  source: 'camera' | 'gallery';
  /** Width and height of the result, in pixels. */
  size: number;
  /** The frame in which the member crops. The result is a square either way. */
  frame: 'round' | 'square';
  /** For the cropper's buttons in a browser. Android's cropper has its own. */
  cancelLabel: string;
  chooseLabel: string;
};

export type PickedPicture = {
  /** A local address that picture components can show. */
  path: string;
  mime: 'image/jpeg';
  /** The picture as a data URL, for an upload. */
  src: string;
};

export const jpegQuality = 0.85;
