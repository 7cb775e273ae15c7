/*
 * Builds the gallery topic for pictures, cards, badges and charts. Its states are functions
 * without state or hooks, which draw from module constants: a working picture, a club icon, an
 * address that fails and a long club name. Picture components are mostly shown with and without an
 * image, so that their fallback can be compared with the normal look. The line charts get their
 * points from a small generator, whose fixed formula draws the same curve on each render.
 */
import { View } from 'react-native';
import { PVLBadgeIconWrapper, PVLBadgeWrapper } from '@/ui/pvl/badges/PVLBadgeWrapper';
import { PVLBezierLineChart } from '@/ui/pvl/charts/PVLBezierLineChart';
import { PVLIntensityBar } from '@/ui/pvl/charts/PVLIntensityBar';
import { PVLPieChart } from '@/ui/pvl/charts/PVLPieChart';
import { ImagePlaceHolder } from '@/ui/pvl/pictures/ImagePlaceHolder';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLCard } from '@/ui/pvl/pictures/PVLCard';
import { PVLImageClub } from '@/ui/pvl/pictures/PVLImageClub';
import { PVLImageRounded } from '@/ui/pvl/pictures/PVLImageRounded';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLVideoThumbnail } from '@/ui/pvl/pictures/PVLVideoThumbnail';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelOverlay } from '@/ui/pvl/text/PVLLabelOverlay';
import { clubIdOf } from '../../demo/data/clubs';
import type { Topic } from '../Topic';

const picture = { uri: '/pictures/scene/harbour-lane.svg' };
/**
 * The file name comes from the id in the demo data, so the icon follows when that id changes,
 * provided a picture of the new name exists.
 */
const icon = { uri: `/pictures/club-icon/${clubIdOf.halleVapeur}.svg` };
/**
 * Stands for a picture that fails to load. That holds as long as nothing is served at this path;
 * adding a file of this name would turn the broken examples into ordinary ones.
 */
const missing = { uri: '/pictures/scene/none.png' };
const long = 'The Fitness Club of the Old Harbour and its Neighbourhoods';
/**
 * `as const` keeps 'row', 'wrap' and 'center' as literal types, which the style props ask for.
 * Wrapping lets larger samples move to a new line on a narrow page.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 24 } as const;
const tile = { width: 96, height: 96, borderRadius: 12 };

/**
 * Makes a wave of height 12 on a line that starts at 60 and climbs by half a unit a day. Day 0
 * gives label 1/06 and value 60; day 3 gives 4/06 and 60 + 12 × sin(1) + 1.5, about 71.6. Labels
 * start over after 28 points, so day 28 is 1/06 again: with 60 points they repeat and cannot serve
 * as unique keys. A count of 0 gives an empty array.
 */
const sets = (count: number) =>
  Array.from({ length: count }, (_, day) => ({
    label: `${1 + (day % 28)}/06`,
    value: 60 + 12 * Math.sin(day / 3) + day / 2,
  }));

/**
 * No entry sets `isScreen`, and nothing here wraps the states, so components without a width of
 * their own take it from wherever the gallery places them. The chart entries cover the edges: 60,
 * 5 and 1 points for the line, and 0, 3 and 7 out of 7 for the intensity bar, that is empty,
 * partly filled and full.
 */
