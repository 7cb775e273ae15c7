/*
 * Shows the basic parts of the second kit, from labels, icons and surfaces to buttons and
 * spinners, and exports them as one topic. Entries are mostly built by the example helper from a
 * name and a map of states, and the samples module also supplies the long text, the press handler
 * and the row layout shared by the states. Apart from the loader, which owns a flag, the states
 * here are functions of fixed props, so changing one leaves the others as they are.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { NVLAnimatedDots, NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLButtonBlock } from '@/ui/nvl/buttons/NVLButtonBlock';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLButtonRound } from '@/ui/nvl/buttons/NVLButtonRound';
import { NVLFilterButton, NVLFloatBottomButton } from '@/ui/nvl/buttons/NVLFloatBottomButton';
import {
  NVLLittleProgress,
  NVLLoaderWrapper,
  NVLMediumProgress,
} from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLSeparator, NVLTouchableSurface, NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { nvlThemeShadeList } from '@/ui/theme/NVLThemeProvider';
import type { Topic } from '../../Topic';
import { example, long, onPress, Row } from './samples';

/**
 * The const assertion keeps each name as a literal type, which themeShadeAlt can check. The names
 * also serve as React keys, so they must stay distinct.
 */
const accents = ['c1', 'c2', 'c3', 'c4', 'c5', 'error', 'validation'] as const;

/**
 * Starts in the loading phase. The button is a sibling of the wrapper, not a child, so it is not
 * part of the content being loaded and can end the phase it started. The surface is at least 160
 * high, which gives the wrapper an area to work on whatever the length of the text.
 */
function Loader() {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      <NVLLoaderWrapper isLoading={isLoading}>
        <NVLViewSurface style={{ minHeight: 160, padding: 16 }}>
          <NVLLabel>{long}</NVLLabel>
        </NVLViewSurface>
      </NVLLoaderWrapper>
      <NVLButton title={isLoading ? 'Finish' : 'Load'} onPress={() => setIsLoading(!isLoading)} />
    </>
  );
}

/**
 * The NVLScreen entry is written out as an object because it sets isScreen, and its state brings
 * its own screen. The loader example passes Loader itself as a state: it calls useState, so it has
 * to run as part of a React render.
 */
