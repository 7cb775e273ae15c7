/*
 * Greets the member with avatar and first name, in one row that opens the account screen. It
 * renders without an athlete as well, with no picture address and no name.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useAthlete } from '@/stores/athlete/useAthlete';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { RoundedAvatar } from './RoundedAvatar';

export function AccountGreeting({ style }: { style?: StyleProp<ViewStyle> }) {
  const { localText } = useTranslation('AccountGreeting');
  const athlete = useAthlete();
  // The caller's style comes last and so overrides the row's. The inner label is nested in the
  // outer one, so greeting and name form a single line that is cut as a whole. JSX drops the line
  // break between them, so any space has to be part of the greeting text.
  return (
    <Touchable onPress={() => openRoute('AccountScreen')} style={[styles.row, style]}>
      <RoundedAvatar imageUri={athlete?.avatarURL} />
      <PVLLabel tag="s1" numberOfLines={1}>
        <PVLLabel tag="s1" odd="t2">
          {localText.greeting}
        </PVLLabel>
        {athlete?.firstname}
      </PVLLabel>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
});
