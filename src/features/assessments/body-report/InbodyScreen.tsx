import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { ScreenNotice } from '@/features/shared/ScreenNotice';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useMainClub } from '@/stores/club/useMainClub';
import { HeaderIconButton } from '@/ui/navigation/HeaderIconButton';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { openURL } from '@/ui/shared/links/openURL';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { AnalysisCards, analyserName } from './AnalysisCards';
import { formatReportDate } from './parseUserReport';
import { ReportCard } from './ReportCard';
import { useBodyReport } from './useBodyReport';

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
  const club = useMainClub();
  const { isLoading, isLinked, hasFailed, reload, reportId, dateTimes, analysis } = useBodyReport(
    route.params,
  );
  const { pdfUrl } = analysis;
  const title =
    club && (club.bodyProvider?.[0] === 'visbody' ? localText.visbodyTitle : localText.inbodyTitle);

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
  if (!reportId) {
    return (
      <PVLScreen themeShade="s2">
        <ScreenNotice
          icon={isLinked ? 'human' : 'link-variant-off'}
          text={isLinked ? localText.noData : localText.noLink}
        >
          {hasFailed ? <PVLLoadFailure hidesIcon onRetry={reload} /> : null}
        </ScreenNotice>
      </PVLScreen>
    );
  }

  const date = formatReportDate(reportId);
  const otherIds = dateTimes.filter((id) => id !== reportId);
  const openReport = (id: string) => {
    // A second press comes while the first report is on its way in.
    if (navigation.isFocused()) navigation.push('InbodyScreen', { reportId: id, dateTimes });
  };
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
            <PVLLoadFailure onRetry={reload} />
          </ReportCard>
        ) : (
          <AnalysisCards analysis={analysis} />
        )}
        {otherIds.length > 0 && (
          <ReportCard title={localText.history} subtitle={analyserName}>
            {otherIds.map((id) => (
              <Touchable key={id} onPress={() => openReport(id)} style={styles.historyRow}>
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

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  date: { paddingHorizontal: 8 },
  historyRow: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 8 },
});
