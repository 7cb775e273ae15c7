import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { PickedPicture } from '@/platform/pickedPicture';
import { pickPicture } from '@/platform/picturePicker';
import { PVLBadgeIconWrapper } from '@/ui/pvl/badges/PVLBadgeIconWrapper';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { ProgressPill } from '@/ui/pvl/progress/ProgressPill';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { RoundedAvatarPlaceholder } from './RoundedAvatarPlaceholder';

export type PickedAvatar = Pick<PickedPicture, 'mime' | 'src'>;

/** The editor waits while a promise that a callback returns is pending. */
type RoundedAvatarEditorProps = {
  imageUri?: string | null;
  onAvatarChange: (avatar: PickedAvatar) => unknown;
  onAvatarDelete: () => unknown;
};

const size = 96;
const pictureSizeInPixels = 512;

export function RoundedAvatarEditor({
  imageUri,
  onAvatarChange,
  onAvatarDelete,
}: RoundedAvatarEditorProps) {
  const { localText } = useTranslation('RoundedAvatar');
  const { displayActions } = useContextModal();
  const [save, isSaving] = useAction(async (avatar: PickedAvatar | null) =>
    avatar ? onAvatarChange(avatar) : onAvatarDelete(),
  );

  const edit = async () => {
    const { key } = await displayActions({
      actions: [
        { key: 'camera', title: localText.action.camera, iconL: 'camera' },
        { key: 'gallery', title: localText.action.gallery, iconL: 'camera-image' },
        { key: 'delete', title: localText.action.delete, iconL: 'camera-off', themeShade: 'sd' },
      ] as const,
    });
    if (key === 'delete') return save(null);
    const picture = await pickPicture({
      source: key,
      size: pictureSizeInPixels,
      frame: 'round',
      cancelLabel: localText.closeLabel,
      chooseLabel: localText.chooseLabel,
    });
    if (picture) save({ mime: picture.mime, src: picture.src });
  };

  return (
    <Touchable
      aria-label={localText.editLabel}
      aria-busy={isSaving}
      disabled={isSaving}
      // A closed sheet, a refused camera or an unreadable file leaves the avatar as it is.
      onPress={() => edit().catch(() => {})}
    >
      <PVLBadgeIconWrapper name="camera-outline">
        <PVLViewSurface themeShade="s3" themeShadeBorder="b1" style={styles.circle}>
          {imageUri ? (
            <Image source={{ uri: imageUri }} accessibilityLabel="" style={styles.picture} />
          ) : (
            <RoundedAvatarPlaceholder />
          )}
          {isSaving ? (
            <View style={styles.progress}>
              <ProgressPill />
            </View>
          ) : null}
        </PVLViewSurface>
      </PVLBadgeIconWrapper>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: { width: size, height: size, borderRadius: size / 2, borderWidth: 1, overflow: 'hidden' },
  picture: { flex: 1 },
  progress: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
