/*
 * Loads the club named by the shop context and shows its `shopCgv` text in a scrolling page under
 * a translated title. A failed load adds a retry notice below the text, inside the same scroll
 * view.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getClubs } from '@/stores/club/clubApi';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLLoaderWrapper';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { useContextShop } from '../ShopContext';

/** The club's terms of sale. */
export function CGVScreen() {
  const { localText } = useTranslation('CGVScreen');
  const { clubId } = useContextShop();
  // The answer is a list, of which the first club is used. `clubs` is undefined before the first
  // answer, so the label is simply empty then.
  const {
    value: clubs,
    error,
    isLoading,
    reload,
  } = useLoad(() => getClubs(clubId), [clubId], {
    retriesOffline: true,
  });
  // `tabIndex` lets the scroll view take the focus, so that a keyboard can scroll a long text that
  // holds nothing else to focus.
  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={isLoading} style={styles.fill}>
        <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
          <NVLLabel headingLevel={2} style={styles.title}>
            {localText.title}
          </NVLLabel>
          <NVLLabel style={styles.terms}>{clubs?.[0]?.shopCgv}</NVLLabel>
          {error ? <PVLLoadFailure onRetry={reload} /> : null}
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
