/*
 * Loads the club named by the shop context and shows its terms of sale in a scrollable page, with
 * the load's error below the text if it fails.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getClubs } from '@/stores/club/clubApi';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { useContextShop } from '../ShopContext';

/** The club's terms of sale. */
export function CGVScreen() {
  const { localText } = useTranslation('CGVScreen');
  const { clubId } = useContextShop();
  // The club id is a dependency, so a change of club loads the terms again. The answer is a list,
  // of which the first club is read.
  const load = useLoad(() => getClubs(clubId), [clubId], {
    retriesOffline: true,
  });
  // The optional steps leave the terms blank while there is no value or the list is empty. The
  // title does not depend on the load's result, so it stays in place above an error card.
  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={load.isLoading} style={styles.fill}>
        <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
          <NVLLabel headingLevel={2} style={styles.title}>
            {localText.title}
          </NVLLabel>
          <NVLLabel style={styles.terms}>{load.value?.[0]?.shopCgv}</NVLLabel>
          {load.error ? <LoadState as="card" load={load} /> : null}
        </ScrollView>
      </NVLLoaderWrapper>
    </NVLScreen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 16, padding: 24 },
  title: { fontWeight: '700', textAlign: 'left', textTransform: 'uppercase' },
  terms: { fontSize: 15, lineHeight: 22, textAlign: 'left' },
});
