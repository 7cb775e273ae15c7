/*
 * Edits one measure of a set, converting between the stored number and the unit on the stepper in
 * both directions.
 */
import { useState } from 'react';
import type { Measure } from '@/stores/reference/trainingData';
import { PVLInputStepper } from '@/ui/pvl/inputs/PVLInputStepper';
import { fromStepper, toStepper } from './stepperUnits';

type ExerciseReportLineEditProps = {
  measure: Measure;
  /** Read at mount only. */
  initialValue: number;
  /**
   * Receives the stored unit, not the displayed one: 2 min arrives as 120.
   */
  onValueChanged: (value: number) => void;
};

export function ExerciseReportLineEdit({
  measure,
  initialValue,
  onValueChanged,
}: ExerciseReportLineEditProps) {
  // Frozen at mount, because the parent renders again after each change. Recomputing would turn 90
  // s raised to 120 s into 2 min in the middle of an edit.
  const [start] = useState(() => toStepper(initialValue, measure));
  return (
    <PVLInputStepper
      label={measure.label}
      initialValue={start.number}
      unit={start.unit}
      unitOptions={measure.unitOptions}
      minValue={measure.minValue}
      maxValue={measure.maxValue}
      onChange={(number, unit) => onValueChanged(fromStepper(number, unit, measure))}
    />
  );
}
