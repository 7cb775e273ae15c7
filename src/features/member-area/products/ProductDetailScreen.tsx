/*
 * Shows the facts of one product from the route, followed by its dues. Two loads run side by side,
 * one for the schedule and one for the terms of the article, and each needs the product's club.
 * `describeProduct` and `listTerms` turn the data into text, and `sortLatestFirst` orders the dues
 * before the shared timeline draws them.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { duesScheduleGet } from '@/stores/member-area/paymentApi';
import { resamaniaProductDetail } from '@/stores/member-area/subscriptionApi';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PriceDisplay } from '@/ui/nvl/text/PriceDisplay';
import { DueSchedulesList, sortLatestFirst } from './DueListScreen';
import { describeProduct, listTerms } from './productFacts';

/**
 * The value comes as children, because a fee is drawn by `PriceDisplay` and the other terms by a
 * plain label.
 */
const Term = ({ caption, children }: { caption: string; children: ReactNode }) => (
  <View style={styles.term}>
    <NVLLabel style={[styles.title, styles.caption]}>{caption}</NVLLabel>
    {children}
  </View>
);

export function ProductDetailScreen({ route }: ScreenProps<'ProductDetailScreen'>) {
  const { item } = route.params;
  const { id, articleId } = item;
  const { localText } = useTranslation('ProductDetailScreen');
  const now = useNow(60_000);
  const clubId = item.club?.id;
  // A product without a club makes no request, and the section of dues is then left out.
  const dues = useLoad(() => (clubId ? duesScheduleGet(clubId, id) : null), [clubId, id]);
  // Just the value is kept, so the page neither waits for the terms nor reports their failure.
  // Until they arrive, `listTerms` works on an empty object.
  const terms = useLoad(
    () => (clubId && articleId ? resamaniaProductDetail(articleId, clubId) : null),
    [clubId, articleId],
  ).value;

  // Captions serve as keys, so `listTerms` must not return the same one twice. A registration fee
  // that is missing or 0 gets no row. The timeline here holds the whole schedule, past dues
  // included, with the latest at the top.
  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={dues.isLoading} style={styles.content}>
        <ScrollView tabIndex={0} contentContainerStyle={styles.surfaces}>
          <NVLViewSurface style={styles.surface}>
            <NVLLabel headingLevel={2} style={styles.title}>
              {item.name}
            </NVLLabel>
            <NVLLabel style={styles.details}>{describeProduct(item, localText, now)}</NVLLabel>
            {listTerms(terms ?? {}, localText).map(([caption, value]) => (
              <Term key={caption} caption={caption}>
                <NVLLabel style={styles.value}>{value}</NVLLabel>
              </Term>
            ))}
            {terms?.registrationFee ? (
              <Term caption={localText.registrationFee}>
                <PriceDisplay value={terms.registrationFee} labelStyle={styles.value} />
              </Term>
            ) : null}
          </NVLViewSurface>
          {dues.value?.length ? (
            <NVLViewSurface style={styles.surface}>
              <NVLLabel headingLevel={2} style={styles.title}>
                {localText.dueSchedule}
              </NVLLabel>
              <DueSchedulesList data={sortLatestFirst(dues.value)} />
            </NVLViewSurface>
          ) : null}
        </ScrollView>
      </NVLLoaderWrapper>
    </NVLScreen>
  );
}

/**
 * `Term` applies `caption` after `title` and so changes just the size: captions stay bold and in
 * capitals.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  surfaces: { gap: 12, padding: 12 },
  surface: { gap: 12, padding: 16 },
  title: { fontWeight: 'bold', textAlign: 'left', textTransform: 'uppercase' },
  details: { fontSize: 14, lineHeight: 20, textAlign: 'left' },
  term: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  caption: { fontSize: 12 },
  value: { fontSize: 14, textAlign: 'right' },
});
