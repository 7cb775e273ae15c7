import type { PickedPicture, PictureRequest } from '@/platform/pickedPicture';
import { pickPicture } from '@/platform/picturePicker';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';

type PhotoMenuTexts = {
  action: { camera: string; gallery: string; delete: string };
  closeLabel: string;
  chooseLabel: string;
};

/**
 * Offers to take, choose or delete a photo. The call resolves with null when the picker is
 * cancelled, and rejects when the menu is closed or the picker fails.
 */
export function usePhotoMenu(texts: PhotoMenuTexts, crop: Pick<PictureRequest, 'size' | 'frame'>) {
  const { displayActions } = useContextModal();
  return async ({ canDelete } = { canDelete: true }): Promise<PickedPicture | 'delete' | null> => {
    const actions = [
      { key: 'camera', title: texts.action.camera, iconL: 'camera' },
      { key: 'gallery', title: texts.action.gallery, iconL: 'camera-image' },
      { key: 'delete', title: texts.action.delete, iconL: 'camera-off', themeShade: 'sd' },
    ] as const;
    const { key } = await displayActions({
      actions: actions.filter((action) => canDelete || action.key !== 'delete'),
    });
    if (key === 'delete') return key;
    return pickPicture({
      ...crop,
      source: key,
      cancelLabel: texts.closeLabel,
      chooseLabel: texts.chooseLabel,
    });
  };
}
