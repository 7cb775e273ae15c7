import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { LittleProgress } from './PVLProgress';

/** The wait of a screen that first has to learn where it leads. */
export function ScreenLoading() {
  const { top } = useSafeAreaInsets();
  return (
    <PVLScreen disableSafeViewArea>
      <LittleProgress size="large" style={{ marginTop: top + 80 }} />
    </PVLScreen>
  );
}