export const pictures: Topic = {
  title: 'Pictures and charts',
  examples: [
    {
      name: 'PictureThumbnail',
      states: {
        'A picture, a broken one, none': () => (
          <View style={row}>
            <PictureThumbnail source={picture} style={tile} />
            <PictureThumbnail source={missing} style={tile} />
            <PictureThumbnail placeHolderIconDecorated style={tile} />
          </View>
        ),
      },
    },
    {
      name: 'ImagePlaceHolder',
      states: {
        // Just a height is given; the width is left to the surrounding layout.
        Plain: () => <ImagePlaceHolder style={{ height: 120 }} />,
        Decorated: () => <ImagePlaceHolder decorated iconSize={48} style={{ height: 180 }} />,
      },
    },
    {
      name: 'PVLImageRounded',
      states: {
        'Two sizes, and no picture': () => (
          <View style={row}>
            <PVLImageRounded source={icon} />
            <PVLImageRounded source={icon} size={96} />
            <PVLImageRounded source={missing} />
          </View>
        ),
      },
    },
    {
      name: 'PVLImageShadow',
      states: {
        'A title on the shade': () => (
          <PVLImageShadow
            imageSource={picture}
            aspectRatio={16 / 9}
            style={{ borderRadius: 24 }}
            containerStyle={{ justifyContent: 'flex-end', padding: 16 }}
          >
            <PVLLabel tag="h5" themeShade="sb">
              Full body in half an hour
            </PVLLabel>
          </PVLImageShadow>
        ),
        'No picture': () => <PVLImageShadow aspectRatio={16 / 9} />,
      },
    },
    {
      name: 'PVLImageClub',
      states: {
        Club: () => <PVLImageClub picture={picture} title="Harbour Lane" />,
        // The name is far longer than the one above, to show what the component does when a title
        // does not fit beside or over the picture.
        Long: () => <PVLImageClub picture={picture} title={long} />,
        'No picture': () => <PVLImageClub title="Harbour Lane" />,
      },
    },
    {
      name: 'PVLVideoThumbnail',
      states: {
        'With a video': () => (
          <PVLVideoThumbnail pictures={[picture]} videoUrl="https://youtu.be/abc" />
        ),
        'Picture alone': () => <PVLVideoThumbnail pictures={[picture]} />,
      },
    },
    {
      name: 'PVLCard',
      states: {
        Card: () => (
          <PVLCard imageSource={picture}>
            <PVLLabel tag="h6">Lentils with roasted carrots</PVLLabel>
            <PVLLabel odd="t2">25 minutes, 520 kcal</PVLLabel>
          </PVLCard>
        ),
      },
    },
    {
      name: 'Badges',
      states: {
        // The same bell twice, with and without the badge, so that a shift in the icon's position
        // when the badge is hidden would show.
        PVLBadgeWrapper: () => (
          <View style={row}>
            <PVLBadgeWrapper>
              <PVLIcon name="bell" size={28} />
            </PVLBadgeWrapper>
            <PVLBadgeWrapper hideBadge>
              <PVLIcon name="bell" size={28} />
            </PVLBadgeWrapper>
          </View>
        ),
        // The first badge keeps the default shade and icon size; the second sets both, on a
        // picture of 96, to show the badge on a larger base.
        PVLBadgeIconWrapper: () => (
          <View style={row}>
            <PVLBadgeIconWrapper name="calendar">
              <PVLImageRounded source={icon} />
            </PVLBadgeIconWrapper>
            <PVLBadgeIconWrapper name="camera" themeShade="c1" iconSize={20}>
              <PVLImageRounded source={icon} size={96} />
            </PVLBadgeIconWrapper>
          </View>
        ),
        // The second label passes null for `numberOfLines` on purpose: a JavaScript default
        // applies to undefined alone, so null is not the same as leaving the prop out.
        // `flex-start` keeps the labels from being stretched across the picture.
        PVLLabelOverlay: () => (
          <PVLImageShadow
            hideShadow
            imageSource={picture}
            aspectRatio={16 / 9}
            containerStyle={{ alignItems: 'flex-start', gap: 8, padding: 16 }}
          >
            <PVLLabelOverlay text="Premium" />
            <PVLLabelOverlay text="Workout of the week" numberOfLines={null} />
          </PVLImageShadow>
        ),
      },
    },
    {
      name: 'PVLBezierLineChart',
      states: {
        'Two months': () => <PVLBezierLineChart data={sets(60)} yAxisSuffix=" kg" />,
        'With a legend': () => (
          <PVLBezierLineChart data={sets(5)} legends={['Load']} themeShade="training.load" />
        ),
        'One point': () => <PVLBezierLineChart data={sets(1)} />,
      },
    },
    {
      name: 'PVLPieChart',
      states: {
        // Values are fractions of the whole, not percentages: 0.2 + 0.17 + 0.63 = 1. The state
        // after it gives one part the full 1, the case where a slice has to close into a complete
        // circle.
        Shares: () => (
          <PVLPieChart
            data={[
              { label: 'Protein', value: 0.2 },
              { label: 'Fat', value: 0.17 },
              { label: 'Carbohydrates', value: 0.63 },
            ]}
          />
        ),
        'All in one': () => <PVLPieChart height={100} data={[{ label: 'Protein', value: 1 }]} />,
      },
    },
    {
      name: 'PVLIntensityBar',
      states: {
        'None, some, all': () =>
          [0, 3, 7].map((value) => (
            <PVLIntensityBar
              key={value}
              value={value}
              total={7}
              shadeStart="ms"
              shadeEnd="md"
              themeShade="s4"
              style={{ padding: 16 }}
            />
          )),
      },
    },
  ],
};
