import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { jpegQuality, type PickedPicture, type PictureRequest } from './pickedPicture';

/**
 * Lets the member take or choose a photo and crop it. Resolves with null when they cancel; rejects
 * when the permission is refused or the file is no picture.
 */
export async function pickPicture(request: PictureRequest): Promise<PickedPicture | null> {
  const { source, size, frame } = request;
  // The camera asks for its permission by itself, and the gallery needs none.
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({
    mediaTypes: 'images',
    allowsEditing: true,
    aspect: [1, 1],
    shape: frame === 'round' ? 'oval' : 'rectangle',
  });
  if (!assets?.[0]) return null;

  const context = ImageManipulator.manipulate(assets[0].uri).resize({ width: size, height: size });
  const image = await context.renderAsync().finally(() => context.release());
  const { uri, base64 } = await image
    .saveAsync({ format: SaveFormat.JPEG, compress: jpegQuality, base64: true })
    .finally(() => image.release());
  return { path: uri, mime: 'image/jpeg', src: `data:image/jpeg;base64,${base64}` };
}
