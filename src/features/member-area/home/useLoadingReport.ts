import { useEffect, useEffectEvent } from 'react';

/** How a card tells the home that it works, so that one overlay covers the whole page. */
export type LoadingReport = { onLoadingStart(): void; onLoadingComplete(): void };

export function useLoadingReport(isLoading: boolean, report: LoadingReport): void {
  const start = useEffectEvent(report.onLoadingStart);
  const complete = useEffectEvent(report.onLoadingComplete);
  useEffect(() => {
    if (!isLoading) return;
    start();
    return () => complete();
  }, [isLoading]);
}
