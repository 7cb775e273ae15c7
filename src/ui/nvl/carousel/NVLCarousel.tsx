/*
 * Lays its children side by side in a paging scroll view, with a copy of the last page in front
 * and one of the first behind, so that a turn past either end has somewhere to go. The box is
 * measured first, as each page needs its width in numbers; until then a progress sign stands in.
 * `usePager` gets the page count and width, and returns the scroll props for the pages and the
 * animated position that moves the dots.
 */
import { Children, isValidElement, type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { NVLLittleProgress } from '@/ui/nvl/progress/NVLProgress';
import { outOfReach } from '@/ui/shared/touch/PressReach';
import { NVLPagination } from './NVLPagination';
import { usePager } from './usePager';

type NVLCarouselProps = {
  /** One page each. */
  children: ReactNode;
  /** Turns the pages until the member first touches them. */
  autoplay?: boolean;
  autoplayTimeout?: number;
  disabledRoundMask?: boolean;
  style?: StyleProp<ViewStyle>;
  stylePagination?: StyleProp<ViewStyle>;
  /** Names the pages for a screen reader, usually by the title above them. */
  'aria-label'?: string;
};

/** A horizontal pager without an end, over a strip of dots. */
export function NVLCarousel({
  children,
  autoplay = false,
  autoplayTimeout = 4000,
  disabledRoundMask = false,
  style,
  stylePagination,
  'aria-label': label,
}: NVLCarouselProps) {
  // Drops null, undefined and booleans, so a child left out by a condition makes no empty page,
  // and gives each element a key.
  const pages = Children.toArray(children);
  const total = pages.length;
  const [width, setWidth] = useState(0);
  const { animatedPosition, scrollProps } = usePager({ total, width, autoplay, autoplayTimeout });

  // A copy shows the same content as its original, so it is put out of reach; otherwise its
  // buttons would be there twice.
  const renderPage = (page: ReactNode, key: string, isCopy = false) => (
    <View key={key} {...outOfReach(isCopy)} style={[styles.page, { width }]}>
      {page}
    </View>
  );
  // Text children carry no key and use their index. The keys of elements start with a dot here, so
  // they cannot clash with 'before' and 'after'.
  const realPages = pages.map((page, index) =>
    renderPage(page, String(isValidElement(page) ? page.key : index)),
  );

  // The first real page stands one width in, behind the copy, hence the initial offset: 360 for
  // pages 360 wide. A single page has no copies, starts at 0 and does not scroll.
  return (
    <View testID="carousel" style={[styles.carousel, style]}>
      <View
        style={styles.fill}
        // A screen behind another one has no width in a browser, and keeps its pages.
        onLayout={({ nativeEvent: { layout } }) => setWidth((known) => layout.width || known)}
      >
        {width > 0 ? (
          <ScrollView
            {...scrollProps}
            role="group"
            aria-label={label}
            horizontal
            pagingEnabled
            contentOffset={{ x: total > 1 ? width : 0, y: 0 }}
            scrollEnabled={total > 1}
            scrollEventThrottle={16}
            showsHorizontalScrollIndicator={false}
            overScrollMode="never"
          >
            {total > 1
              ? [
                  renderPage(pages.at(-1), 'before', true),
                  ...realPages,
                  renderPage(pages[0], 'after', true),
                ]
              : realPages}
          </ScrollView>
        ) : (
          <NVLLittleProgress style={styles.fill} />
        )}
        {disabledRoundMask ? null : (
          <>
            <NVLRoundMasked
              orientation="left"
              themeShade="surface"
              style={[styles.mask, styles.left]}
            />
            <NVLRoundMasked
              orientation="right"
              themeShade="surface"
              style={[styles.mask, styles.right]}
            />
          </>
        )}
      </View>
      <NVLPagination
        animationValue={animatedPosition}
        total={total}
        style={[styles.pagination, stylePagination]}
      />
    </View>
  );
}

/** A placeholder for a carousel adds it to the height of the pages. */
NVLCarousel.paginationHeight = NVLPagination.height;

/**
 * The masks lie over the left and right edges of the pages and take no room in the layout.
 */
const styles = StyleSheet.create({
  carousel: { flexGrow: 1, flexShrink: 1, minHeight: 100 },
  fill: { flexGrow: 1, flexShrink: 1 },
  page: { flexGrow: 1 },
  mask: { position: 'absolute', top: 0, bottom: 0 },
  left: { left: 0 },
  right: { right: 0 },
  pagination: { marginTop: 10 },
});
