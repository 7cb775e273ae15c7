/*
 * Shows a round photo that opens a menu on a press, and passes the picked picture or the deletion
 * to its callbacks. It stores nothing itself: the photo shown is the one the parent passes in, so
 * a change appears once the parent has updated that. During a save it takes no presses and lays a
 * progress sign over the photo.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { showFailure } from '@/features/shared/showFailure';
import { usePhotoMenu } from '@/features/shared/usePhotoMenu';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { PickedPicture } from '@/platform/pickedPicture';
import { PVLBadgeIconWrapper } from '@/ui/pvl/badges/PVLBadgeIconWrapper';
import { ProgressPill } from '@/ui/pvl/progress/ProgressPill';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { RoundedAvatarPlaceholder } from './RoundedAvatarPlaceholder';

export type PickedAvatar = Pick<PickedPicture, 'mime' | 'src'>;

/** The editor waits while a promise that a callback returns is pending. */
type RoundedAvatarEditorProps = {
  /**
   * A missing, null or empty address shows the placeholder.
   */
  imageUri?: string | null;
  onAvatarChange: (avatar: PickedAvatar) => unknown;
  onAvatarDelete: () => unknown;
};

const size = 96;
/**
 * Asked of the photo menu in pixels, while the size above is in layout points. On a screen of
 * scale 3 the circle needs 288 pixels, well within 512.
 */
const pictureSizeInPixels = 512;

export function RoundedAvatarEditor({
  imageUri,
  onAvatarChange,
  onAvatarDelete,
}: RoundedAvatarEditorProps) {
  const { localText } = useTranslation('RoundedAvatar');
  const choosePhoto = usePhotoMenu(localText, { size: pictureSizeInPixels, frame: 'round' });
  // One action serves both cases, with null for deletion, so they share the busy state and cannot
  // run side by side from this button.
  const [save, isSaving] = useAction(
    async (avatar: PickedAvatar | null) => (avatar ? onAvatarChange(avatar) : onAvatarDelete()),
    showFailure,
  );

  const edit = async () => {
    const choice = await choosePhoto();
    // Nothing chosen means nothing saved. Only mime and src are passed on, which is all that the
    // callback's type promises.
    if (choice) save(choice === 'delete' ? null : { mime: choice.mime, src: choice.src });
  };

  // The catch handles errors from choosing a photo, such as a refused camera. A failed save
  // reaches showFailure through the action instead.
  return (
    <Touchable
      aria-label={localText.editLabel}
      aria-busy={isSaving}
      disabled={isSaving}
      onPress={() => edit().catch(showFailure)}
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

/**
 * The circle clips its content, so the picture and the progress layer, which fills the whole
 * circle, need no rounding of their own.
 */
const styles = StyleSheet.create({
  circle: { width: size, height: size, borderRadius: size / 2, borderWidth: 1, overflow: 'hidden' },
  picture: { flex: 1 },
  progress: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
