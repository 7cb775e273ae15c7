/*
 * Builds the gallery topic for the second kit's tiles, picture overlays, carousel and masked
 * lists. Its entries all pass through `example`, which frames a state in a surface 360 wide with a
 * padding of 16, leaving 328 for the content. The states are plain functions without hooks; what
 * they share is a few module constants, namely the sample pictures, two styles and a ready-made
 * list of tiles. Pictures come in an ordinary, a white and an absent variant, so that titles and
 * icons can be judged on each.
 */
import { Animated, ScrollView, View } from 'react-native';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLCarousel } from '@/ui/nvl/carousel/NVLCarousel';
import { NVLPagination } from '@/ui/nvl/carousel/NVLPagination';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { NVLSectionListHeaderBottomMasked } from '@/ui/nvl/masks/NVLSectionListHeaderBottomMasked';
import { NVLBadgerWrapper } from '@/ui/nvl/pictures/NVLBadgerWrapper';
import { NVLPicture } from '@/ui/nvl/pictures/NVLPicture';
import { NVLVideoThumbnail } from '@/ui/nvl/pictures/NVLVideoThumbnail';
import { ShadowInside } from '@/ui/nvl/pictures/ShadowInside';
import { VLGrayscale } from '@/ui/nvl/pictures/VLGrayscale';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLButtonIcon } from '@/ui/nvl/tiles/NVLButtonIcon';
import { NVLButtonImage } from '@/ui/nvl/tiles/NVLButtonImage';
import { NVLButtonImageIcon } from '@/ui/nvl/tiles/NVLButtonImageIcon';
import { NVLButtonSplitImage } from '@/ui/nvl/tiles/NVLButtonSplitImage';
import type { Topic } from '../../Topic';
import { example, long, onPress, picture, Row, whitePicture } from './samples';

/**
 * One size for the four small pictures in the overlay row, so that shadow, greyscale and badge can
 * be compared side by side.
 */
const square = { width: 64, height: 64, borderRadius: 8 };
/**
 * Takes the round corners off label buttons, so that stacked ones read as rows of a list. In the
 * scrolling example the mask must stay the first child, since `stickyHeaderIndices={[0]}` pins by
 * position; its margin of -8 pulls the first row up beneath it, and the height limit of 160 makes
 * the list scroll once its rows are taller than that.
 */
const flat = { borderRadius: 0 };
/**
 * Turns the root-relative path into an absolute address. An origin has no trailing slash, so the
 * slash that starts the path is the one separator. `location` is read while the module loads,
 * which means importing this topic needs a browser or a substitute for that global.
 */
const pictureAddress = location.origin + picture.uri;
/**
 * The elements are made once and used twice: the carousel with three pages takes the whole array,
 * the one with a single page takes `articles[0]`. React elements are immutable, so sharing them is
 * fine. The titles serve as keys and must stay distinct.
 */
const articles = ['New rowing machines', 'Open all summer', 'Yoga on the roof'].map((title) => (
  <NVLButtonImage key={title} imageSource={picture} title={title} />
));

/**
 * The two carousel states add a padded surface of their own inside the frame, so a page has 328 -
 * 32 = 296 to fill. The pagination is drawn without a carousel: with five dots counted from zero,
 * its fixed value of 2.5 lies halfway between the third and the fourth, a position otherwise seen
 * just in passing. That Animated.Value is created during the render, which does no harm as nothing
 * animates it.
 */
