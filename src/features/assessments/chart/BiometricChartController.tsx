/*
 * Lets a member add, change and delete the measurements of a chart. The points, the selected index
 * and its lock live in the chart context; `usePointEditing` adds a `template`, whose presence
 * swaps the buttons for the editor. The editor hands its measurement to `save`, which picks `edit`
 * for a template with an id and `add` otherwise, and closes the editor once the server has
 * accepted. When a save fails, the error goes to `showFailure` and the editor stays open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { newObjectId } from '@/app/http/newObjectId';
import { mapAnswer } from '@/app/loading/pending';
import { sendOnce } from '@/app/loading/sendOnce';
import { useAction } from '@/app/loading/useAction';
import { showFailure } from '@/features/shared/showFailure';
import { DateUtils } from '@/localization/DateUtils';
import { toFixedLocal } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  clientBiometricDelete,
  clientBiometricPatch,
  clientBiometricPost,
  clientBiometricSearch,
} from '@/stores/assessments/assessmentApi';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLButtonRound } from '@/ui/nvl/buttons/NVLButtonRound';
import { NVLDatePicker } from '@/ui/nvl/dates/NVLDatePicker';
import type { TypedDate } from '@/ui/nvl/dates/typedDate';
import { NVLFloatInput } from '@/ui/nvl/inputs/NVLFloatInput';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { useContextDataChart } from './ContextDataChart';
import { type ChartPoint, noDot, toChartPoint, withPoint } from './measurementPoints';

/**
 * The live region stays mounted without a point, so that screen readers can announce the
 * measurement when one is selected.
 */
