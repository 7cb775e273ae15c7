import { View } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { labelShadeOddList, labelTagList, PVLLabel, PVLTitle } from '@/ui/pvl/text/PVLLabel';
import { type PVLShade, themeShadeList } from '@/ui/theme/PVLThemeProvider';
import type { Topic } from '../Topic';

const long = 'A strength class for everybody who trains with a barbell for the first time';
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;

const Palette = ({ shades }: { shades: readonly PVLShade[] }) =>
  shades.map((shade) => (
    <View key={shade} style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
      <PVLViewSurface
        themeShade={shade}
        themeShadeBorder="b1"
        style={{ flex: 1, paddingHorizontal: 12, paddingVertical: 6 }}
      >
        <PVLLabel themeShade={shade}>{shade}</PVLLabel>
      </PVLViewSurface>
      <PVLLabel tag="b2" themeShadeAlt={shade}>
        Accent
      </PVLLabel>
    </View>
  ));

export const texts: Topic = {
  title: 'Texts and colours',
  examples: [
    {
      name: 'Palette',
      states: {
        General: () => <Palette shades={themeShadeList.filter((shade) => !shade.includes('.'))} />,
        'Of one subject': () => (
          <Palette shades={themeShadeList.filter((shade) => shade.includes('.'))} />
        ),
      },
    },
    {
      name: 'PVLLabel',
      states: {
        Tags: () =>
          labelTagList.map((tag) => (
            <PVLLabel key={tag} tag={tag}>
              {tag} Planning
            </PVLLabel>
          )),
        Tones: () =>
          labelShadeOddList.map((odd) => (
            <PVLLabel key={odd} tag="b4" odd={odd}>
              {odd} Booked until noon
            </PVLLabel>
          )),
        Accents: () =>
          (['c1', 'md', 'mw', 'ms', 'mi'] as const).map((shade) => (
            <PVLLabel key={shade} tag="b4" themeShadeAlt={shade}>
              {shade} Booked until noon
            </PVLLabel>
          )),
        Long: () => <PVLLabel tag="h5">{long}</PVLLabel>,
        'Long, on one line': () => (
          <PVLLabel tag="h5" numberOfLines={1}>
            {long}
          </PVLLabel>
        ),
      },
    },
    {
      name: 'PVLTitle',
      states: {
        Short: () => <PVLTitle title="My subscription" />,
        Long: () => <PVLTitle title={long} />,
      },
    },
    {
      name: 'PVLIcon',
      states: {
        Sizes: () => (
          <View style={row}>
            {[12, 16, 20, 24, 32, 48].map((size) => (
              <PVLIcon key={size} name="dumbbell" size={size} />
            ))}
          </View>
        ),
        'Tones and accents': () => (
          <View style={row}>
            {labelShadeOddList.map((odd) => (
              <PVLIcon key={odd} name="heart" odd={odd} />
            ))}
            <PVLIcon name="heart" themeShadeAlt="c1" />
            <PVLIcon name="heart" themeShadeAlt="md" />
            <PVLIcon name="heart" color="#7126ff" />
          </View>
        ),
      },
    },
  ],
};
