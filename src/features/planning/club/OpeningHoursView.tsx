/*
 * Shows one of three weekly timetables of a club, chosen with tab buttons. The chosen tab is the
 * only state: it picks a field of the club, and the rows are worked out from that field on each
 * render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Club } from '@/stores/club/clubApi';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { ClubCard } from './ClubCard';
import { listHours } from './listHours';

/**
 * Each entry serves as a field name of the club and as a key of the localized texts, so a new tab
 * needs both.
 */
const tabs = ['openingHours', 'receptionHours', 'coachHours'] as const;

export function OpeningHoursView({ clubInfo }: { clubInfo: Club }) {
  const { localText } = useTranslation('OpeningHoursView');
  const [tab, setTab] = useState<(typeof tabs)[number]>(tabs[0]);
  // A field that is no array gives an empty list, which brings up the missing-hours text. With
  // ['9-17', '', '10-12'] the rows are mondays and wednesdays.
  const days = listHours(clubInfo[tab]);
  return (
    <ClubCard title={localText.labelTimeTable}>
      <PVLTabButtons
        options={tabs.map((value) => ({ value, label: localText[value] }))}
        initialValue={tabs[0]}
        onValueChange={setTab}
      />
      {days.map(({ day, hours }) => (
        <View key={day} accessible style={styles.row}>
          <NVLLabel style={styles.day}>{localText[day]}</NVLLabel>
          <NVLLabel style={styles.hours}>{hours}</NVLLabel>
        </View>
      ))}
      {days.length === 0 ? (
        <NVLLabel style={styles.missing}>{localText.missingHours}</NVLLabel>
      ) : null}
    </ClubCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  day: { fontSize: 14 },
  hours: { flex: 1, fontSize: 14, fontWeight: '600', textAlign: 'right' },
  missing: { paddingVertical: 16, fontSize: 14, textAlign: 'center' },
});
