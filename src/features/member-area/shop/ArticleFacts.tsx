import { StyleSheet, useWindowDimensions } from 'react-native';
import type { CartArticle } from '@/stores/member-area/cartApi';
import { PVLRenderHtml } from '@/ui/pvl/html/PVLRenderHtml';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { CentsPriceDisplay } from '../common/CentsPriceDisplay';
import { SquarePicture } from '../common/SquarePicture';
import { tidyLines } from './offerRules';

/** The margins of the list and of its row, and the room for the selection dot. */
const sideSpace = 104;

/** What the row of an offer and that of an article in the cart both show. */
export function ArticleFacts({ item }: { item: CartArticle }) {
  const { width } = useWindowDimensions();
  const { name, price, recurrence, thumbnailDescription, description, thumbnailUrl } = item;
  return (
    <>
      <PVLLabel empty tag="b4">
        {name?.trim()}
      </PVLLabel>
      <CentsPriceDisplay
        tag="h5"
        value={typeof price === 'string' ? Number.parseInt(price, 10) : price}
      />
      <PVLLabel empty tag="s1">
        {recurrence}
      </PVLLabel>
      <PVLRenderHtml html={thumbnailDescription} contentWidth={width - sideSpace} />
      <PVLLabel empty odd="t2">
        {tidyLines(description)}
      </PVLLabel>
      <SquarePicture uri={thumbnailUrl} size={300} style={styles.picture} />
    </>
  );
}

const styles = StyleSheet.create({ picture: { marginTop: 8 } });
