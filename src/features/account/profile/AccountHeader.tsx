import { StyleSheet, View } from 'react-native';
import type { Athlete, AthleteChange } from '@/stores/athlete/athleteApi';
import { avatarUploadCreate } from '@/stores/athlete/avatarApi';
import { getFullName } from '@/stores/athlete/getFullName';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { type PickedAvatar, RoundedAvatarEditor } from './RoundedAvatarEditor';

type AccountHeaderProps = {
  account?: Athlete;
  updateAthleteData: (change: AthleteChange) => Promise<void>;
};

/** The top of the profile: who the member is, and their photo. */
export function AccountHeader({ account, updateAthleteData }: AccountHeaderProps) {
  const uploadAvatar = async ({ mime, src }: PickedAvatar) => {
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
});
