/*
 * Finds and loads one body analysis for the main club. An id from the route skips the search;
 * otherwise the first id found is used, and the report load waits for it. A change of club drops
 * the route's ids, so the search takes over.
 */
import { useState } from 'react';
import { isServerError } from '@/app/http/QueryManager';
import { useLoad } from '@/app/loading/useLoad';
import type { OpenRoutes } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { getInBodyDateTimesSearch, getInbodyReport } from '@/stores/biometric/bodyReportApi';
import { parseUserReport } from './parseUserReport';

/** The analysis that the route names, else the first of the member's. A failed load has no values. */
export function useBodyReport(routeParams: OpenRoutes['InbodyScreen']) {
  const { mainClubId } = useContextSession();
  const [openedInClubId] = useState(mainClubId);
  // Another club doesn't know the ids of this one.
  const params = mainClubId === openedInClubId ? routeParams : undefined;
  const givenId = params?.reportId;

  const search = useLoad(
    () => (mainClubId && !givenId ? getInBodyDateTimesSearch(mainClubId) : null),
    [mainClubId, givenId],
  );
  const reportId = givenId ?? search.value?.[0];
  const report = useLoad(
    () => (mainClubId && reportId ? getInbodyReport(reportId, mainClubId) : null),
    [mainClubId, reportId],
  );

  const isLinked = !(
    isServerError(search.error) && search.error.restCode === 'clientInbodyLinkNotFound'
  );
  // The error and `reload` belong to the step that counts now: the search while no id is known,
  // the report afterwards. A missing link is told through `isLinked` and not as a failure.
  const { error, reload } = reportId ? report : search;
  return {
    isLoading: search.isLoading || report.isLoading,
    isLinked,
    hasFailed: isLinked && Boolean(error),
    reload,
    reportId,
    dateTimes: search.value ?? params?.dateTimes ?? [],
    analysis: parseUserReport(report.value?.userData ?? {}),
  };
}
