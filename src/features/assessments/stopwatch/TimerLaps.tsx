/*
 * Lists the laps with their number, the time since the start and the time of the lap alone, under
 * a header with a button that clears them. It stores nothing: the parent owns the array, and only
 * the total times are kept there, so each lap's own length is worked out while its row renders.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { padLeft } from '@/localization/textFunctions';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { legibleOn } from '@/ui/theme/contrast';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import { formatDuration } from './stopwatch';

/** Any larger, and a lap's row breaks its times in two. */
const maxDigitScale = 1.3;

/**
 * Joins both parts of the time, so 247250 ms reads "04:07.250". The given style comes last and can
 * override the digits' own.
 */
const DurationDisplay = ({ duration, style }: { duration: number; style?: NVLLabelStyle }) => (
  <NVLLabel
    themeShade="surface"
    maxFontSizeMultiplier={maxDigitScale}
    style={[styles.digits, style]}
  >
    {formatDuration(duration).join('')}
  </NVLLabel>
);

/** `laps` are times since the start, newest first. */
export function TimerLaps({ laps, onClear }: { laps: number[]; onClear: () => void }) {
  const { localText } = useTranslation('TimerLaps');
  const { surface, c5 } = useContextTheme().palette;
  // Depends on the current theme, so it cannot live in the static styles below.
  const clearColor = { color: legibleOn(surface.raw, c5.alt, 4.5) };
  // With the newest lap first, a lap's number is the length less its index: of three laps the top
  // one is 3. A fourth lap in front leaves the others their numbers, and so their keys. A lap's
  // own length is its time less that of the next, older row: [9000, 4000] gives 5000 and, as
  // nothing comes before the first lap, 4000.
  return (
    <NVLViewSurface style={styles.panel}>
      <View style={styles.header}>
        <NVLLabel themeShade="surface" headingLevel={2} style={styles.title}>
          {localText.laps}
        </NVLLabel>
        <Touchable disabled={laps.length === 0} onPress={onClear} style={styles.clear}>
          <NVLLabel style={[styles.clearText, clearColor, laps.length === 0 && styles.faint]}>
            {localText.clear}
          </NVLLabel>
        </Touchable>
      </View>
      <FlatList
        data={laps}
        keyExtractor={(_, index) => String(laps.length - index)}
        renderItem={({ item, index }) => (
          <View accessible style={styles.row}>
            <NVLLabel
              themeShade="surface"
              maxFontSizeMultiplier={maxDigitScale}
              style={styles.digits}
            >
              {padLeft('0', laps.length - index, 2)}
            </NVLLabel>
            <DurationDisplay duration={item} style={styles.faint} />
            <DurationDisplay duration={item - (laps[index + 1] ?? 0)} />
          </View>
        )}
      />
    </NVLViewSurface>
  );
}

/**
 * Must come before the styles, which read it as the module loads.
 */
const fontFamily = foundFontFamily({ fontFamilyGroup: 'FragmentMono' });

const styles = StyleSheet.create({
  panel: { flex: 1, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { marginLeft: 16, fontWeight: '700', textTransform: 'uppercase' },
  clear: { justifyContent: 'center', minHeight: 52, paddingHorizontal: 16 },
  clearText: { fontSize: 14, fontWeight: '700' },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  digits: { fontFamily },
  faint: { opacity: 0.5 },
});
