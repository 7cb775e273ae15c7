/*
 * Shows either the current or the expired products of a load that its parent owns. The products
 * are filtered, split into ordinary ones and ticket books, and flattened into rows in which a
 * string is a header and an object is a product. The type of a row then decides its key, its
 * recycling group, whether it sticks and how it is drawn.
 */
import { StyleSheet } from 'react-native';
import type { Load } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import { openRoute } from '@/app/navigation/openRoute';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { MemberProduct } from '@/stores/member-area/productApi';
import { isTicketBook, ticketRemaining } from '@/stores/member-area/tickets';
import { NVLSectionListHeaderBottomMasked } from '@/ui/nvl/masks/NVLSectionListHeaderBottomMasked';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';
import { ProductItem } from './ProductItem';

type ProductListProps = { load: Load<MemberProduct[]>; showsExpired: boolean };

export function ProductList({ load, showsExpired }: ProductListProps) {
  const { ProductScreen: titles, ProductList: localText } = useTranslation().localText;
  const now = useNow(60_000);
  const products = load.value ?? [];
  // `Boolean` makes a missing `isExpired` count as false; without it such a product would appear
  // in neither list.
  const shown = products.filter(({ isExpired }) => Boolean(isExpired) === showsExpired);
  // The ticket count in the title is taken from all products, not from the ones shown.
  const sections = [
    { title: titles.productTitle, data: shown.filter((product) => !isTicketBook(product)) },
    {
      title: fillPluralRules(titles.ticketTitle, ticketRemaining(products, now)),
      data: shown.filter(isTicketBook),
    },
  ];
  // A section without products loses its title too, so no rows at all means nothing to show and
  // the empty component takes over.
  const rows = sections.flatMap(({ title, data }) => (data.length > 0 ? [title, ...data] : []));
  const noRows = load.error ? (
    <PVLLoadFailure onRetry={load.reload} />
  ) : (
    <NVLLabel style={styles.empty}>{localText.emptyList}</NVLLabel>
  );

  return (
    <RecyclingList
      data={rows}
      stickyHeaderIndices={rows.flatMap((row, index) => (typeof row === 'string' ? index : []))}
      keyExtractor={(row) => (typeof row === 'string' ? row : row.id)}
      getItemType={(row) => typeof row}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <NVLSectionListHeaderBottomMasked title={item} />
        ) : (
          <ProductItem product={item} onPress={() => openRoute('ProductDetailScreen', { item })} />
        )
      }
      ListEmptyComponent={load.isLoading ? undefined : noRows}
      refreshing={load.isReloading}
      onRefresh={load.reload}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { marginHorizontal: 12 },
  empty: { padding: 32 },
});
