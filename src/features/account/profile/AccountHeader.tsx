/*
 * Shows the member's name, email and photo, and lets the photo be changed or deleted. A press
 * opens the photo menu, and the choice goes through one save action to a callback of the header. A
 * new picture is uploaded first and its URL is then written to the profile; a deletion writes
 * null. While the save runs, the editor is disabled and shows progress over the photo.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { showFailure } from '@/features/shared/showFailure';
import { usePhotoMenu } from '@/features/shared/usePhotoMenu';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { PickedPicture } from '@/platform/pickedPicture';
import {
  type Athlete,
  type AthleteChange,
  avatarUploadCreate,
  getFullName,
} from '@/stores/account/athleteApi';
import { PVLBadgeIconWrapper } from '@/ui/pvl/badges/PVLBadgeWrapper';
import { ProgressPill } from '@/ui/pvl/progress/PVLProgress';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { RoundedAvatarPlaceholder } from './RoundedAvatarPlaceholder';

type AccountHeaderProps = {
  /**
   * Undefined until the profile has loaded; the photo then falls back to the placeholder.
   */
  account?: Athlete;
  updateAthleteData: (change: AthleteChange) => Promise<void>;
};

/** The top of the profile: who the member is, and their photo. */
export function AccountHeader({ account, updateAthleteData }: AccountHeaderProps) {
  const uploadAvatar = async ({ mime, src }: PickedAvatar) => {
    // The upload must finish first, since it yields the URL to store. If it fails, the error
    // leaves this function before the profile is touched.
    const { url } = await avatarUploadCreate(mime, src)[0];
    await updateAthleteData({ avatarURL: url });
  };
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <PVLLabel empty tag="h5" numberOfLines={2}>
          {getFullName(account)}
        </PVLLabel>
        <PVLLabel tag="b1" odd="t2">
          {account?.email}
        </PVLLabel>
      </View>
      <RoundedAvatarEditor
        imageUri={account?.avatarURL}
        onAvatarChange={uploadAvatar}
        onAvatarDelete={() => updateAthleteData({ avatarURL: null })}
      />
    </View>
  );
}

type PickedAvatar = Pick<PickedPicture, 'mime' | 'src'>;

/** The editor waits while a promise that a callback returns is pending. */
type RoundedAvatarEditorProps = {
  /**
   * Null, undefined and an empty string all lead to the placeholder.
   */
  imageUri?: string | null;
  onAvatarChange: (avatar: PickedAvatar) => unknown;
  onAvatarDelete: () => unknown;
};

const size = 96;
/**
 * Size of the picked picture, apart from the layout size above: 512 pixels fill the 96-point
 * circle up to a screen scale of 5, which needs 480.
 */
const pictureSizeInPixels = 512;

function RoundedAvatarEditor({
  imageUri,
  onAvatarChange,
  onAvatarDelete,
}: RoundedAvatarEditorProps) {
  const { localText } = useTranslation('RoundedAvatar');
  const choosePhoto = usePhotoMenu(localText, { size: pictureSizeInPixels, frame: 'round' });
  // Null stands for deletion, so both cases share one busy state and one failure handler. The
  // callback's promise is returned, which keeps the action running until the change is saved.
  const [save, isSaving] = useAction(
    async (avatar: PickedAvatar | null) => (avatar ? onAvatarChange(avatar) : onAvatarDelete()),
    showFailure,
  );

  const edit = async () => {
    const choice = await choosePhoto();
    // A choice without a value, as when the picker is cancelled, saves nothing. Errors of the save
    // go to the action's own handler, while the catch at the press covers the menu and the picker.
    if (choice) save(choice === 'delete' ? null : { mime: choice.mime, src: choice.src });
  };

  // Presses are disabled during a save, so a second change cannot overtake the first.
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
 * A radius of half the size, 48 of 96, makes the circle. The hidden overflow clips both the
 * picture and the progress layer to it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
  circle: { width: size, height: size, borderRadius: size / 2, borderWidth: 1, overflow: 'hidden' },
  picture: { flex: 1 },
  progress: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
