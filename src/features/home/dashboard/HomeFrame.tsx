import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MemberAreaDueHeader } from '@/features/shared/MemberAreaDueHeader';
import { WorkoutPerformCurrentWidget } from '@/features/shared/training/WorkoutPerformCurrentWidget';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useContextDue } from '@/stores/member-area/DueProvider';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { HeaderHome } from './HeaderHome';

type HomeFrameProps = {
  /** Mounts the banner also without a due, so that each visit asks for one. */
  checksDueOnFocus?: boolean;
  children: ReactNode;
};

/** What both homes have around their tiles: the banner, the header and the workout to resume. */
export function HomeFrame({ checksDueOnFocus = false, children }: HomeFrameProps) {
  const { top } = useSafeAreaInsets();
  const { due } = useContextDue();
  const { memberAreaEnabled } = useContextCustomView().customViewMap;
  const hasBanner = due && memberAreaEnabled;
  return (
    <NVLScreen disableSafeViewArea>
      {due || checksDueOnFocus ? <MemberAreaDueHeader style={{ paddingTop: top + 24 }} /> : null}
      <ScrollView contentContainerStyle={[styles.column, { paddingTop: hasBanner ? 0 : top }]}>
        <HeaderHome />
        {children}
      </ScrollView>
      <WorkoutPerformCurrentWidget />
    </NVLScreen>
  );
}

const styles = StyleSheet.create({
  column: { ...formColumn, gap: 24, paddingHorizontal: 24, paddingBottom: 64 },
});
