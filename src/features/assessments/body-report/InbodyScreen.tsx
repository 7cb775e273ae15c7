/*
 * Shows a member's body analysis: its date, its cards, a PDF button in the header and a history of
 * other analyses. `useBodyReport` searches the ids of the main club unless the route names one,
 * then loads the report for the chosen id, and its result decides between loader, error, notice
 * and report. A history row opens the same screen again with the pressed id and the list of ids,
 * so that screen needs no search of its own. Changing the main club discards the route's ids and
 * starts over with a search.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { isRefusal, isServerError } from '@/app/http/QueryManager';
import { useLoad } from '@/app/loading/useLoad';
import type { OpenRoutes, ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { ScreenNotice } from '@/features/shared/ScreenNotice';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getInBodyDateTimesSearch, getInbodyReport } from '@/stores/assessments/assessmentApi';
import { useMainClub } from '@/stores/club/StoreClubProvider';
import { HeaderIconButton } from '@/ui/navigation/HeaderIconButton';
import { useOpenOnce } from '@/ui/navigation/useOpenOnce';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { openURL } from '@/ui/shared/links/openURL';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { AnalysisCards, analyserName } from './AnalysisCards';
import { formatReportDate, parseUserReport } from './parseUserReport';
import { ReportCard } from './ReportCard';

/**
 * A component of its own because `headerRight` is a plain callback, while the translation hook has
 * to run inside a component's render.
 */
function PdfButton({ url, tintColor }: { url: string; tintColor?: string }) {
  const { openPdf } = useTranslation('AssessmentButtons').localText;
  return (
    <HeaderIconButton
      icon="file-pdf-box"
      label={openPdf}
      tintColor={tintColor}
      onPress={() => openURL(url)}
    />
  );
}

export function InbodyScreen({ route, navigation }: ScreenProps<'InbodyScreen'>) {
  const { localText } = useTranslation('InbodyScreen');
  const open = useOpenOnce();
  const club = useMainClub();
  const { load, isLoading, isLinked, hasFailed, reportId, dateTimes, analysis } = useBodyReport(
    route.params,
  );
  const { pdfUrl } = analysis;
  // Stays empty until the club is known, and the effect below then leaves the navigator's title
  // alone.
  const title =
    club && (club.bodyProvider?.[0] === 'visbody' ? localText.visbodyTitle : localText.inbodyTitle);

  // Runs before paint, so the header changes together with the content. `headerRight` is set even
  // without a URL, which removes the button of an earlier report after a club change.
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
    navigation.setOptions({
      headerRight: ({ tintColor }) =>
        pdfUrl ? <PdfButton url={pdfUrl} tintColor={tintColor} /> : null,
    });
  }, [navigation, title, pdfUrl]);

  if (isLoading) {
    return (
      <PVLScreen themeShade="s2">
        <PVLLoaderWrapper isLoading />
      </PVLScreen>
    );
  }
  // Without an id it is the search that failed, and the error takes the whole screen. A refusal
  // passes on to the notice below, which adds the error as a card.
  if (!reportId && hasFailed && !isRefusal(load.error)) {
    return (
      <PVLScreen themeShade="s2">
        <LoadState load={load} />
      </PVLScreen>
    );
  }
  // A member without a link doesn't count as failed, so the notice then has the `link-variant-off`
  // icon and no error card.
  if (!reportId) {
    return (
      <PVLScreen themeShade="s2">
        <ScreenNotice
          icon={isLinked ? 'human' : 'link-variant-off'}
          text={isLinked ? localText.noData : localText.noLink}
        >
          {hasFailed ? <LoadState load={load} as="card" hidesIcon /> : null}
        </ScreenNotice>
      </PVLScreen>
    );
  }

  const date = formatReportDate(reportId);
  // The analysis on screen is left out: with the ids A, B, C and B shown, the history lists A and
  // C in the order received.
  const otherIds = dateTimes.filter((id) => id !== reportId);
  return (
    <PVLScreen themeShade="s2">
      <ScrollView contentContainerStyle={styles.content}>
        {date ? (
          <ReportCard title={localText.reportDate} subtitle={analyserName}>
            <PVLLabel style={styles.date}>{date}</PVLLabel>
          </ReportCard>
        ) : null}
        {hasFailed ? (
          <ReportCard>
            <LoadState load={load} as="card" />
          </ReportCard>
        ) : (
          <AnalysisCards analysis={analysis} />
        )}
        {otherIds.length > 0 && (
          <ReportCard title={localText.history} subtitle={analyserName}>
            {otherIds.map((id) => (
              <Touchable
                key={id}
                onPress={() => open('InbodyScreen', { reportId: id, dateTimes })}
                style={styles.historyRow}
              >
                <PVLLabel flex={1} odd="t2">
                  {formatReportDate(id) ?? id}
                </PVLLabel>
                <PVLIcon name="chevron-right" size={20} odd="t2" />
              </Touchable>
            ))}
          </ReportCard>
        )}
      </ScrollView>
    </PVLScreen>
  );
}

/** The analysis that the route names, else the first of the member's. A failed load has no values. */
function useBodyReport(routeParams: OpenRoutes['InbodyScreen']) {
  const { mainClubId } = useContextSession();
  // `useState` keeps the club of the first render, against which a later change of the main club
  // shows.
  const [openedInClubId] = useState(mainClubId);
  // Another club doesn't know the ids of this one.
  const params = mainClubId === openedInClubId ? routeParams : undefined;
  const givenId = params?.reportId;

  const search = useLoad(
    () => (mainClubId && !givenId ? getInBodyDateTimesSearch(mainClubId) : null),
    [mainClubId, givenId],
    { retriesOffline: true },
  );
  const reportId = givenId ?? search.value?.[0];
  // Without an id from the route this is null until the search has answered, then it loads the
  // first hit.
  const report = useLoad(
    () => (mainClubId && reportId ? getInbodyReport(reportId, mainClubId) : null),
    [mainClubId, reportId],
    { retriesOffline: true },
  );

  const isLinked = !(
    isServerError(search.error) && search.error.restCode === 'clientInbodyLinkNotFound'
  );
  const load = reportId ? report : search;
  // An empty object parses to undefined figures and empty bar lists, so `analysis` is an object
  // even before a report arrives. `dateTimes` comes from the route when no search has a value.
  return {
    load,
    isLoading: search.isLoading || report.isLoading,
    isLinked,
    hasFailed: isLinked && Boolean(load.error),
    reportId,
    dateTimes: search.value ?? params?.dateTimes ?? [],
    analysis: parseUserReport(report.value?.userData ?? {}),
  };
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  date: { paddingHorizontal: 8 },
  historyRow: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 8 },
});
