import { useState } from 'react';
import type { ScreenProps } from '@/app/navigation/routes';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PlanningHeader, startOfDay } from '../PlanningHeader';
import { PlanningExternalLink } from './PlanningExternalLink';
import { PlanningFilterHeader } from './PlanningFilterHeader';
import { SeanceList } from './SeanceList';

export function PlanningScreen({ route }: ScreenProps<'PlanningScreen'>) {
  const [selectedDate, setSelectedDate] = useState(() =>
    startOfDay(route.params?.initialSelectedDate),
  );
  const [contentCount, setContentCount] = useState(0);
  return (
    <PVLScreen themeShade="s1">
      <PlanningHeader selectedDate={selectedDate} setSelectedDate={setSelectedDate} />
      <PlanningFilterHeader contentCount={contentCount} />
      <PlanningExternalLink />
      <SeanceList selectedDate={selectedDate} setContentCount={setContentCount} />
    </PVLScreen>
  );
}
