/*
 * Offers a row of buttons for phone, email and website, as far as the club has them, followed by
 * an invitation that the custom view can hide. Each button passes the club's own value to the
 * function named in the table.
 */
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { callPhoneNumber, sendEmail } from '@/platform/composers';
import type { Club } from '@/stores/club/clubApi';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { NVLButtonBlock } from '@/ui/nvl/buttons/NVLButtonBlock';
import { openURL } from '@/ui/shared/links/openURL';

const accent = { themeShadeAlt: 'c2' } as const;

/**
 * The phone has a shade of its own, while the others share the accent with the invitation.
 */
const contacts = [
  {
    field: 'phone',
    label: 'labelPhone',
    icon: 'phone',
    shades: { themeShade: 'c1' },
    open: callPhoneNumber,
  },
  {
    field: 'contactEmail',
    label: 'labelEmail',
    icon: 'email',
    shades: accent,
    // Adapts sendEmail to the single string that every entry's open function is called with.
    open: (to: string) => sendEmail({ to }),
  },
  { field: 'website', label: 'labelWebsite', icon: 'web', shades: accent, open: openURL },
] as const;

/** The ways to reach the club, and to tell a friend about it. */
export function ContactView({ clubInfo }: { clubInfo: Club }) {
  const { localText } = useTranslation('ContactView');
  const { clubDetail0HideInvitation } = useContextCustomView().customViewMap;
  // Blank and missing values both drop out here, so a button never opens an empty address.
  const offered = contacts.filter(({ field }) => clubInfo[field]);
  // With the invitation allowed the row remains even for a club without contacts.
  if (offered.length === 0 && clubDetail0HideInvitation) return null;
  return (
    <View style={styles.row}>
      {offered.map(({ field, label, icon, shades, open }) => (
        <NVLButtonBlock
          {...shades}
          key={field}
          title={localText[label]}
          iconProps={{ name: icon }}
          onPress={() => open(String(clubInfo[field]))}
          style={styles.button}
        />
      ))}
      {clubDetail0HideInvitation ? null : (
        <NVLButtonBlock
          {...accent}
          title={localText.labelInvite}
          iconProps={{ name: 'send' }}
          onPress={() => openRoute('InviteScreen')}
          style={styles.button}
        />
      )}
    </View>
  );
}

/**
 * Equal flex lets one button fill the row or four share it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, paddingHorizontal: 4 },
});
