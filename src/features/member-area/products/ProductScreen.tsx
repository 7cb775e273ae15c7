/*
 * Loads the member's products from two searches and shows them in two tabs, one for current and
 * one for expired products. The screen owns the load and passes it to both tabs, so they share one
 * answer, and a pull to refresh in either reloads both. Each tab filters the products, groups them
 * under headers and draws them as rows; pressing one opens its detail screen with the product
 * itself as the parameter.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { StyleSheet, View } from 'react-native';
import { allOf, mapAnswer } from '@/app/loading/pending';
import { type Load, useLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import { openRoute } from '@/app/navigation/openRoute';
import { showFailure } from '@/features/shared/showFailure';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  isTicketBook,
  type MemberProduct,
  productResamaniaSearch,
  productSearch,
  ticketRemaining,
} from '@/stores/member-area/subscriptionApi';
import { tabOptions } from '@/ui/navigation/tabOptions';
import { NVLSectionListHeaderBottomMasked } from '@/ui/nvl/masks/NVLSectionListHeaderBottomMasked';
import { VLGrayscale } from '@/ui/nvl/pictures/VLGrayscale';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel, type NVLLabelStyle } from '@/ui/nvl/text/NVLLabel';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import { SquarePicture } from '../common/SquarePicture';
import { describeCredits, describePeriod, withExpiry } from './productFacts';

/**
 * Created once for the module. A navigator made during a render would be a new component each
 * time, and its tabs would lose their state.
 */
const Tab = createMaterialTopTabNavigator();

/**
 * Joins both answers into one list, with the results of `productSearch` first. `withExpiry` gets
 * the time of the mapping, so it judges a product again when the products are loaded again, not as
 * the clock in the lists moves on.
 */
const loadProducts = () =>
  mapAnswer(allOf(productSearch(), productResamaniaSearch()), (lists) =>
    lists.flat().map((product) => withExpiry(product, Date.now())),
  );

export function ProductScreen() {
  const { localText } = useTranslation('ProductScreen');
  const { palette } = useNVLTheme();
  // The empty dependency list ties the load to the screen, not to a tab, so switching tabs asks
  // the server nothing new.
  const load = useLoad(loadProducts, [], { onError: showFailure });

  // The loader stands in just while there is no value yet; a later reload keeps the lists in place
  // and shows in their own refresh indicator. The tabs use render callbacks to receive the current
  // `load`; an inline function given as `component` would remount them on each render.
  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={load.isLoading && !load.value} style={styles.content}>
        <Tab.Navigator {...tabOptions(palette)}>
          <Tab.Screen name="ActiveProducts" options={{ title: localText.activeProductTitle }}>
            {() => <ProductList load={load} showsExpired={false} />}
          </Tab.Screen>
          <Tab.Screen name="ExpiredProducts" options={{ title: localText.expiredProductTitle }}>
            {() => <ProductList load={load} showsExpired />}
          </Tab.Screen>
        </Tab.Navigator>
      </NVLLoaderWrapper>
    </NVLScreen>
  );
}

type ProductListProps = { load: Load<MemberProduct[]>; showsExpired: boolean };

function ProductList({ load, showsExpired }: ProductListProps) {
  const { ProductScreen: titles, ProductList: localText } = useTranslation().localText;
  const now = useNow(60_000);
  const products = load.value ?? [];
  // A product whose `isExpired` is undefined is treated as current, since `Boolean` turns it into
  // false before the strict comparison.
  const shown = products.filter(({ isExpired }) => Boolean(isExpired) === showsExpired);
  // Ordinary products come before ticket books. `ticketRemaining` gets the unfiltered products, so
  // both tabs base the count in the title on the same input.
  const sections = [
    { title: titles.productTitle, data: shown.filter((product) => !isTicketBook(product)) },
    {
      title: fillPluralRules(titles.ticketTitle, ticketRemaining(products, now)),
      data: shown.filter(isTicketBook),
    },
  ];
  // Two ordinary products and one ticket book give title, product, product, title, book, which
  // makes 0 and 3 the sticky positions. An empty section adds no title.
  const rows = sections.flatMap(({ title, data }) => (data.length > 0 ? [title, ...data] : []));
  // Used when there are no rows, so a failed reload does not hide products that are still there.
  const noRows = load.error ? (
    <LoadState as="card" load={load} />
  ) : (
    <NVLLabel style={styles.empty}>{localText.emptyList}</NVLLabel>
  );

  // Titles serve as keys beside the product ids, so the two section titles must differ. Grouping
  // by `typeof` keeps a recycled header from being reused for a product. While a first load runs,
  // the empty list shows neither text nor failure.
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

/** A period that needs two lines has a date on each. */
const keepDatesWhole = (period: string) => period.replace(/(?<!-) (?!-)/g, '\u00a0');

/**
 * `numberOfLines` is optional because the period alone may wrap; the other texts keep to one line.
 */
type LineProps = { text?: string | null; numberOfLines?: number; style: NVLLabelStyle };

function Line({ text, numberOfLines = 1, style }: LineProps) {
  // Covers null, undefined and the empty string, so callers can pass a fact without checking it
  // first.
  if (!text) return null;
  return (
    <NVLLabel numberOfLines={numberOfLines} style={[styles.line, style]}>
      {text}
    </NVLLabel>
  );
}

function ProductItem({ product, onPress }: { product: MemberProduct; onPress(): void }) {
  const { localText } = useTranslation('ProductItem');
  const { name, club, clubsName, isExpired } = product;
  // When this is empty, the `&&` in the row hands `Line` an empty value instead of a text with the
  // unit alone.
  const credits = describeCredits(product);
  // `keepDatesWhole` makes each space that does not touch a hyphen unbreakable. In a text such as
  // `1 May - 3 June` the line can then break beside the hyphen, but not between a day and its
  // month. The grey effect on the picture is hidden unless the product has expired.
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
        <Line
          text={keepDatesWhole(describePeriod(product))}
          numberOfLines={2}
          style={styles.period}
        />
        <Line text={name} style={styles.name} />
        <Line text={credits && `${credits} ${localText.credits}`} style={styles.credits} />
        <Line text={club?.name && clubsName} style={styles.clubs} />
      </View>
      <NVLIcon name="chevron-right" size={20} />
    </NVLTouchableSurface>
  );
}

/**
 * `expired` follows `row` in the style array, so it adds a clear background and leaves the layout
 * as it is.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  list: { marginHorizontal: 12 },
  empty: { padding: 32 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8, padding: 12 },
  expired: { backgroundColor: 'transparent' },
  lines: { flex: 1, gap: 2 },
  line: { textAlign: 'left' },
  period: { fontSize: 12, opacity: 0.7 },
  name: { fontWeight: 'bold' },
  credits: { fontSize: 14 },
  clubs: { fontSize: 12, fontStyle: 'italic' },
});