export const nvlBasics: Topic = {
  title: 'Second kit: basics',
  examples: [
    example('NVLLabel, NVLIcon, PriceDisplay', {
      Labels: () => (
        <>
          <NVLLabel>{long}</NVLLabel>
          <NVLLabel themeShadeAlt="c1" style={{ fontWeight: '700' }}>
            Bold, in the club's accent
          </NVLLabel>
        </>
      ),
      'Icons in every accent': () => (
        <Row>
          {accents.map((shade) => (
            <NVLIcon key={shade} name="heart" themeShadeAlt={shade} />
          ))}
        </Row>
      ),
      // The two amounts cover both signs, and the negative one also changes the text size through
      // labelStyle.
      Prices: () => (
        <>
          <PriceDisplay value={1990} />
          <PriceDisplay value={-500} labelStyle={{ fontSize: 16 }} />
        </>
      ),
    }),
    example('NVLViewSurface, NVLTouchableSurface, NVLSeparator', {
      // The list comes from the theme module, so a shade added there appears here without an edit.
      // Each shade goes to both the surface and the label on it; giving it to the surface alone
      // would leave the label on its default shade, perhaps hard to read against that background.
      Shades: () => (
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {nvlThemeShadeList.map((shade) => (
            <NVLViewSurface key={shade} themeShade={shade} style={{ padding: 10 }}>
              <NVLLabel themeShade={shade} style={{ fontSize: 12 }}>
                {shade}
              </NVLLabel>
            </NVLViewSurface>
          ))}
        </View>
      ),
      'Touchable, disabled, and lines': () => (
        <>
          <Row>
            <NVLTouchableSurface style={{ flex: 1, padding: 12 }}>
              <NVLLabel>Open</NVLLabel>
            </NVLTouchableSurface>
            <NVLSeparator type="v" />
            <NVLTouchableSurface disabled style={{ flex: 1, padding: 12 }}>
              <NVLLabel>Closed</NVLLabel>
            </NVLTouchableSurface>
          </Row>
          <NVLSeparator />
        </>
      ),
    }),
    {
      name: 'NVLScreen',
      isScreen: true,
      states: {
        'Children share the height': () => (
          <NVLScreen style={{ padding: 16 }}>
            <NVLLabel>{long}</NVLLabel>
            <NVLButton title="Continue" onPress={onPress} />
          </NVLScreen>
        ),
      },
    },
    example('NVLButton', {
      // Flags written without a value are true, so Share sets unfilledStyle and Show all sets both
      // clearStyle and hideLoader. The first button passes neither a style flag nor a shade and
      // therefore shows the defaults.
      Looks: () => (
        <>
          <NVLButton title="Add to the cart" onPress={onPress} />
          <NVLButton
            title="Continue"
            themeShade="c2"
            iconPropsRight={{ name: 'arrow-right', size: 18 }}
            onPress={onPress}
          />
          <NVLButton
            title="Share"
            unfilledStyle
            iconProps={{ name: 'share-variant', size: 18 }}
            onPress={onPress}
          />
          <NVLButton title="Show all" clearStyle hideLoader onPress={onPress} />
        </>
      ),
      'Loading, disabled, long': () => (
        <>
          <NVLButton title="Pay" isLoading onPress={onPress} />
          <NVLButton title="Sold out" isDisabled onPress={onPress} />
          <NVLButton title={long} onPress={onPress} />
        </>
      ),
    }),
    example('NVLButtonBlock, NVLButtonRound', {
      // Equal flex values give the three blocks the same share of the row, whatever the length of
      // their titles. The disabled block still receives onPress, so ignoring presses is up to the
      // component.
      Blocks: () => (
        <Row>
          <NVLButtonBlock
            title="Call"
            iconProps={{ name: 'phone' }}
            themeShadeAlt="c1"
            style={{ flex: 1 }}
            onPress={onPress}
          />
          <NVLButtonBlock
            title="Write"
            iconProps={{ name: 'email' }}
            themeShade="c2"
            style={{ flex: 1 }}
            onPress={onPress}
          />
          <NVLButtonBlock
            title="Route"
            iconProps={{ name: 'map' }}
            isDisabled
            style={{ flex: 1 }}
            onPress={onPress}
          />
        </Row>
      ),
      // These buttons are given no title, so aria-label is their only name for a screen reader.
      // The two Add buttons pass no iconProps and show whatever icon the component uses by
      // default.
      Round: () => (
        <Row>
          <NVLButtonRound aria-label="Add" onPress={onPress} />
          <NVLButtonRound
            aria-label="Send"
            iconProps={{ name: 'send' }}
            themeShade="c2"
            onPress={onPress}
          />
          <NVLButtonRound aria-label="Add" isDisabled onPress={onPress} />
        </Row>
      ),
    }),
    example('NVLButtonLabel', {
      // Only title and onPress are given to all three rows. Documents leaves out iconProps and
      // puts the long text in subTitle, so a row without an icon and one with wrapping text can be
      // compared with the plain ones.
      Rows: () => (
        <>
          <NVLButtonLabel
            title="My account"
            iconProps={{ name: 'account', themeShadeAlt: 'c1' }}
            onPress={onPress}
          />
          <NVLButtonLabel
            title="Language"
            rightTitle="English"
            iconProps={{ name: 'translate' }}
            onPress={onPress}
          />
          <NVLButtonLabel
            title="Documents"
            subTitle={long}
            subTitleStyle={{ opacity: 0.5 }}
            onPress={onPress}
          />
        </>
      ),
      'In a shade, disabled, long': () => (
        <>
          <NVLButtonLabel
            title="Start a workout"
            themeShade="c1"
            iconProps={{ name: 'play' }}
            onPress={onPress}
          />
          <NVLButtonLabel title="Order history" isDisabled onPress={onPress} />
          <NVLButtonLabel title={long} rightTitle="Twice a week" onPress={onPress} />
        </>
      ),
    }),
    example('NVLFloatBottomButton, NVLFilterButton', {
      'No badge': () => (
        <View style={{ height: 96 }}>
          <NVLFilterButton onPress={onPress} />
        </View>
      ),
      'Two chosen': () => (
        <View style={{ height: 96 }}>
          <NVLFilterButton badgeNumber={2} onPress={onPress} />
        </View>
      ),
      'More than 99': () => (
        <View style={{ height: 96 }}>
          <NVLFloatBottomButton title="Cart" iconName="cart" badgeNumber={150} onPress={onPress} />
        </View>
      ),
    }),
    example('NVLLoaderWrapper, spinners and dots', {
      Overlay: Loader,
      'MediumProgress, NVLLittleProgress, NVLAnimatedDots': () => (
        <>
          <NVLMediumProgress />
          <Row>
            <NVLLittleProgress />
            <NVLLittleProgress size="large" />
            <NVLAnimatedDots isVisible themeShade="background" textStyle={{ fontSize: 24 }} />
          </Row>
        </>
      ),
    }),
  ],
};
