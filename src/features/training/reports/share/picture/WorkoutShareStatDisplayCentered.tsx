/*
 * Draws the totals for the centred layout as a column: logo, main total with its caption and the
 * workout's name, then the other totals in pairs of value and label. It is designed on a square of
 * its own and shrunk as a whole, so the sizes here are larger than they appear in the picture.
 */
import { StyleSheet, View } from 'react-native';
import { getStatIcon, getStatIconColor } from '@/stores/reference/shareOptions';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { AppLogo } from './AppLogo';
import { FittedPictureLabel, PictureLabel } from './PictureLabel';
import { designWidth } from './pictureSize';
import { useShareStats } from './useShareStats';

/**
 * Scaled by 360 / 400 = 0.9: a line height of 28 takes up 25.2 in the picture.
 */
const side = 400;

/** The totals one under the other: a square design, scaled to the picture's width. */
export function WorkoutShareStatDisplayCentered() {
  const { palette } = useContextTheme();
  // `name` is an empty string when there is no report, and its line is still drawn.
  const { name, main, secondary } = useShareStats();
  return (
    <View style={styles.design}>
      <View style={styles.logo}>
        <AppLogo color={palette.sb.on} wordmarkWidth={70} gap={6} />
      </View>
      <View style={styles.main}>
        <FittedPictureLabel tag="h1" themeShade="sb" textAlign="center">
          {main.value}
        </FittedPictureLabel>
        <View style={styles.caption}>
          <PVLIcon
            name={getStatIcon(main.key)}
            size={14}
            themeShadeAlt={getStatIconColor(main.key)}
          />
          <PictureLabel tag="c1" themeShade="sb" style={styles.mainLabel}>
            {main.label}
          </PictureLabel>
        </View>
        <FittedPictureLabel tag="h3" themeShade="sb" textAlign="center" style={styles.name}>
          {name}
        </FittedPictureLabel>
      </View>
      <View style={styles.secondary}>
        {secondary.map(({ key, value, label }) => (
          <View key={key}>
            <PictureLabel tag="s1" themeShade="sb" textAlign="center" style={styles.value}>
              {value}
            </PictureLabel>
            <PictureLabel tag="c1" themeShade="sb" textAlign="center" style={styles.label}>
              {label}
            </PictureLabel>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * After the vertical padding 370 remain for three groups, and the free height is shared between
 * the gaps around the main one. Its side padding leaves the fitted lines a room of 340, so a total
 * 500 wide is drawn at 0.68.
 */
const styles = StyleSheet.create({
  design: {
    justifyContent: 'space-between',
    width: side,
    height: side,
    paddingVertical: 15,
    transform: [{ scale: designWidth / side }],
  },
  logo: { alignItems: 'center', justifyContent: 'center', height: 40 },
  main: { alignItems: 'center', paddingHorizontal: 30 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 12 },
  mainLabel: { textTransform: 'uppercase', letterSpacing: 1 },
  name: { fontFamily: foundFontFamily({ fontFamilyGroup: 'SportingGrotesque' }), lineHeight: 38 },
  secondary: { gap: 8, paddingBottom: 8 },
  value: { lineHeight: 28 },
  // Closer to its own total than to the next one.
  label: { opacity: 0.8, marginTop: -4 },
});
