import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSeparator';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { BiometricChartController } from './BiometricChartController';
import { ContextDataChart, useContextDataChart } from './ContextDataChart';
import { TimeBezierLineChart } from './TimeBezierLineChart';

function BiometricChart() {
  const chart = useContextDataChart();
  if (chart.error) return <LoadState error={chart.error} onRetry={chart.reload} />;
  return (
    <TimeBezierLineChart
      data={chart.data}
      isLoading={chart.isLoading}
      legends={chart.legends}
      selectedDotIndex={chart.selectedDotIndex}
      onSelectedDotIndex={chart.setSelectedDotIndex}
      showZoomDays={chart.showZoomDays}
    />
  );
}

export function BiometricChartScreen({ route }: ScreenProps<'BiometricChartScreen'>) {
  const { type } = route.params;
  const { mainClubId } = useContextSession();
  if (!mainClubId) return null;
  return (
    <NVLScreen style={styles.screen}>
      <ContextDataChart key={`${mainClubId} ${type}`} clubId={mainClubId} type={type}>
        <ViewKeyboardHider style={styles.chart}>
          <BiometricChart />
        </ViewKeyboardHider>
        <NVLSeparator />
        <BiometricChartController />
      </ContextDataChart>
    </NVLScreen>
  );
}

const styles = StyleSheet.create({ screen: { justifyContent: 'flex-start' }, chart: { flex: 1 } });
