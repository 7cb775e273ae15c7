/*
 * Lists the body measurements of `measureTypes` as touchable lines, each with a small drawing, a
 * translated name and a chevron, and opens the chart of the one pressed. The drawings are
 * components built once, while the module loads: a `Framing` says which cut-out of the body's
 * outline to show and where the mark goes, `createMeasureDrawing` turns it into SVG transforms,
 * and `pictureMap` keeps the result by type. The lines read that map while rendering, when the
 * constants further down have been set.
 */
import type { ComponentProps, ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { G, Path, Rect } from 'react-native-svg';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type MeasureType, measureTypes } from '@/stores/assessments/assessmentApi';
import { type BodySide, getFigurePath } from '@/stores/reference/muscles/bodyOutlines';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { contentColor } from '@/ui/nvl/shades/shadeRules';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { shapeContrast } from '@/ui/theme/contrast';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';

type MeasurePartLineProps = { type: MeasureType; onPress: (type: MeasureType) => void };

function MeasurePartLine({ type, onPress }: MeasurePartLineProps) {
  const { localText } = useTranslation('textClientBiometric');
  const { palette } = useNVLTheme();
  // Capitalised because JSX takes a lower-case tag for a built-in element.
  const Drawing = pictureMap[type];
  const shades = { themeShade: 'surface', themeShadeAlt: 'c1' } as const;
  const accent = contentColor(palette, shades, shapeContrast);
  return (
    <NVLTouchableSurface onPress={() => onPress(type)}>
      <View style={styles.line}>
        <Drawing aria-hidden fill={accent} />
        <NVLLabel themeShade="surface" numberOfLines={1} style={styles.label}>
          {localText[type]}
        </NVLLabel>
        <NVLIcon name="chevron-right" themeShade="surface" />
      </View>
    </NVLTouchableSurface>
  );
}

export function MeasureListScreen({ navigation }: ScreenProps<'MeasureListScreen'>) {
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

/** `fill` is the colour of the ground. */
type MeasureDrawing = ComponentType<ComponentProps<typeof Svg>>;

/** In the units of the body's outlines. */
type Framing = {
  /**
   * The framings centre the front around x 364 and the back around 1084, so `view` and `mark` have
   * to change along with the side.
   */
  side: BodySide;
  /** The centre and the width of the cut-out. */
  view: [x: number, y: number, width: number];
  /** The centre, half the width and the slant in degrees of the mark. */
  mark: [x: number, y: number, radius: number, slant: number];
  /**
   * Left out, it gives the ring.
   */
  shape?: 'ring' | 'arrow';
  /**
   * Flips the drawing about the middle of the cut-out, so that one framing serves both limbs.
   */
  isMirrored?: boolean;
};

const width = 80;
const height = 50;

/** An arrowhead whose tip is at x, y. */
const head = (x: number, y: number, pointsRight: boolean) =>
  `M${x} ${y}l${pointsRight ? -4 : 4} -2.4v4.8z`;

/** The tape comes from behind the body, and its two ends meet in front. */
function ring(radius: number) {
  // A radius of 10.57 gives a depth of 4.07; from 11.7 on the depth stays at 4.5.
  const depth = Math.min(radius / 2.6, 4.5);
  // As 0.8² + 0.6² = 1, these ends lie exactly on the ellipse, and the stretch between them stays
  // open behind the body.
  const [backX, backY] = [radius * 0.8, -depth * 0.6];
  // The height of the ellipse 3 units either side of the middle, where the strokes end under the
  // arrowheads. A radius below 3 would put NaN into the path.
  const front = depth * Math.sqrt(1 - (3 / radius) ** 2);
  // Stops short of the sweep flag, which each half adds: 0 bends round the left, 1 round the
  // right.
  const arc = `A${radius} ${depth} 0 0`;
  return {
    stroke: `M${-backX} ${backY}${arc} 0 -3 ${front}M${backX} ${backY}${arc} 1 3 ${front}`,
    heads: head(-0.3, depth, true) + head(0.3, depth, false),
  };
}

/**
 * The line ends 3 short of each tip, so that its round cap stays inside the arrowhead: a radius of
 * 26.9 draws from -23.9 to 23.9.
 */
const arrow = (radius: number) => ({
  stroke: `M${3 - radius} 0H${radius - 3}`,
  heads: head(-radius, 0, false) + head(radius, 0, true),
});

function createMeasureDrawing({ side, view, mark, shape, isMirrored }: Framing): MeasureDrawing {
  const [viewX, viewY, viewWidth] = view;
  const [markX, markY, radius, slant] = mark;
  // A view 560 wide gives 80 / 560 = 0.143, which makes the thigh's 74 a radius of 10.57.
  const scale = width / viewWidth;
  // The radius is scaled here and not by a transform, so strokes and arrowheads keep their size
  // whatever the cut-out.
  const { stroke, heads } = (shape === 'arrow' ? arrow : ring)(radius * scale);
  const centred = `translate(${width / 2} ${height / 2}) scale(${isMirrored ? -1 : 1} 1)`;
  // SVG applies the last transform first: the view's centre moves to the origin, then the outline
  // is scaled about it.
  const onBody = `scale(${scale}) translate(${-viewX} ${-viewY})`;
  const atMark = `translate(${(markX - viewX) * scale} ${(markY - viewY) * scale}) rotate(${slant})`;

  return function Drawing(props) {
    return (
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...props}>
        <Rect width={width} height={height} />
        <G transform={centred} fill="white">
          <Path d={getFigurePath(side)} transform={onBody} opacity={0.5} />
          <G transform={atMark}>
            <Path d={stroke} fill="none" stroke="white" strokeWidth={1.5} strokeLinecap="round" />
            <Path d={heads} />
          </G>
        </G>
      </Svg>
    );
  };
}

// Seen from the front, the member's left side is on the right.
const leftThigh: Framing = { side: 'front', view: [420, 820, 560], mark: [432, 800, 74, 0] };
const leftBiceps: Framing = { side: 'front', view: [450, 440, 380], mark: [516, 445, 48, -18] };

/**
 * The record type makes a measure without a drawing a compile error. Drawings created during a
 * render would be new components each time, and React would mount them anew.
 */
const pictureMap: Record<MeasureType, MeasureDrawing> = {
  TYPE_MEASURE_THIGH_LEFT: createMeasureDrawing(leftThigh),
  TYPE_MEASURE_THIGH_RIGHT: createMeasureDrawing({ ...leftThigh, isMirrored: true }),
  TYPE_MEASURE_BICEPS_LEFT: createMeasureDrawing(leftBiceps),
  TYPE_MEASURE_BICEPS_RIGHT: createMeasureDrawing({ ...leftBiceps, isMirrored: true }),
  TYPE_MEASURE_CHEST: createMeasureDrawing({
    side: 'front',
    view: [364, 330, 580],
    mark: [364, 420, 122, 0],
  }),
  TYPE_MEASURE_BELLY: createMeasureDrawing({
    side: 'back',
    view: [1084, 700, 500],
    mark: [1084, 700, 126, 0],
  }),
  TYPE_MEASURE_WAIST: createMeasureDrawing({
    side: 'front',
    view: [364, 555, 500],
    mark: [364, 590, 116, 0],
  }),
  TYPE_MEASURE_SHOULDERS: createMeasureDrawing({
    side: 'front',
    view: [364, 260, 520],
    mark: [364, 335, 175, 0],
    shape: 'arrow',
  }),
};

/**
 * The drawing touches the left edge of its line, so `overflow` is what rounds its corners.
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
