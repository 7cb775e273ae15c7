/*
 * Shows the chart of one measurement type for the member's main club, with a bar of periods below
 * it and the controller under a separator. The points, the selection and the load state come from
 * ContextDataChart, which the chart and the controller share. TimeBezierLineChart cuts the series
 * down to the chosen period and translates dot indexes between the whole series and the visible
 * part. The chosen period is stored, so the next visit starts with it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { initStorageManager } from '@/app/StorageManager';
import { useContextSession } from '@/app/session';
import { toFixedLocal } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSurface';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { ViewKeyboardHider } from '@/ui/shared/keyboard/ViewKeyboardHider';
import { BezierLineChart } from './BezierLineChart';
import { BiometricChartController } from './BiometricChartController';
import { ContextDataChart, useContextDataChart } from './ContextDataChart';
import {
  type ChartPoint,
  noDot,
  pointsInWindow,
  zoomDays,
  zoomDaysChoice,
} from './measurementPoints';

function BiometricChart() {
  const chart = useContextDataChart();
  // A failed load replaces the chart alone. The controller is a sibling further down and stays on
  // the screen.
  if (chart.load.error) return <LoadState load={chart.load} />;
  return (
    <TimeBezierLineChart
      data={chart.data}
      isLoading={chart.load.isLoading}
      legends={chart.legends}
      selectedDotIndex={chart.selectedDotIndex}
      onSelectedDotIndex={chart.setSelectedDotIndex}
      showZoomDays={chart.showZoomDays}
    />
  );
}

/**
 * Draws nothing without a main club. The key on the provider joins club and type, so a change of
 * either mounts it anew and drops the edited points, the selection and the lock of the former
 * series.
 */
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

type TimeBezierLineChartProps = {
  /** Oldest first. */
  data: ChartPoint[];
  /** Holds back the texts of an empty chart. */
  isLoading: boolean;
  legends: string[];
  yAxisSuffix?: string;
  /**
   * Counts in the whole of data, not in the visible part; noDot when nothing is selected.
   */
  selectedDotIndex: number;
  onSelectedDotIndex: (index: number) => void;
  showZoomDays: boolean;
};

const storage = initStorageManager();

/** The newest points of a series, over a period that the member chooses. */
function TimeBezierLineChart({
  data,
  isLoading,
  selectedDotIndex,
  onSelectedDotIndex,
  showZoomDays,
  ...chart
}: TimeBezierLineChartProps) {
  const { pastDay } = useTranslation('TimeBezierLineChart').localText;
  // Read once per mount. A later choice is not read back from here but held in the state below.
  const { value: stored } = useLoad(() => storage.getTimeBezierLineChartLastZoomDays(), []);
  const [chosen, setChosen] = useState<number>();
  // A choice made on this screen wins over the stored one. Until the stored number has loaded, or
  // if it is no integer, the week applies.
  const days = chosen ?? (Number.isInteger(stored) ? Number(stored) : zoomDays.week);
  const visible = pointsInWindow(data, days);
  // Points are dropped from the old end only, because data is sorted by date, so one offset
  // converts every index. With 10 points of which 7 are visible it is 3: series index 5 is drawn
  // as dot 2, and a press on dot 2 reports 5. A selected point that is hidden, or noDot, becomes
  // negative and matches no dot. A negative index coming back must turn into noDot first, or 3 +
  // -1 would select the hidden point 2.
  const hiddenCount = data.length - visible.length;

  // Clears the selection first, as the selected dot may lie outside the new period. While the
  // selection is locked, the context ignores that call.
  const choose = (next: number) => {
    onSelectedDotIndex(noDot);
    setChosen(next);
    storage.setTimeBezierLineChartLastZoomDays(next);
  };

  return (
    <>
      <View style={styles.chart}>
        {!isLoading && (
          <BezierLineChart
            {...chart}
            data={visible}
            formatYLabel={toFixedLocal}
            selectedDotIndex={selectedDotIndex - hiddenCount}
            onSelectedDotIndex={(index) =>
              onSelectedDotIndex(index < 0 ? noDot : hiddenCount + index)
            }
          />
        )}
      </View>
      {showZoomDays && (
        <View style={styles.bar}>
          {zoomDaysChoice.map((choice) => (
            <NVLButton
              key={choice}
              title={`${choice}${pastDay}`}
              hideLoader
              unfilledStyle={choice === days}
              aria-pressed={choice === days}
              onPress={() => choose(choice)}
              style={styles.button}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-start' },
  chart: { flex: 1 },
  bar: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  // With large text "365 D" needs more than a quarter of the row.
  button: { flexGrow: 1, flexShrink: 1, minWidth: 64, paddingHorizontal: 4 },
});
