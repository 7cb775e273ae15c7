/*
 * Draws one product as a row that can be pressed, with the club's picture, up to four lines of
 * text and a chevron. The texts come from the product and from the helpers in `productFacts`, and
 * `Line` leaves out those that are empty, so the row is as tall as its facts need. Expiry changes
 * the background and the picture, not the texts.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { MemberProduct } from '@/stores/member-area/productApi';
import { VLGrayscale } from '@/ui/nvl/pictures/VLGrayscale';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLTouchableSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import { SquarePicture } from '../common/SquarePicture';
import { describeCredits, describePeriod } from './productFacts';

function Line({ text, style }: { text?: string | null; style: NVLLabelStyle }) {
  // Returning null keeps an absent fact from taking up a gap in the column.
  if (!text) return null;
  return (
    <NVLLabel numberOfLines={1} style={[styles.line, style]}>
      {text}
    </NVLLabel>
  );
}

export function ProductItem({ product, onPress }: { product: MemberProduct; onPress(): void }) {
  const { localText } = useTranslation('ProductItem');
  const { name, club, clubsName, isExpired } = product;
  // May be empty. The `&&` below then passes the empty value on to `Line`, so the unit never
  // stands without a number.
  const credits = describeCredits(product);
  // The last line prints `clubsName`, but just when the club itself has a name.
  return (
    <NVLTouchableSurface style={[styles.row, isExpired && styles.expired]} onPress={onPress}>
      <VLGrayscale hide={!isExpired}>
        {club?.appIcon ? (
          <SquarePicture uri={club.appIcon} size={48} />
        ) : (
          <NVLIcon name="account-circle" size={48} themeShadeAlt="c4" />
        )}
      </VLGrayscale>
      <View style={styles.lines}>
        <Line text={describePeriod(product)} style={styles.period} />
        <Line text={name} style={styles.name} />
        <Line text={credits && `${credits} ${localText.credits}`} style={styles.credits} />
        <Line text={club?.name && clubsName} style={styles.clubs} />
      </View>
      <NVLIcon name="chevron-right" size={20} />
    </NVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8, padding: 12 },
  expired: { backgroundColor: 'transparent' },
  lines: { flex: 1, gap: 2 },
  line: { textAlign: 'left' },
  period: { fontSize: 12, opacity: 0.7 },
  name: { fontWeight: 'bold' },
  credits: { fontSize: 14 },
  clubs: { fontSize: 12, fontStyle: 'italic' },
});
