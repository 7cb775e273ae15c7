/*
 * Shows one cart article: its facts, then its start date when its behavior yields one. Without
 * such a date, the heading and the line below it are both left out.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { CartArticle } from '@/stores/member-area/cartApi';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formatDeviceDay } from '../common/dates';
import { ArticleFacts } from '../offers/ArticleFacts';
import { findStartDate } from '../offers/offerRules';

/**
 * The constant assertion keeps the literal types that the date format options require; a plain
 * object would widen them to string.
 */
const longDate = { day: 'numeric', month: 'long', year: 'numeric' } as const;

export function CartItem({ item }: { item: CartArticle }) {
  const { localText } = useTranslation('ProductItem');
  // A date that cannot be parsed is formatted as an empty string by formatDeviceDay.
  const startDate = findStartDate(item.behavior);
  return (
    <PVLViewSurface themeShade="s1" themeShadeBorder="b1" style={styles.item}>
      <ArticleFacts item={item} />
      {startDate ? (
        <>
          <PVLLabel tag="s1" style={styles.date}>
            {localText.date}
          </PVLLabel>
          <PVLLabel odd="t2">{localText.startDate + formatDeviceDay(startDate, longDate)}</PVLLabel>
        </>
      ) : null}
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({ item: { gap: 4, padding: 16 }, date: { marginTop: 8 } });
