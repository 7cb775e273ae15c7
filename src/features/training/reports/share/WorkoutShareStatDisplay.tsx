/*
 * Draws the workout's totals in two designs, one for a band or card and one for the centred
 * layout. Both take their texts from `useShareStats`, so they agree on the main total and on the
 * order of the others. Lines that may outgrow their place go through `FittedPictureLabel`, which
 * measures and shrinks them, and the rest through `PictureLabel`, which cuts them to one line. All
 * sizes are in design units, and the preview scales the result as a whole.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getStatIcon, getStatIconColor } from '@/stores/reference/shareOptions';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel, type PVLLabelProps } from '@/ui/pvl/text/PVLLabel';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { AppLogo } from './AppLogo';
import { designWidth, type ShareTheme, useShareStats } from './WorkoutShareProvider';

/**
 * The card's surface uses this map too, so the text and the background under it are drawn from the
 * same shade.
 */
export const shadeOfTheme = { light: 'sw', dark: 'sb' } as const;

/**
 * Indexed by column. With the main total taken out of the four, three remain: the outer two sit
 * flush with the edges and the middle one is centred. A further column would find no entry here
 * and be aligned left.
 */
const columnAlignments = ['left', 'center', 'right'] as const;

/**
 * `withLogo` is for the card. The text layout places its logo in a band of its own and leaves this
 * off.
 */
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
              themeShade={shade}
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
 * Scaled by 360 / 400 = 0.9, so a padding of 30 appears as 27. The layout box stays 400 wide and
 * reaches 20 past the picture on both sides, but its parent centres it, so the shrunken square
 * lands exactly on the picture's width.
 */
const side = 400;

/** The totals one under the other: a square design, scaled to the picture's width. */
export function WorkoutShareStatDisplayCentered() {
  // This design has no card, so it ignores the chosen theme and keeps to one shade, over the
  // gradient that its layout puts behind it.
  const { palette } = useContextTheme();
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
        <View style={styles.centredCaption}>
          <PVLIcon
            name={getStatIcon(main.key)}
            size={14}
            themeShade="sb"
            themeShadeAlt={getStatIconColor(main.key)}
          />
          <PictureLabel tag="c1" themeShade="sb" style={styles.mainLabel}>
            {main.label}
          </PictureLabel>
        </View>
        <FittedPictureLabel tag="h3" themeShade="sb" textAlign="center" style={styles.centredName}>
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

/** One line of the picture, where the device's text size has no say. */
const PictureLabel = (label: PVLLabelProps) => (
  <PVLLabel allowFontScaling={false} headingLevel={null} numberOfLines={1} {...label} />
);

/** Below this a line would be unreadable, so it is cut instead. */
const smallestScale = 0.4;

/**
 * Flex equivalents of the text alignments, needed because the label is placed as a box and not by
 * its text.
 */
const placements = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/**
 * Narrowed to the three names that are both keys of `placements` and valid transform origins, as
 * the same value serves for both.
 */
type FittedPictureLabelProps = Omit<PVLLabelProps, 'textAlign'> & {
  textAlign?: keyof typeof placements;
};

/** A line that shrinks to fit its room. A browser lacks `adjustsFontSizeToFit`. */
function FittedPictureLabel({ textAlign = 'left', style, ...label }: FittedPictureLabelProps) {
  // `room` is the width on offer and `width` the label's own, before scaling. Both are 0 until
  // laid out, and the label shows at full size meanwhile.
  const [room, setRoom] = useState(0);
  const [width, setWidth] = useState(0);
  // In a room of 100 a label 160 wide is scaled by 0.625. The inner box is 250% of the room, so a
  // label measures at most 250 and the scale goes no lower than 0.4; a longer text is cut at 250.
  // A transform does not alter the measured width, so scaling sets off no new measurement.
  const scale = room > 0 && width > room ? room / width : 1;
  // Used on both boxes, so the wide inner one overhangs on the right side of the room: a centred
  // box of 250 in 100 sticks out by 75 at either end. The transform origin is the same edge, which
  // brings the shrunken line back inside.
  const alignItems = placements[textAlign];
  return (
    <View
      style={[styles.room, { alignItems }]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      <View style={{ alignItems, width: `${100 / smallestScale}%` }}>
        <PictureLabel
          {...label}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={[style, { transform: [{ scale }], transformOrigin: textAlign }]}
        />
      </View>
    </View>
  );
}

/**
 * `room` stretches so that it measures its parent's full width. In a parent that centres its
 * children it would otherwise be sized by its content, and the label would have nothing to be
 * fitted to.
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
  design: {
    justifyContent: 'space-between',
    width: side,
    height: side,
    paddingVertical: 15,
    transform: [{ scale: designWidth / side }],
  },
  logo: { alignItems: 'center', justifyContent: 'center', height: 40 },
  main: { alignItems: 'center', paddingHorizontal: 30 },
  centredCaption: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 12 },
  mainLabel: { textTransform: 'uppercase', letterSpacing: 1 },
  centredName: {
    fontFamily: foundFontFamily({ fontFamilyGroup: 'SportingGrotesque' }),
    lineHeight: 38,
  },
  secondary: { gap: 8, paddingBottom: 8 },
  value: { lineHeight: 28 },
  // Closer to its own total than to the next one.
  label: { opacity: 0.8, marginTop: -4 },
  room: { alignSelf: 'stretch' },
});
