/*
 * Draws a surface that is plain, hatched or crossed by a vertical dashed line, with the decoration
 * in an SVG layer behind the children. The dashed line measures where it stands on the page and
 * shifts its dashes to match, so that stacked surfaces appear to share one line. The measuring
 * relies on DOM properties such as scrollTop.
 */
import { type ReactNode, useId, useLayoutEffect, useRef, useState } from 'react';
import { type HostInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Defs, Line, LinearGradient, Path, Pattern, Rect, Stop } from 'react-native-svg';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { PVLViewSurface } from './PVLSurface';

type PVLSpecialSurfaceProps = {
  mode?: 'plain' | 'diagonalHatch' | 'dashedLineGradient';
  /** Of the surface, or of its stripes. */
  themeShade?: PVLShade;
  /** Of the dashed line, from top to bottom. */
  themeShades?: PVLShade[];
  themeShadeBorder?: PVLShade;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function PVLSpecialSurface({
  mode = 'plain',
  themeShade = 's2',
  themeShades = ['c1'],
  themeShadeBorder,
  style,
  children,
}: PVLSpecialSurfaceProps) {
  // In the two decorated modes themeShade does not colour the ground, which takes 'ot' instead;
  // the hatch uses it for its stripes and the dashed line ignores it.
  return (
    <PVLViewSurface
      themeShade={mode === 'plain' ? themeShade : 'ot'}
      themeShadeBorder={themeShadeBorder}
      style={[styles.surface, style]}
    >
      {mode === 'diagonalHatch' && <DiagonalHatch themeShade={themeShade} />}
      {mode === 'dashedLineGradient' && <DashedLine themeShades={themeShades} />}
      {children}
    </PVLViewSurface>
  );
}

function DiagonalHatch({ themeShade }: { themeShade: PVLShade }) {
  const { palette } = useContextTheme();
  // Unique to the instance, so that url(#…) finds this surface's own pattern and not one of
  // another shade.
  const patternId = useId();
  // The strokes follow x + y = 3 and x + y = 11. They lie 8 apart, the size of the tile, so
  // stripes join up across tiles; their ends overshoot the tile to leave no gaps at its edges.
  return (
    <Svg aria-hidden width="100%" height="100%" style={[StyleSheet.absoluteFill]}>
      <Defs>
        <Pattern id={patternId} patternUnits="userSpaceOnUse" width={8} height={8}>
          <Path d="M4 -1 L-1 4 M9 2 L2 9" stroke={palette[themeShade].raw} strokeWidth={3} />
        </Pattern>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${patternId})`} />
    </Svg>
  );
}

/**
 * Length of a dash and of the gap after it, so the pattern repeats every 8.
 */
const dash = 4;

/** A view's place on the page, however far the lists around it are scrolled. */
function topOf(view: HostInstance | null): number {
  let top = view?.getBoundingClientRect().top ?? 0;
  // Scrolling a list by 13 moves a row at 120 up to 107; adding scrollTop brings back 120.
  for (let list = view?.parentElement; list; list = list.parentElement) top += list.scrollTop;
  return top;
}

function DashedLine({ themeShades }: { themeShades: PVLShade[] }) {
  const { palette } = useContextTheme();
  const gradientId = useId();
  const layer = useRef<HostInstance>(null);
  const [pageTop, setPageTop] = useState(0);
  // Measures before the first paint; onLayout measures again when the layer's layout changes.
  useLayoutEffect(() => setPageTop(topOf(layer.current)), []);
  // The gradient uses user space because a vertical line's bounding box has no width, and a
  // gradient relative to such a box is not drawn. With two shades the stops are at 0 and 0.5, and
  // the second shade holds from there down.
  return (
    <View
      ref={layer}
      onLayout={() => setPageTop(topOf(layer.current))}
      style={StyleSheet.absoluteFill}
    >
      <Svg aria-hidden width="100%" height="100%">
        <Defs>
          <LinearGradient
            id={gradientId}
            gradientUnits="userSpaceOnUse"
            x1={0}
            y1={0}
            x2={0}
            y2="100%"
          >
            {themeShades.map((shade, place) => (
              <Stop
                key={place}
                offset={place / themeShades.length}
                stopColor={palette[shade].raw}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Line
          x1="50%"
          x2="50%"
          y1={0}
          y2="100%"
          stroke={`url(#${gradientId})`}
          strokeWidth={2}
          strokeDasharray={[dash, dash]}
          // The line of the surface above goes on here in the same rhythm.
          strokeDashoffset={pageTop % (2 * dash)}
        />
      </Svg>
    </View>
  );
}

/**
 * Cuts the decoration off at the surface's rounded corners.
 */
const styles = StyleSheet.create({ surface: { overflow: 'hidden' } });
