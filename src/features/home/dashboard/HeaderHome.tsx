import { StyleSheet, View } from 'react-native';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { useAthlete } from '@/stores/athlete/useAthlete';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { headingProps } from '@/ui/shared/layout/headingProps';
import { AttendanceInformation4 } from './AttendanceInformation4';
import { MemberAreaTicketWidget } from './MemberAreaTicketWidget';
import { NotificationIconNav } from './NotificationIconNav';

export function HeaderHome() {
  const { localText } = useTranslation('HeaderHome');
  const { mainClubId } = useContextSession();
  const athlete = useAthlete();
  const name = fillString(localText.helloAthlete2, athlete ? (athlete.firstname ?? '') : '…');
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View
          {...headingProps(1)}
          accessible
          aria-label={`${localText.helloAthlete1} ${name}`}
          style={styles.greeting}
        >
          <NVLLabel style={styles.hello}>{`${localText.helloAthlete1} `}</NVLLabel>
          <NVLLabel numberOfLines={1} style={styles.name}>
            {name}
          </NVLLabel>
        </View>
        <View style={styles.status}>
          <NotificationIconNav />
          <AttendanceInformation4 clubId={mainClubId} />
        </View>
      </View>
      <MemberAreaTicketWidget />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingTop: 24 },
  row: { flexDirection: 'row', gap: 16 },
  greeting: { flex: 1 },
  hello: { fontSize: 14, lineHeight: 20, fontWeight: '700', textAlign: 'left' },
  name: { fontSize: 24, lineHeight: 32, fontWeight: '700', textAlign: 'left' },
  status: { alignItems: 'flex-end', gap: 6 },
});
