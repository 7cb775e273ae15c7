import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PlanningHeader, startOfDay } from '../PlanningHeader';
import { OpenSlotList } from './OpenSlotList';

export function OpenSlotScreen() {
  const [selectedDate, setSelectedDate] = useState(() => startOfDay());
  return (
    <PVLScreen themeShade="s1">
      <PlanningHeader selectedDate={selectedDate} setSelectedDate={setSelectedDate} />
      <PVLViewSurface themeShade="s2" style={styles.list}>
        <OpenSlotList selectedDate={selectedDate} />
      </PVLViewSurface>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  list: {
    flex: 1,
    marginTop: 12,
    overflow: 'hidden',
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
});
