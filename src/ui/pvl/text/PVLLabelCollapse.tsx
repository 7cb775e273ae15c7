/*
 * Cuts a text to a number of lines and, if it is longer, offers a mark to open it and another to
 * fold it. A cut text cannot tell its full height, so an invisible copy is laid out uncut and its
 * height is divided by the height of a line. The layout of the container gives the width, which
 * lets the copy render; the layout of the copy then stores the count together with the text and
 * width it was taken for. When either changes, the copy returns for a new measurement.
 */
import { useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { PVLHyperlink } from './PVLHyperlink';
import { PVLLabel } from './PVLLabel';

type PVLLabelCollapseProps = {
  text?: string | null;
  maxNumberOfLines?: number;
  themeShade?: PVLShade;
  /** With it, web addresses in the text are links. */
  onLinkPress?: (address: string) => void;
  style?: StyleProp<ViewStyle>;
};

export function PVLLabelCollapse({
  text,
  maxNumberOfLines = 2,
  themeShade = 's1',
  onLinkPress,
  style,
}: PVLLabelCollapseProps) {
  const { localText } = useTranslation('PVLLabelCollapse');
  const { fontScale } = useWindowDimensions();
  // Kept when `text` changes, so a block that was opened shows its next text open too.
  const [isCollapsed, setIsCollapsed] = useState(true);
  // Stays 0 until the container is laid out, and no copy is rendered before that.
  const [width, setWidth] = useState(0);
  // `text` and `width` tell what `lines` was counted for. The initial 0 lines count as locked, so
  // no mark shows before the first measurement.
  const [measured, setMeasured] = useState({ text: '', width: 0, lines: 0 });
  // Has to stay below the hooks, since React needs the same hooks on each render even when the
  // text comes and goes.
  if (!text) return null;

  // Once this is true the copy is removed.
  const isMeasured = measured.text === text && measured.width === width;
  // With a limit of 2, a text of 2 lines is locked, without marks or presses, and one of 3 lines
  // is not.
  const isLocked = measured.lines <= maxNumberOfLines;
  // Layout heights grow with the user's font scale, so the line height has to grow too: 20 at a
  // scale of 1.5 is 30, and a copy 90 high has 3 lines. The count holds only while the copy is
  // drawn with this line height.
  const lineHeight = (PVLLabel.getStyleTag('b1').lineHeight ?? 20) * fontScale;
  const toggle = () => setIsCollapsed(!isCollapsed);
  const label = (
    <PVLLabel
      odd="t2"
      themeShade={themeShade}
      numberOfLines={isCollapsed ? maxNumberOfLines : undefined}
    >
      {text}
    </PVLLabel>
  );

  return (
    // The marks are the buttons of the keyboard and of screen readers; a finger may press anywhere.
    <Pressable accessible={false} tabIndex={-1} disabled={isLocked} onPress={toggle}>
      <PVLViewSurface themeShade={themeShade} style={[styles.block, style]}>
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {onLinkPress ? <PVLHyperlink onPress={onLinkPress}>{label}</PVLHyperlink> : label}
          {isCollapsed && !isLocked && (
            <PVLLabelCollapseMore themeShade={themeShade} onPress={toggle} />
          )}
        </View>
        {width > 0 && !isMeasured && (
          <View aria-hidden style={styles.hidden}>
            <PVLLabel
              style={styles.fullText}
              onLayout={({ nativeEvent }) =>
                setMeasured({
                  text,
                  width,
                  lines: Math.round(nativeEvent.layout.height / lineHeight),
                })
              }
            >
              {text}
            </PVLLabel>
          </View>
        )}
        {!isCollapsed && !isLocked && (
          <Pressable role="button" aria-expanded onPress={toggle} style={styles.less}>
            <PVLLabel tag="s1" themeShade={themeShade}>
              {localText.less}
            </PVLLabel>
          </Pressable>
        )}
      </PVLViewSurface>
    </Pressable>
  );
}

type PVLLabelCollapseMoreProps = { themeShade: PVLShade; onPress: () => void };

/** Fades out the end of the last line and says that there is more. */
function PVLLabelCollapseMore({ themeShade, onPress }: PVLLabelCollapseMoreProps) {
  const { localText } = useTranslation('PVLLabelCollapse');
  return (
    <Pressable role="button" aria-expanded={false} onPress={onPress} style={styles.corner}>
      <View style={styles.fade}>
        <LinearGradientBackground direction="hLeft" themeShade={themeShade} />
      </View>
      <PVLViewSurface themeShade={themeShade} style={styles.surface}>
        <PVLLabel tag="s1" themeShade={themeShade}>
          {localText.more}
        </PVLLabel>
      </PVLViewSurface>
    </Pressable>
  );
}

/**
 * `hidden` takes no height and clips the copy, while `fullText`, being absolute, still grows to
 * its natural height. Its left and right of 0 give it the full width, so that it wraps where the
 * visible text does.
 */
const styles = StyleSheet.create({
  block: { borderRadius: 0 },
  hidden: { height: 0, overflow: 'hidden' },
  fullText: { position: 'absolute', left: 0, right: 0 },
  less: { marginTop: 12 },
  corner: { position: 'absolute', right: 0, bottom: 0, flexDirection: 'row' },
  fade: { width: 50 },
  surface: { borderRadius: 0 },
});
