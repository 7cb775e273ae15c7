/*
 * Lists the app's buttons with the states worth comparing: kinds, sizes, long titles, loading,
 * disabled and with or without pictures. The states are functions that the gallery renders as
 * components, so nothing is drawn until its example is opened. Most of them are fixed; only the
 * favourites hold state, in FavoriteButtons, which stands in for the store that the real button
 * would be given.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { wait } from '@/app/loading/pending';
import { PVLActionBarButton } from '@/ui/pvl/buttons/PVLActionBarButton';
import { PVLActionBarButtonFavorite } from '@/ui/pvl/buttons/PVLActionBarButtonFavorite';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLButtonIcon } from '@/ui/pvl/buttons/PVLButtonIcon';
import { PVLButtonImage } from '@/ui/pvl/buttons/PVLButtonImage';
import { PVLButtonRound } from '@/ui/pvl/buttons/PVLButtonRound';
import { PVLButtonFilter } from '@/ui/pvl/filter/PVLFilterHeader';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import type { Topic } from '../Topic';

/**
 * The constant type keeps 'row' and 'wrap' as exact words; widened to string, they would not fit a
 * style.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;
/**
 * Long enough to show how a title wraps or is cut off.
 */
const long = 'Continue with the payment of the subscription';
const picture = '/pictures/scene/harbour-lane.svg';

/**
 * Maps the title of each state to the tag that the button expects.
 */
const kinds = { Primary: 'p', Secondary: 's', Transparent: 't' } as const;
/**
 * Builds one state for each kind, so all three show the same buttons in the same order and are
 * easy to compare. Delete is left out for the transparent kind. The result is spread into the
 * PVLButton example below, where Primary, Secondary and Transparent come before the states written
 * by hand.
 */
const buttonStates = Object.fromEntries(
  Object.entries(kinds).map(([name, tag]) => [
    name,
    () => (
      <>
        <PVLButton tag={tag} title="Book" />
        <PVLButton tag={tag} title="Book" iconL="calendar" iconR={{ name: 'chevron-right' }} />
        <PVLButton tag={tag} title="Loading" loading />
        <PVLButton tag={tag} title="Disabled" disabled />
        {tag === 't' ? null : <PVLButton tag={tag} title="Delete" themeShade="md" />}
        <PVLButton tag={tag} title={long} />
      </>
    ),
  ]),
);

/** Changes its favourites after a moment, as a club does. */
function FavoriteButtons() {
  // One favourite to begin with, so that the first button starts as chosen and the second as not
  // chosen.
  const [favorites, setFavorites] = useState(['yoga']);
  const store = {
    favorites,
    // Returns the promise, so the button can tell when the change is done. The new list is set
    // only after 800 ms: pressing boxing turns ['yoga'] into ['yoga', 'boxing'].
    addFavorite: (id: string) => wait(800).then(() => setFavorites([...favorites, id])),
    deleteFavorite: (id: string) =>
      wait(800).then(() => setFavorites(favorites.filter((other) => other !== id))),
  };
  // All three share one store. For dance, favorites={undefined} has to come after the spread,
  // since the later property wins; placed before it, the list would replace it and the state "not
  // yet known" would be lost.
  return (
    <View style={row}>
      <PVLActionBarButtonFavorite itemId="yoga" themeShade="s2" {...store} />
      <PVLActionBarButtonFavorite itemId="boxing" themeShade="s2" {...store} />
      <PVLActionBarButtonFavorite itemId="dance" themeShade="s2" {...store} favorites={undefined} />
    </View>
  );
}

/**
 * The names become links and addresses in the gallery, so they must differ from those in other
 * topics.
 */
export const buttons: Topic = {
  title: 'Buttons',
  examples: [
    {
      name: 'PVLButton',
      states: {
        ...buttonStates,
        // Returns an array, hence the keys. The constant type makes each size one of the four
        // exact values and not a string.
        Sizes: () =>
          (['s', 'm', 'l', 'xl'] as const).map((size) => (
            <PVLButton key={size} tag="p" size={size} title={`Size ${size}`} iconL="plus" />
          )),
        'Transparent on a dark surface': () => (
          <PVLViewSurface themeShade="sb">
            <PVLButton tag="t" themeShade="sb" title="Skip" iconR="chevron-right" />
          </PVLViewSurface>
        ),
        'Side by side': () => (
          <View style={{ flexDirection: 'row', gap: 12 }}>
            <PVLButton flex={1} tag="t" title="Not now" />
            <PVLButton flex={1} tag="p" title="Confirm and pay" />
          </View>
        ),
      },
    },
    {
      name: 'PVLButtonFilter',
      states: {
        'Off and on': () => (
          <View style={row}>
            <PVLButtonFilter type="choice" title="Coach" />
            <PVLButtonFilter type="choice" title="Coach" isActive />
            <PVLButtonFilter type="boolean" title="Live" itemBehaviors={{ icon: 'video' }} />
            <PVLButtonFilter type="boolean" title="Live" isActive />
            <PVLButtonFilter type="choice" title="Disabled" isDisabled />
          </View>
        ),
      },
    },
    {
      name: 'PVLButtonIcon',
      states: {
        'With a subtitle': () => (
          <PVLButtonIcon iconName="history" title="Workouts" subTitle="12 this month" />
        ),
        // The accent colour is for the icon; the title gets no colour of its own here.
        Accent: () => (
          <PVLButtonIcon iconName="swap-horizontal" iconThemeShadeAlt="c1" title="Change club" />
        ),
        // Neither icon nor subtitle, to show that the title can stand alone.
        Bare: () => <PVLButtonIcon title="Workouts" />,
        Disabled: () => <PVLButtonIcon disabled iconName="history" title="Workouts" />,
        // Title and subtitle are both too long, which shows how they share the space beside the
        // icon.
        Long: () => <PVLButtonIcon iconName="history" title={long} subTitle={long} />,
      },
    },
    {
      name: 'PVLButtonRound',
      states: {
        // The first and the last give no icon and so show what the component does without one. An
        // icon can be a name or an object that also sets its colour.
        All: () => (
          <View style={row}>
            <PVLButtonRound />
            <PVLButtonRound icon="history" aria-label="History" />
            <PVLButtonRound
              icon={{ name: 'dots-vertical', themeShadeAlt: 's1i' }}
              themeShade="s2"
              aria-label="More"
            />
            <PVLButtonRound disabled />
          </View>
        ),
      },
    },
    {
      name: 'PVLButtonImage',
      states: {
        // With a picture address; the state after it passes an icon name in its place.
        Picture: () => (
          <PVLButtonImage imageUrl={picture} surTitle="Training" title="Exercise library" />
        ),
        'No picture': () => <PVLButtonImage iconName="dumbbell" title="Exercise library" />,
        // Long texts over a picture, where the height has to hold both titles.
        Long: () => <PVLButtonImage imageUrl={picture} surTitle={long} title={long} />,
      },
    },
    {
      name: 'PVLActionBarButton',
      states: {
        'An action bar': () => (
          <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 8 }}>
            <PVLActionBarButton themeShade="s2" icon="phone" title="Call" />
            <PVLActionBarButton themeShade="s2" icon="calendar-plus" title="Add to my calendar" />
            <PVLActionBarButton themeShade="s2" icon="heart" title="Active" active />
            <PVLActionBarButton themeShade="s2" icon="share" title="Loading" loading />
          </View>
        ),
      },
    },
    {
      name: 'PVLActionBarButtonFavorite',
      states: {
        'Yes, no, not yet known': () => <FavoriteButtons />,
      },
    },
  ],
};
