/*
 * Builds the gallery topic for screens, surfaces, separators, progress indicators and toasts. Most
 * states are small functions that place one component with a few variations, and none of them
 * holds state. The touchable and the pressable surface get their states from one function, so the
 * two entries stay comparable. Toasts are the one case that starts from a press: a button calls
 * `showToast`, and the example itself renders no toast.
 */
import { View } from 'react-native';
import { PVLAnimatedDots, PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputText } from '@/ui/pvl/inputs/PVLInputText';
import { AnimationSpin } from '@/ui/pvl/progress/AnimationSpin';
import { LittleProgress, MediumProgress, ProgressPill } from '@/ui/pvl/progress/PVLProgress';
import { ScreenLoading } from '@/ui/pvl/progress/ScreenLoading';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import {
  PVLPressableSurface,
  PVLSeparator,
  PVLTouchableSurface,
  PVLViewSurface,
} from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { showToast } from '@/ui/shared/toast/toast';
import type { Topic } from '../Topic';

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 24 } as const;
const inner = { padding: 16 } as const;

/**
 * Takes the component as an argument and returns the same three states for it. The parameter needs
 * its capital letter, since JSX reads a lowercase tag as a built-in element. It runs once per
 * surface while the topic is built, so the component types inside stay the same between renders.
 */
const surfaceStates = (Surface: typeof PVLTouchableSurface | typeof PVLPressableSurface) => ({
  'At rest': () => (
    <Surface style={inner}>
      <PVLLabel themeShade="s2">Press me</PVLLabel>
    </Surface>
  ),
  Bordered: () => (
    <Surface themeShade="s1" themeShadeBorder="b1" style={inner}>
      <PVLLabel>Press me</PVLLabel>
    </Surface>
  ),
  Disabled: () => (
    <Surface disabled style={inner}>
      <PVLLabel themeShade="s2">Not now</PVLLabel>
    </Surface>
  ),
});

/**
 * The first entry is marked `isScreen`, as its states fill a screen; the others are pieces shown
 * within a page. In the last entry, the second button passes a position along with its long
 * message, while the first leaves the placement to the default.
 */
export const surfaces: Topic = {
  title: 'Surfaces and progress',
  examples: [
    {
      name: 'PVLScreen',
      isScreen: true,
      states: {
        'On a shade': () => (
          <PVLScreen themeShade="s2" style={{ gap: 16, padding: 16 }}>
            <PVLLabel tag="h5">My booking</PVLLabel>
            <PVLInputText label="Comment" />
            <PVLButton tag="p" title="Book" />
          </PVLScreen>
        ),
        ScreenLoading: ScreenLoading,
        // The arrow function passes no props on, so the indicator appears with its defaults.
        MediumProgress: () => <MediumProgress />,
      },
    },
    {
      name: 'PVLViewSurface',
      states: {
        // Surface and label get the same shade name, so each sample shows a background with the
        // text meant for it. The names double as React keys and must not repeat.
        Shades: () =>
          (['s2', 's3', 's4', 's1i', 'sc1', 'sc2', 'sc3', 'c1'] as const).map((shade) => (
            <PVLViewSurface key={shade} themeShade={shade} style={inner}>
              <PVLLabel themeShade={shade}>{shade}</PVLLabel>
            </PVLViewSurface>
          )),
        Bordered: () => (
          <PVLViewSurface themeShade="s1" themeShadeBorder="b1" style={inner}>
            <PVLLabel>Next class at noon</PVLLabel>
          </PVLViewSurface>
        ),
      },
    },
    { name: 'PVLTouchableSurface', states: surfaceStates(PVLTouchableSurface) },
    { name: 'PVLPressableSurface', states: surfaceStates(PVLPressableSurface) },
    {
      name: 'PVLSeparator',
      states: {
        Horizontal: () => (
          <>
            <PVLSeparator />
            <PVLSeparator size={4} themeShade="c1" />
          </>
        ),
        // The separator stands between two labels in a row, which gives it something to divide and
        // a line height to be compared with.
        Vertical: () => (
          <View style={row}>
            <PVLLabel>Load</PVLLabel>
            <PVLSeparator type="v" size={1} />
            <PVLLabel>Repetitions</PVLLabel>
          </View>
        ),
      },
    },
    {
      name: 'Progress',
      states: {
        LittleProgress: () => (
          <View style={row}>
            <LittleProgress />
            <LittleProgress size="large" />
            <LittleProgress themeShade="md" shade="raw" />
            <LittleProgress themeShade="s1" shade="on" odd="t3" />
          </View>
        ),
        ProgressPill: () => <ProgressPill themeShadeBorder="b1" />,
        // `isVisible` is set here because the dots are shown on their own, outside a button; the
        // larger font makes their movement easier to see.
        PVLAnimatedDots: () => (
          <PVLAnimatedDots isVisible themeShade="s1" textStyle={{ fontSize: 28 }} />
        ),
        // The same icon spinning and at rest: `isActive={false}` keeps the wrapper in place
        // without the movement, so a change of layout between the two would be noticed.
        AnimationSpin: () => (
          <View style={row}>
            <AnimationSpin>
              <PVLIcon name="sync" size={28} />
            </AnimationSpin>
            <AnimationSpin isActive={false}>
              <PVLIcon name="sync" size={28} />
            </AnimationSpin>
          </View>
        ),
      },
    },
    {
      name: 'Toast',
      states: {
        'Over everything': () => (
          <>
            <PVLButton title="Short" onPress={() => showToast('Your class is booked.')} />
            <PVLButton
              title="Long, at the top"
              onPress={() =>
                showToast('The club could not be reached. Your changes are kept until then.', {
                  position: 100,
                })
              }
            />
          </>
        ),
      },
    },
  ],
};
