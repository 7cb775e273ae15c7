import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { toFixedLocal } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButtonRound } from '@/ui/nvl/buttons/NVLButtonRound';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLLoaderWrapper';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { BiometricControllerEditDot } from './BiometricControllerEditDot';
import { useContextDataChart } from './ContextDataChart';
import { type ChartPoint, noDot } from './chartPoints';
import { usePointEditing } from './usePointEditing';

function BiometricChartControllerHome({ point }: { point?: ChartPoint }) {
  const { closeLabel } = useTranslation('NVLLineInformation').localText;
  const { unit, setSelectedDotIndex } = useContextDataChart();
  return (
    <View aria-live="polite" style={styles.panel}>
      {point && (
        <>
          <NVLViewSurface style={styles.point}>
            <NVLLabel themeShade="surface" style={styles.date}>
              {DateUtils.format(point.date, 'LL')}
            </NVLLabel>
            <NVLLabel themeShade="surface" style={styles.value}>
              {toFixedLocal(point.value) + unit}
            </NVLLabel>
          </NVLViewSurface>
          <NVLButtonRound
            aria-label={closeLabel}
            iconProps={{ name: 'close' }}
            themeShade="surface"
            onPress={() => setSelectedDotIndex(noDot)}
          />
        </>
      )}
    </View>
  );
}

/** The buttons under the chart, or the editor that takes their place. */
export function BiometricChartController() {
  const { localText } = useTranslation('AssessmentButtons');
  const { unit, error, isLoading, showZoomDays, setShowZoomDays } = useContextDataChart();
  const editing = usePointEditing();
  const { selected, template, isSaving, isDeleting } = editing;

  return (
    <NVLLoaderWrapper isLoading={isLoading || isSaving || isDeleting} style={styles.controller}>
      {template ? (
        <BiometricControllerEditDot
          defaultTemplate={template}
          unit={unit}
          isSaving={isSaving}
          onBackPress={editing.closeEditor}
          onEditPoint={editing.save}
        />
      ) : (
        <View style={styles.home}>
          <View style={styles.buttons}>
            <NVLButtonRound
              aria-label={localText.periods}
              iconProps={{ name: 'clock' }}
              onPress={() => setShowZoomDays(!showZoomDays)}
            />
            <NVLButtonRound
              aria-label={selected ? localText.editMeasurement : localText.addMeasurement}
              iconProps={{ name: selected ? 'pencil' : 'plus' }}
              isDisabled={isLoading || isDeleting || Boolean(error)}
              onPress={editing.openEditor}
            />
            <NVLButtonRound
              aria-label={localText.deleteMeasurement}
              iconProps={{ name: 'delete' }}
              isDisabled={!selected}
              onPress={() => editing.deleteSelected()}
            />
          </View>
          <BiometricChartControllerHome point={selected} />
        </View>
      )}
    </NVLLoaderWrapper>
  );
}

const styles = StyleSheet.create({
  controller: { flexGrow: 0 },
  home: { padding: 16, gap: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
  panel: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 76 },
  point: { flex: 1, gap: 2, paddingHorizontal: 16, paddingVertical: 10 },
  date: { fontSize: 14, textAlign: 'left' },
  value: { fontSize: 24, fontWeight: '700', textAlign: 'left' },
});