export const nvlTiles: Topic = {
  title: 'Second kit: tiles and pictures',
  examples: [
    example('NVLButtonIcon', {
      // Two rows of two tiles. With the row's gap of 12, tiles that share the width evenly get
      // (328 - 12) / 2 = 158 each. The second row puts a tile without a subtitle beside one that
      // has it, so a difference in height or alignment would be visible.
      Dashboard: () => (
        <>
          <Row>
            <NVLButtonIcon
              title="Planning"
              subTitle="This week's classes"
              numberOfLines={1}
              iconProps={{ name: 'calendar-multiselect', themeShadeAlt: 'c4' }}
            />
            <NVLButtonIcon
              title="Réservations"
              subTitle="2 to come"
              numberOfLines={1}
              iconProps={{ name: 'calendar-check', themeShadeAlt: 'c1' }}
            />
          </Row>
          <Row>
            <NVLButtonIcon title="Shop" iconProps={{ name: 'shopping', themeShadeAlt: 'c2' }} />
            <NVLButtonIcon
              title="News"
              subTitle="From your club"
              iconProps={{ name: 'newspaper', themeShadeAlt: 'c3' }}
            />
          </Row>
        </>
      ),
      'Long, and disabled': () => (
        <Row>
          <NVLButtonIcon
            title={long}
            subTitle={long}
            numberOfLines={2}
            iconProps={{ name: 'dumbbell', themeShadeAlt: 'c5' }}
          />
          <NVLButtonIcon
            title="Planning"
            subTitle="Not in this club"
            disabled
            iconProps={{ name: 'calendar', themeShadeAlt: 'c1' }}
          />
        </Row>
      ),
    }),
    example('NVLButtonImage', {
      'Whole, and disabled': () => (
        <>
          <NVLButtonImage
            imageSource={picture}
            iconName="star"
            surTitle="This month"
            title="Bring a friend"
          />
          <NVLButtonImage imageSource={picture} aspectRatio={3} title="Member area" isDisabled />
        </>
      ),
      'On white, and without a picture': () => (
        <>
          <NVLButtonImage imageSource={whitePicture} aspectRatio={3} surTitle="New" title={long} />
          <NVLButtonImage imageSource={whitePicture} aspectRatio={3} title="No shadow" hideShadow />
          <NVLButtonImage imageSource={null} aspectRatio={3} title="No picture" />
        </>
      ),
    }),
    example('NVLButtonImageIcon, NVLButtonSplitImage', {
      'Picture with icon': () => (
        <>
          <Row>
            <NVLButtonImageIcon
              imageSource={picture}
              title="Workouts"
              subTitle="Made for you"
              iconProps={{ name: 'dumbbell' }}
            />
            <NVLButtonImageIcon
              imageSource={whitePicture}
              title="Nutrition"
              subTitle={long}
              iconProps={{ name: 'food-apple' }}
            />
          </Row>
          <NVLButtonImageIcon imageSource={picture} aspectRatio={2.5} title="No icon" />
        </>
      ),
      // The same tile at full width and at half width. The lower row sets a long title and
      // subtitle, limited to two lines, against a tile with neither picture nor subtitle, the two
      // extremes that have to line up.
      Split: () => (
        <>
          <NVLButtonSplitImage
            imageSource={picture}
            title="Harbour Lane"
            subTitle="Opening hours and contact"
          />
          <Row>
            <NVLButtonSplitImage
              imageSource={picture}
              title={long}
              subTitle={long}
              numberOfLines={2}
            />
            <NVLButtonSplitImage title="No picture" />
          </Row>
        </>
      ),
    }),
    example('NVLVideoThumbnail and picture overlays', {
      'Video, and its picture alone': () => (
        <>
          <NVLVideoThumbnail picture={pictureAddress} videoUrl="https://youtu.be/abc" />
          <NVLVideoThumbnail picture={pictureAddress} />
        </>
      ),
      'NVLPicture, ShadowInside, VLGrayscale, NVLBadgerWrapper': () => (
        <Row>
          <NVLPicture source={picture} style={square} />
          <View>
            <ShadowInside>
              <NVLPicture source={whitePicture} style={square} />
            </ShadowInside>
          </View>
          <VLGrayscale>
            <NVLPicture source={picture} style={square} />
          </VLGrayscale>
          <NVLBadgerWrapper iconsProps={{ name: 'pin', size: 18 }} themeShade="c2">
            <NVLPicture source={picture} style={square} />
          </NVLBadgerWrapper>
        </Row>
      ),
    }),
    example('NVLCarousel, NVLPagination', {
      'Three pages, turning by themselves': () => (
        <NVLViewSurface style={{ padding: 16 }}>
          <NVLCarousel autoplay>{articles}</NVLCarousel>
        </NVLViewSurface>
      ),
      'One page, and dots between two pages': () => (
        <NVLViewSurface style={{ gap: 16, padding: 16 }}>
          <NVLCarousel>{articles[0]}</NVLCarousel>
          <NVLPagination total={5} animationValue={new Animated.Value(2.5)} />
        </NVLViewSurface>
      ),
    }),
    example('NVLRoundMasked, NVLSectionListHeaderBottomMasked', {
      'Rows scroll away under round corners': () => (
        <ScrollView stickyHeaderIndices={[0]} style={{ maxHeight: 160 }}>
          <NVLRoundMasked style={{ marginBottom: -8 }} />
          {['Towel', 'Bottle', 'Padlock', 'Gloves', 'Bag'].map((title) => (
            <NVLButtonLabel
              key={title}
              title={title}
              themeShade="c1"
              style={flat}
              onPress={onPress}
            />
          ))}
        </ScrollView>
      ),
      'Section header': () => (
        <View>
          <NVLSectionListHeaderBottomMasked
            title="Drinks"
            leftIcon={{ name: 'cup', size: 20, themeShadeAlt: 'c2' }}
            rightIcon={{ name: 'chevron-right' }}
            onRightIconPress={onPress}
          />
          <NVLButtonLabel title="Sparkling water" style={flat} onPress={onPress} />
          <NVLSectionListHeaderBottomMasked title={long} />
          <NVLButtonLabel title="Ten classes" style={flat} onPress={onPress} />
        </View>
      ),
    }),
  ],
};
