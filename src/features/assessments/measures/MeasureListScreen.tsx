/*
 * Lists the kinds of measure, one row each, and opens the chart of the one that is pressed. The
 * rows follow the order of measureTypes, and the pressed type travels from the row into the
 * route's parameters.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type MeasureType, measureTypes } from '@/stores/biometric/biometricsTypes';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLTouchableSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import { pictureMap } from './measureDrawings';

type MeasurePartLineProps = { type: MeasureType; onPress: (type: MeasureType) => void };

function MeasurePartLine({ type, onPress }: MeasurePartLineProps) {
  const { localText } = useTranslation('textClientBiometric');
  const { palette } = useContextTheme();
  // JSX takes a lower-case tag for a built-in element, so the component needs a capitalised name
  // here. A type without an entry in pictureMap would make the row fail to render.
  const Drawing = pictureMap[type];
  return (
    <NVLTouchableSurface onPress={() => onPress(type)}>
      <View style={styles.line}>
        <Drawing aria-hidden fill={palette.c1.alt} />
        <NVLLabel themeShade="surface" numberOfLines={1} style={styles.label}>
          {localText[type]}
        </NVLLabel>
        <NVLIcon name="chevron-right" themeShade="surface" />
      </View>
    </NVLTouchableSurface>
  );
}

export function MeasureListScreen({ navigation }: ScreenProps<'MeasureListScreen'>) {
  // The type identifies the chart and is also the React key of its row, so measureTypes must not
  // repeat one.
  const openChart = (type: MeasureType) => navigation.navigate('BiometricChartScreen', { type });
  return (
    <NVLScreen>
      <ScrollView contentContainerStyle={styles.list}>
        {measureTypes.map((type) => (
          <MeasurePartLine key={type} type={type} onPress={openChart} />
        ))}
      </ScrollView>
    </NVLScreen>
  );
}

/**
 * The overflow rule clips the drawing to the line's rounded corners, and flex on the label pushes
 * the chevron to the end.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 8,
    borderRadius: 8,
    overflow: 'hidden',
  },
  label: { flex: 1, marginLeft: 12, fontSize: 14, fontWeight: '700', textAlign: 'left' },
});
