import { choosePictureFile } from './browser/files';
import type { PickedPicture, PictureRequest } from './pickedPicture';

/** A phone's browser opens its camera; on a desk both sources are the file dialog. */
export async function pickPicture(request: PictureRequest): Promise<PickedPicture | null> {
  const file = await choosePictureFile({ prefersCamera: request.source === 'camera' });
  if (!file) return null;
  const { cropPicture } = await import('./browser/cropPicture');
  return cropPicture(file, request);
}
