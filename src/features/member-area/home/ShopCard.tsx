/*
 * Shows the regular offers as a strip of tiles with a button below. It filters the offers itself,
 * so the caller can hand over the full list. A pressed tile passes its offer on to the offer list,
 * while the button opens that list without parameters.
 */
import { FlatList, StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ShopProductResamania } from '@/stores/member-area/offerApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { sidewaysRow } from '@/ui/shared/touch/sidewaysRow';
import { Card } from '../common/Card';
import { CentsPriceDisplay } from '../common/CentsPriceDisplay';
import { SquarePicture } from '../common/SquarePicture';
import { useAreaNavigation } from '../common/useAreaNavigation';
import { tidyLines } from '../offers/offerRules';

/**
 * Sets the tile and the picture in it to the same width.
 */
const tileWidth = 148;

/** The offers that are neither a subscription nor tickets. */
export function ShopCard({ offers }: { offers: ShopProductResamania[] }) {
  const { localText } = useTranslation('ShopCard');
  const navigation = useAreaNavigation();
  // Of three offers typed counter, regular and subscription, one tile remains.
  const products = offers.filter(({ type }) => type === 'regular');
  // Without a regular offer the title and the button go as well. The hooks have to run before this
  // return, since React relies on their order.
  if (products.length === 0) return null;

  return (
    <Card title={localText.title}>
      <FlatList
        {...sidewaysRow}
        data={products}
        keyExtractor={({ id }) => id}
        style={styles.strip}
        contentContainerStyle={styles.tiles}
        renderItem={({ item }) => (
          <PVLTouchableSurface
            themeShade="s1"
            style={styles.tile}
            onPress={() =>
              navigation.navigate('ShopResamaniaProductListScreen', { item, type: 'regular' })
            }
          >
            <SquarePicture uri={item.thumbnailUrl} size={tileWidth} style={styles.picture} />
            <PVLLabel tag="s1" numberOfLines={1}>
              {item.name?.trim()}
            </PVLLabel>
            <PVLLabel empty tag="c1" odd="t2" numberOfLines={2}>
              {tidyLines(item.description)}
            </PVLLabel>
            <CentsPriceDisplay tag="s2" value={item.price} />
          </PVLTouchableSurface>
        )}
      />
      <PVLButton
        size="l"
        title={localText.shopButton}
        onPress={() => navigation.navigate('ShopResamaniaProductListScreen')}
      />
    </Card>
  );
}

/**
 * The negative margin of the strip is made up for by the padding of the tiles, so the first tile
 * keeps its place while scrolling reaches 16 further out on both sides.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: -16 },
  tiles: { gap: 12, paddingHorizontal: 16 },
  tile: { width: tileWidth, gap: 2 },
  picture: { marginBottom: 6 },
});
