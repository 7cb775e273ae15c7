/*
 * Lays out the texts of a shared workout picture. useShareStats supplies the workout's name, the
 * main total and the remaining ones, and the theme is turned once into a shade that every label
 * here shares. The upper part sets the main total beside an optional logo, and the lower part maps
 * the other totals to columns. Nothing is computed or stored here, so a change of the chosen total
 * arrives through the hook.
 */
import { StyleSheet, View } from 'react-native';
import { getStatIcon, getStatIconColor } from '@/stores/reference/shareOptions';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { AppLogo } from './AppLogo';
import { FittedPictureLabel, PictureLabel } from './PictureLabel';
import { useShareStats } from './useShareStats';
import type { ShareTheme } from './WorkoutShareProvider';

/**
 * The key that the labels take as their shade and that also finds the logo's colour in the
 * palette.
 */
export const shadeOfTheme = { light: 'sw', dark: 'sb' } as const;

/**
 * Indexed by a column's position: leaving the main total out of four keys gives three columns. The
 * outer texts thus keep to the edges and the middle one is centred.
 */
const columnAlignments = ['left', 'center', 'right'] as const;

type StatDisplayProps = { theme: ShareTheme; withLogo?: boolean };

/** The totals as a band or a card: the main one, the workout's name, then the others in a row. */
export function WorkoutShareStatDisplayDefault({ theme, withLogo = false }: StatDisplayProps) {
  const { palette } = useContextTheme();
  const { name, main, secondary } = useShareStats();
  const shade = shadeOfTheme[theme];
  return (
    <View style={styles.display}>
      <View style={styles.head}>
        <View style={styles.share}>
          <FittedPictureLabel tag="h3" themeShade={shade}>
            {main.value}
          </FittedPictureLabel>
          <View style={styles.caption}>
            <PVLIcon
              name={getStatIcon(main.key)}
              size={13.5}
              themeShadeAlt={getStatIconColor(main.key)}
            />
            <PictureLabel tag="c1" themeShade={shade}>
              {main.label}
            </PictureLabel>
          </View>
        </View>
        {withLogo ? <AppLogo color={palette[shade].on} wordmarkWidth={50} /> : null}
      </View>
      <PictureLabel tag="h5" themeShade={shade} style={styles.name}>
        {name}
      </PictureLabel>
      <View style={styles.columns}>
        {secondary.map(({ key, value, label }, index) => (
          <View key={key} style={styles.share}>
            <FittedPictureLabel tag="s1" themeShade={shade} textAlign={columnAlignments[index]}>
              {value}
            </FittedPictureLabel>
            <PictureLabel tag="c1" themeShade={shade} textAlign={columnAlignments[index]}>
              {label}
            </PictureLabel>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * `share` serves the main total and the columns alike. With flex 1 the columns are equally wide,
 * and the main total takes what the logo leaves free.
 */
const styles = StyleSheet.create({
  display: { padding: 16 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  share: { flex: 1 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: {
    fontFamily: foundFontFamily({ fontFamilyGroup: 'SportingGrotesque' }),
    lineHeight: 40,
    marginBottom: 8,
  },
  columns: { flexDirection: 'row' },
});
