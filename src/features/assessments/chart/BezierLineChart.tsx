import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { chartLayout, columnOf, type Size } from './chartLayout';
import { noDot } from './chartPoints';
import { LineDrawing } from './LineDrawing';

type BezierLineChartProps = {
  data: { id: string; label: string; value: number }[];
  legends?: string[];
  yAxisSuffix?: string;
  /** Negative for none. */
  selectedDotIndex: number;
  onSelectedDotIndex: (index: number) => void;
  formatYLabel: (value: number) => string;
};

/** A smoothed line with a dot to press for each value. It fills the room that it is given. */
export function BezierLineChart(props: BezierLineChartProps) {
  const { localText } = useTranslation('BezierLineChart');
  const [size, setSize] = useState<Size>();
  const isEmpty = props.data.length === 0;
  return (
    <View style={styles.fill}>
      <View style={styles.legend}>
        <NVLIcon name="circle" size={12} themeShadeAlt="c2" />
        <NVLLabel headingLevel={2} style={styles.legendText}>
          {props.legends?.join(' · ')}
        </NVLLabel>
      </View>
      <View
        style={styles.plot}
        onLayout={({ nativeEvent: { layout } }) =>
          setSize({ width: layout.width, height: layout.height })
        }
      >
        {isEmpty && (
          <View style={styles.empty}>
            <NVLIcon name="chart-bell-curve-cumulative" size={48} themeShadeAlt="c2" />
            <NVLLabel style={styles.emptyTitle}>{localText.emptyData1}</NVLLabel>
            <NVLLabel>{localText.emptyData2}</NVLLabel>
          </View>
        )}
        {!isEmpty && size && <Plot {...props} size={size} />}
      </View>
    </View>
  );
}

function Plot({
  data,
  size,
  yAxisSuffix = '',
  selectedDotIndex,
  onSelectedDotIndex,
  formatYLabel,
}: BezierLineChartProps & { size: Size }) {
  const layout = chartLayout(
    data.map(({ value }) => value),
    size,
  );
  const formatValue = (value: number) => formatYLabel(value) + yAxisSuffix;
  return (
    <View style={StyleSheet.absoluteFill}>
      <LineDrawing
        size={size}
        layout={layout}
        labels={data.map(({ label }) => label)}
        formatValue={formatValue}
        selectedDotIndex={selectedDotIndex}
      />
      {data.map(({ id, label, value }, index) => (
        <Pressable
          key={id}
          role="button"
          aria-label={`${label}: ${formatValue(value)}`}
          aria-pressed={index === selectedDotIndex}
          accessibilityState={{ selected: index === selectedDotIndex }}
          onPress={() => onSelectedDotIndex(index === selectedDotIndex ? noDot : index)}
          style={[styles.target, columnOf(layout, index)]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  plot: { flex: 1, overflow: 'hidden' },
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 30,
    paddingHorizontal: 16,
  },
  legendText: { fontSize: 14, fontWeight: '600' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  emptyTitle: { fontWeight: '600' },
  target: { position: 'absolute', top: 0 },
});
