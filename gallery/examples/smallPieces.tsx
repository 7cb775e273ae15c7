/*
 * Builds the gallery topic for small text and label components: tags, a check box, folding text,
 * links, rendered HTML, decorated surfaces and an address field. Nearly all states are plain
 * functions over constant samples. The address example is the exception: it keeps the city from
 * the last chosen address in state and prints it below the field. Links in the samples go to the
 * shared `openURL` where a state passes it on.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PVLTagCircle, PVLTagLabel, PVLTagLabelBox } from '@/ui/pvl/badges/PVLTagLabel';
import { PVLIntensityBar } from '@/ui/pvl/charts/PVLIntensityBar';
import { PVLAddressPicker } from '@/ui/pvl/forms/PVLAddressPicker';
import { PVLRenderHtml } from '@/ui/pvl/html/PVLRenderHtml';
import { PVLRoundCheckBox } from '@/ui/pvl/inputs/PVLCheckBox';
import { PVLSpecialSurface } from '@/ui/pvl/surfaces/PVLSpecialSurface';
import { PVLHyperlink } from '@/ui/pvl/text/PVLHyperlink';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelCollapse } from '@/ui/pvl/text/PVLLabelCollapse';
import { openURL } from '@/ui/shared/links/openURL';
import type { Topic } from '../Topic';

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 } as const;
/**
 * Contains a web address without a scheme in the middle of a sentence, followed by a comma, so
 * that link detection has to find where it ends. The length also gives the folding label something
 * to fold.
 */
const long =
  'Four weeks that lead from the first slow kilometre to a whole half hour of running. Read more at www.club.example/running, and ask your coach when something hurts.';
/**
 * Covers the elements a product description may hold: heading, bold and italic text, a link, a
 * list with one item long enough to wrap, a table and a character entity. The line breaks between
 * the blocks are mere white space in HTML.
 */
const html = `<h2>Flexible pass</h2>
<p>Come <b>whenever you like</b>, leave <i>at any time</i>. See the <a href="https://club.example/terms">terms</a>.</p>
<ul><li>All classes</li><li>Two guests a month, except on the days before a public holiday</li></ul>
<table><tr><td>Monthly</td><td>39 &euro;</td></tr><tr><td>Yearly</td><td>390 &euro;</td></tr></table>`;

/**
 * Looks through the address parts for the first whose types include 'locality' and shows its long
 * name. With parts typed 'route' and then 'locality', the second is taken. Missing details, or
 * details without such a part, give "No details". The empty starting state is falsy, so the hint
 * stays until something has been selected.
 */
function Address() {
  const [city, setCity] = useState('');
  return (
    <>
      <PVLAddressPicker
        placeholder="Your address"
        addressSelected={(details) =>
          setCity(
            details?.address_components.find(({ types }) => types.includes('locality'))
              ?.long_name ?? 'No details',
          )
        }
      />
      <PVLLabel odd="t2">{city || 'Try “rue des”'}</PVLLabel>
    </>
  );
}

/**
 * The address example is passed as a component, not called, because it uses hooks and needs a
 * place of its own in the React tree.
 */
export const smallPieces: Topic = {
  title: 'Small pieces',
  examples: [
    {
      name: 'Tags',
      states: {
        PVLTagLabel: () => (
          <View style={row}>
            <PVLTagLabel text="Legs" />
            <PVLTagLabel text="Back" themeShade="s1" themeShadeBorder="b1" />
            <PVLTagLabel text="Premium" themeShade="c1" />
            <PVLTagLabel text="Muscles that stretch and turn the lower part of the spine" />
          </View>
        ),
        // `texts` takes one string or several, and children go in beside them. The style is
        // written out here because the shared `row` wraps, while these two boxes should stay on
        // one line.
        PVLTagLabelBox: () => (
          <View style={{ flexDirection: 'row', gap: 8 }}>
            <PVLTagLabelBox icon="clock-outline" label="Duration" texts="45 min" />
            <PVLTagLabelBox icon="fire" label="Intensity" texts={['Low', 'High']}>
              <PVLIntensityBar value={3} total={5} shadeStart="ms" shadeEnd="md" />
            </PVLTagLabelBox>
          </View>
        ),
        PVLTagCircle: () => (
          <View style={row}>
            <PVLTagCircle color="#e5a500" />
            <PVLTagCircle color="#29845a" size={24} />
          </View>
        ),
      },
    },
    {
      name: 'PVLRoundCheckBox',
      states: {
        'Off and on': () => (
          <View style={row}>
            <PVLRoundCheckBox size={24} />
            <PVLRoundCheckBox size={24} isSelected />
            <PVLRoundCheckBox isSelected />
          </View>
        ),
      },
    },
    {
      name: 'PVLLabelCollapse',
      states: {
        // This state handles presses on the link in the text; the next one passes no handler and
        // changes the shade instead.
        Long: () => <PVLLabelCollapse text={long} onLinkPress={openURL} />,
        'On a grey surface': () => <PVLLabelCollapse text={long} themeShade="s2" />,
        // A text with nothing to hide, to show the label when there is no need to fold.
        Short: () => <PVLLabelCollapse text="Nothing to unfold here." />,
      },
    },
    {
      name: 'PVLHyperlink',
      states: {
        'In a text': () => (
          <PVLHyperlink onPress={openURL}>
            <PVLLabel>{long}</PVLLabel>
          </PVLHyperlink>
        ),
      },
    },
    {
      name: 'PVLRenderHtml',
      states: {
        'A product': () => <PVLRenderHtml html={html} contentWidth={380} />,
      },
    },
    {
      name: 'PVLSpecialSurface',
      states: {
        // `as const` keeps the modes as literals, which the `mode` prop needs. In the state after
        // this one, the first surface runs from 'ms' to 'mw' and the second from 'mw' to 'md': the
        // shared middle shade is what lets the line seem to continue, so change both together. The
        // pairs are readonly, hence the copy by spreading.
        Looks: () => (
          <View style={{ gap: 8 }}>
            {(['plain', 'diagonalHatch'] as const).map((mode) => (
              <PVLSpecialSurface
                key={mode}
                mode={mode}
                themeShadeBorder="b1"
                style={{ padding: 16 }}
              >
                <PVLLabel tag="b2">{mode}</PVLLabel>
              </PVLSpecialSurface>
            ))}
          </View>
        ),
        'A line through surfaces': () =>
          [['ms', 'mw'] as const, ['mw', 'md'] as const].map((shades) => (
            <PVLSpecialSurface
              key={shades[0]}
              mode="dashedLineGradient"
              themeShades={[...shades]}
              style={{ height: 60 }}
            />
          )),
      },
    },
    { name: 'PVLAddressPicker', states: { 'Suggests addresses': Address } },
  ],
};