function BiometricChartControllerHome({ point }: { point?: ChartPoint }) {
  const closeLabel = useTranslation('General').localText.close;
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
  const { unit, load, showZoomDays, setShowZoomDays } = useContextDataChart();
  const editing = usePointEditing();
  const { selected, template, isSaving, isDeleting } = editing;

  return (
    <NVLLoaderWrapper
      isLoading={load.isLoading || isSaving || isDeleting}
      style={styles.controller}
    >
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
              isDisabled={load.isLoading || isDeleting || Boolean(load.error)}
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

type BiometricControllerEditDotProps = {
  defaultTemplate: EditorTemplate;
  unit: string;
  isSaving: boolean;
  onBackPress: () => void;
  onEditPoint: (measurement: Measurement) => void;
};

/**
 * Start value for the first measurement of an empty chart; otherwise the editor begins with the
 * selected or the last value.
 */
const defaultValue = 5;

function BiometricControllerEditDot({
  defaultTemplate,
  unit,
  isSaving,
  onBackPress,
  onEditPoint,
}: BiometricControllerEditDotProps) {
  const { localText } = useTranslation('BiometricControllerEditDot');
  const closeLabel = useTranslation('General').localText.close;
  // Kept as text so that half-typed input survives. `value` is parsed from it, and an empty field
  // gives NaN, which disables the button.
  const [text, setText] = useState(String(defaultTemplate.value ?? defaultValue));
  // Fixed when the editor opens, so a new entry keeps its moment through re-renders and repeated
  // tries.
  const [firstDate] = useState(() => new Date(defaultTemplate.date ?? Date.now()));
  const [date, setDate] = useState<Date | null>(firstDate);
  // Runs ahead of `date` while the field has the focus, which a press on the button leaves there.
  const [typed, setTyped] = useState<TypedDate>(firstDate);
  const value = Number.parseFloat(text);

  // A cleared date becomes `invalid`, which blocks saving both in `save` and through the disabled
  // button.
  const takeDate = (next: Date | null) => {
    setDate(next);
    setTyped(next ?? 'invalid');
  };
  const save = () => {
    // `typed` counts here rather than `date`, which may lag behind the text in the field.
    if (!(typed instanceof Date)) return;
    // The field knows no time of day, by which the points of one day keep their order.
    const isSameDay = DateUtils.date(typed).isSame(firstDate, 'day');
    // A point of 14:20 that stays on its day is saved with 14:20 again; another day takes the time
    // that the typed date carries.
    onEditPoint({ date: (isSameDay ? firstDate : typed).getTime(), value });
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.editor}>
      <View style={styles.row}>
        <NVLLabel headingLevel={2} style={styles.title}>
          {localText.title}
        </NVLLabel>
        <NVLButtonRound
          aria-label={closeLabel}
          iconProps={{ name: 'close' }}
          themeShade="surface"
          isDisabled={isSaving}
          onPress={onBackPress}
        />
      </View>
      <View style={styles.row}>
        <View style={styles.stepper}>
          <NVLFloatInput
            aria-label={unit}
            value={text}
            minValue={0}
            maxValue={1000}
            disabled={isSaving}
            onChange={setText}
          />
        </View>
        <NVLLabel style={styles.unit}>{unit}</NVLLabel>
      </View>
      <NVLDatePicker value={date} onTyping={setTyped} onDateChange={takeDate} />
      <NVLButton
        title={defaultTemplate.date === undefined ? localText.add : localText.edit}
        isLoading={isSaving}
        isDisabled={Number.isNaN(value) || !(typed instanceof Date)}
        onPress={save}
      />
    </ScrollView>
  );
}

type Measurement = Pick<ChartPoint, 'date' | 'value'>;
/** What the editor starts from: a whole point is edited, anything less is added. */
type EditorTemplate = Partial<ChartPoint> & { entryId?: string };

/**
 * Dates are milliseconds in a measurement and ISO texts in UTC for the server.
 */
const toBody = ({ date, value }: Measurement) => ({ date: new Date(date).toISOString(), value });

/** Adds, changes and deletes the points of the chart, on the server and on screen. */
function usePointEditing() {
  const chart = useContextDataChart();
  const { clubId, type, data, setData, selectedDotIndex, setSelectedDotIndex, setLockSelectedDot } =
    chart;
  const [template, setTemplate] = useState<EditorTemplate>();
  // Undefined while no dot is selected, which turns the edit button into an add button and
  // disables deleting.
  const selected: ChartPoint | undefined = data[selectedDotIndex];

  const openEditor = () => {
    // Set as the editor opens and lifted by `closeEditor`, or earlier by `edit`.
    setLockSelectedDot(true);
    // A selected point brings its id and so leads to `edit`. A new entry gets the last value as a
    // proposal and an `entryId`, which stays the same until the editor closes.
    setTemplate(selected ?? { value: data.at(-1)?.value, entryId: newObjectId() });
  };
  const closeEditor = () => {
    setTemplate(undefined);
    setLockSelectedDot(false);
  };

  const add = async (measurement: Measurement) => {
    const body = toBody(measurement);
    // The key holds the `entryId`, so it is the same for repeated tries of one entry and differs
    // for the next one. The answer carries a body along with the id, for the comparison below. The
    // lookup skips ids that are already in `data`, as those belong to other measurements.
    const kept = await sendOnce(
      `biometric ${template?.entryId}`,
      () => mapAnswer(clientBiometricPost({ clubId, type, ...body }), ({ id }) => ({ id, body })),
      () =>
        mapAnswer(clientBiometricSearch(clubId, type), (records) => {
          // Those of one earlier day all have the same time.
          const record = records.find(
            ({ id, date }) =>
              Date.parse(date) === measurement.date && !data.some((point) => point.id === id),
          );
          return record && { id: record.id, body };
        }),
    )[0];
    // After a lost response the member may have corrected the entry before trying again.
    const isSame = kept.body.date === body.date && kept.body.value === body.value;
    // If 70 was stored and the field now says 71, the entry exists with the old value and is
    // patched instead of posted again.
    if (!isSame) {
      // The entry is there from now on: should this fail too, the next try changes it.
      setTemplate((last) => last && { ...last, id: kept.id });
      await clientBiometricPatch(kept.id, body)[0];
    }
    // Reached after the server has the final values, so a failed try adds no point to the chart.
    setData(withPoint(data, toChartPoint(kept.id, measurement.date, measurement.value)));
  };

  // Shows the change at once and takes it back if the call fails. The selection is cleared because
  // a new date can move the point to another index. The lock is lifted before that, and on failure
  // it is set again after the selection is restored.
  const edit = (id: string, measurement: Measurement) => {
    setLockSelectedDot(false);
    setSelectedDotIndex(noDot);
    setData(withPoint(data, toChartPoint(id, measurement.date, measurement.value)));
    return clientBiometricPatch(id, toBody(measurement))[0].catch((error) => {
      // `data` and `selectedDotIndex` still hold what they were when the save began.
      setData(data);
      setSelectedDotIndex(selectedDotIndex);
      setLockSelectedDot(true);
      // Thrown on so that `save` stops before `closeEditor` and the failure is shown.
      throw error;
    });
  };

  const [save, isSaving] = useAction(async (measurement: Measurement) => {
    // A failed patch in `add` leaves an id in the template, so the next try of that new entry goes
    // to `edit`.
    await (template?.id === undefined ? add(measurement) : edit(template.id, measurement));
    closeEditor();
  }, showFailure);

  const [deleteSelected, isDeleting] = useAction(async () => {
    setSelectedDotIndex(noDot);
    if (!selected) return;
    // `selected` was read at render and still names the point after the selection is cleared. The
    // point leaves the chart after the server has confirmed, so a failed call keeps it on screen.
    await clientBiometricDelete(selected.id)[0];
    setData(data.filter(({ id }) => id !== selected.id));
    // A dot that was pressed meanwhile may have moved to another index.
    setSelectedDotIndex(noDot);
  }, showFailure);

  return {
    selected,
    template,
    openEditor,
    closeEditor,
    save,
    isSaving,
    deleteSelected,
    isDeleting,
  };
}

/**
 * The minimum height of `panel` holds its room while no dot is selected, so the layout shifts less
 * when a measurement appears.
 */
const styles = StyleSheet.create({
  controller: { flexGrow: 0 },
  home: { padding: 16, gap: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
  panel: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 76 },
  point: { flex: 1, gap: 2, paddingHorizontal: 16, paddingVertical: 10 },
  date: { fontSize: 14, textAlign: 'left' },
  value: { fontSize: 24, fontWeight: '700', textAlign: 'left' },
  editor: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontWeight: '700', textAlign: 'left' },
  stepper: { flex: 1 },
  unit: { minWidth: 44, maxWidth: '40%', fontWeight: '600' },
});
