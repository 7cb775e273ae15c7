import { type ReactNode, use, useRef, useState } from 'react';
import { createScreenContext } from '@/app/contexts/createScreenContext';
import { mapAnswer } from '@/app/http/mapAnswer';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { clientBiometricSearch } from '@/stores/biometric/biometricApi';
import type { BiometricType } from '@/stores/biometric/biometricsTypes';
import { type ChartPoint, noDot, toChartPoint } from './chartPoints';

type Series = { clubId: string; type: BiometricType };

const loadPoints = ({ clubId, type }: Series) =>
  mapAnswer(clientBiometricSearch(clubId, type), (records) =>
    records.map(({ id, date, value }) => toChartPoint(id, Date.parse(date), value)),
  );

function useDataChart({ clubId, type }: Series) {
  const label = useTranslation('textClientBiometric').localText[type];
  const unit = useTranslation('biometricsTypesUnit').localText[type];
  const {
    value: loaded,
    error,
    isLoading,
    reload,
  } = useLoad(() => loadPoints({ clubId, type }), [clubId, type], { retriesOffline: true });
  const [changed, setData] = useState<ChartPoint[]>();
  const [selectedDotIndex, select] = useState(noDot);
  const [showZoomDays, setShowZoomDays] = useState(true);
  const isLocked = useRef(false);
  return {
    clubId,
    type,
    unit,
    legends: [`${label} (${unit})`],
    isLoading,
    /** Why the points have not come. */
    error,
    reload,
    data: changed ?? loaded ?? [],
    setData,
    selectedDotIndex,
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

export function useContextDataChart(): DataChart {
  const chart = use(Context);
  if (!chart) throw new Error('useContextDataChart needs a ContextDataChart above it');
  return chart;
}
