/*
 * Holds the editing state of a chart and carries changes to the server. openEditor fills the
 * template, save turns it into an addition or a change, and closeEditor empties it again, so an
 * undefined template means that nothing is being edited. Points and selection live in the chart's
 * context, and the selection is locked when the editor opens.
 */
import { useState } from 'react';
import { useAction } from '@/app/loading/useAction';
import { showFailure } from '@/features/shared/showFailure';
import {
  clientBiometricDelete,
  clientBiometricPatch,
  clientBiometricPost,
} from '@/stores/biometric/biometricApi';
import { useContextDataChart } from './ContextDataChart';
import { type ChartPoint, noDot, toChartPoint, withPoint } from './chartPoints';

export type Measurement = Pick<ChartPoint, 'date' | 'value'>;
/** What the editor starts from: a whole point is edited, anything less is added. */
export type EditorTemplate = Partial<ChartPoint>;

const toBody = ({ date, value }: Measurement) => ({ date: new Date(date).toISOString(), value });

/** Adds, changes and deletes the points of the chart, on the server and on screen. */
export function usePointEditing() {
  const chart = useContextDataChart();
  const { clubId, type, data, setData, selectedDotIndex, setSelectedDotIndex, setLockSelectedDot } =
    chart;
  const [template, setTemplate] = useState<EditorTemplate>();
  const selected: ChartPoint | undefined = data[selectedDotIndex];

  const openEditor = () => {
    setLockSelectedDot(true);
    // With no dot selected, a new point starts from the value of the last one. An empty chart
    // gives { value: undefined }, which still counts as an open template.
    setTemplate(selected ?? { value: data.at(-1)?.value });
  };
  const closeEditor = () => {
    setTemplate(undefined);
    setLockSelectedDot(false);
  };

  const add = async (measurement: Measurement) => {
    // The point needs its id from the server, so it appears on the chart after the response.
    const { id } = await clientBiometricPost({ clubId, type, ...toBody(measurement) })[0];
    setData(withPoint(data, toChartPoint(id, measurement.date, measurement.value)));
  };

  // Shows the change before the server answers. A failure puts back the points and the selection
  // as they were at the call, and the rethrow keeps save from closing the editor.
  const edit = (id: string, measurement: Measurement) => {
    setLockSelectedDot(false);
    setSelectedDotIndex(noDot);
    setData(withPoint(data, toChartPoint(id, measurement.date, measurement.value)));
    return clientBiometricPatch(id, toBody(measurement))[0].catch((error) => {
      setData(data);
      setSelectedDotIndex(selectedDotIndex);
      setLockSelectedDot(true);
      throw error;
    });
  };

  const [save, isSaving] = useAction(async (measurement: Measurement) => {
    await (template?.id === undefined ? add(measurement) : edit(template.id, measurement));
    closeEditor();
  }, showFailure);

  const [deleteSelected, isDeleting] = useAction(async () => {
    setSelectedDotIndex(noDot);
    if (!selected) return;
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
