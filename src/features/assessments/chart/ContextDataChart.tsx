/*
 * Loads one series of measurements and shares it, together with the selected dot and the display
 * switches, through a screen context. Points set with setData take the place of the loaded ones
 * for the rest of the mount. The selection can be locked, which makes its setter do nothing.
 */
import { type ReactNode, useRef, useState } from 'react';
import { createScreenContext, useProvided } from '@/app/contexts';
import { mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type BiometricType, clientBiometricSearch } from '@/stores/assessments/assessmentApi';
import { type ChartPoint, noDot, toChartPoint } from './measurementPoints';

type Series = { clubId: string; type: BiometricType };

/**
 * Turns date texts into milliseconds and keeps the order of the answer. Nothing sorts here, though
 * the chart takes the last point as the newest.
 */
const loadPoints = ({ clubId, type }: Series) =>
  mapAnswer(clientBiometricSearch(clubId, type), (records) =>
    records.map(({ id, date, value }) => toChartPoint(id, Date.parse(date), value)),
  );

function useDataChart({ clubId, type }: Series) {
  const label = useTranslation('textClientBiometric').localText[type];
  const unit = useTranslation('biometricsTypesUnit').localText[type];
  const load = useLoad(() => loadPoints({ clubId, type }), [clubId, type], {
    retriesOffline: true,
  });
  // Undefined until the first setData. From then on it hides load.value, even after a reload.
  const [changed, setData] = useState<ChartPoint[]>();
  const [selectedDotIndex, select] = useState(noDot);
  const [showZoomDays, setShowZoomDays] = useState(true);
  // A ref, so locking causes no render and setters handed out earlier see the new state too.
  const isLocked = useRef(false);
  return {
    clubId,
    type,
    unit,
    legends: [`${label} (${unit})`],
    load,
    data: changed ?? load.value ?? [],
    setData,
    selectedDotIndex,
    // The lock also stops clearing with noDot, so whoever holds it must release it before changing
    // the selection.
    setSelectedDotIndex: (index: number) => {
      if (!isLocked.current) select(index);
    },
    setLockSelectedDot: (lock: boolean) => {
      isLocked.current = lock;
    },
    showZoomDays,
    setShowZoomDays,
  };
}

type DataChart = ReturnType<typeof useDataChart>;
const Context = createScreenContext<DataChart | null>(null);

/** What the chart and its controller share. It serves one series: key it by club and type. */
export function ContextDataChart({ children, ...series }: Series & { children: ReactNode }) {
  return <Context value={useDataChart(series)}>{children}</Context>;
}

export const useContextDataChart = (): DataChart => useProvided(Context);
