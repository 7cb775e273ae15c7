import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { CustomPieChart } from './CustomPieChart';
import { InbodyBar } from './InbodyBar';
import { InbodyBodyPart } from './InbodyBodyPart';
import { InbodyTitle } from './InbodyTitle';
import type { Analysis, BarLine } from './parseUserReport';
import { ReportCard } from './ReportCard';

/** The subtitle of the date, the score and the history, whichever the analyser. */
export const analyserName = 'Inbody';

function BarCard({ lines }: { lines: BarLine[] }) {
  const { localText } = useTranslation('InbodyScreen');
  const width = useWindowDimensions().width - 64;
  return (
    <ReportCard>
      {lines.map(({ label, ...line }) => (
        <View key={label} style={styles.bar}>
          <InbodyTitle title={localText[label]} subtitle={line.unit} style={styles.barTitle} />
          <InbodyBar {...line} width={width} />
        </View>
      ))}
    </ReportCard>
  );
}

export function AnalysisCards({ analysis }: { analysis: Analysis }) {
  const { localText } = useTranslation('InbodyScreen');
  const { palette } = useContextTheme();
  const { score, composition, massBars, ratioBars, leanSegments, fatSegments } = analysis;
  return (
    <>
      {score ? (
        <ReportCard title={localText.myScore} subtitle={analyserName}>
          <PVLLabel tag="h1" headingLevel={null} textAlign="center" style={styles.score}>
            {score}
          </PVLLabel>
        </ReportCard>
      ) : null}
      {composition && (
        <CustomPieChart
          title={localText.bodyComposition}
          accessor="total"
          data={composition.shares.map(({ name, total }) => ({
            name: localText[name],
            total,
            color: palette[`inbody.${name}`].raw,
          }))}
          centerLabel={localText.myWeight}
          centerValue={`${composition.weight}kg`}
        />
      )}
      <BarCard lines={massBars} />
      <BarCard lines={ratioBars} />
      {leanSegments && (
        <InbodyBodyPart
          bodyData={leanSegments}
          title={localText.leanMass}
          subtitle={localText.subtitleBodyPart}
        />
      )}
      {fatSegments && (
        <InbodyBodyPart
          bodyData={fatSegments}
          title={localText.fatMass}
          subtitle={localText.subtitleBodyPart}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  score: { fontSize: 64, lineHeight: 80 },
  // The drawing has an empty margin of its own below its labels.
  bar: { marginHorizontal: 8, marginBottom: -16 },
  barTitle: { paddingHorizontal: 0 },
});
