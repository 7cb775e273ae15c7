/*
 * Lays out the home of the member area: the due header, the cards and, if there is one, a custom
 * template. The cards load their own data and report start and end to a counter here, which drives
 * the loading state of the whole screen. A reload works by changing the key of the scroll view,
 * which mounts its content anew. It is due after a route parameter asks for it or the purchase
 * count changes, and it waits until the screen has focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { MemberAreaDueHeader } from '@/features/shared/MemberAreaDueHeader';
import { CustomComponentList } from '@/features/template/CustomComponentList';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { usePurchaseCount } from '@/stores/member-area/purchases';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { showToast } from '@/ui/shared/toast/toast';
import { AreaScreen } from '../common/AreaScreen';
import { useAreaNavigation, useClubId } from '../common/area';
import { Card } from '../common/Card';
import {
  contracts,
  type DocumentKind,
  DocumentList,
  invoices,
  useOpenDocument,
} from '../documents';
import { MandateList } from '../mandates/MandateListScreen';
import { loadMandates } from '../mandates/mandateRules';
import { MemberProductsCards } from './MemberProductsCards';
import { type LoadingReport, useLoadingReport } from './useLoadingReport';

export function MemberAreaHomeScreen({ route, navigation }: ScreenProps<'MemberAreaHomeScreen'>) {
  const components = useContextCustomView().customMemberAreaTemplate?.components;
  // A count rather than a flag, since the cards load side by side: when two of three are done, 1
  // is left and the screen still shows loading.
  const [loadingCount, setLoadingCount] = useState(0);
  const [reloadNumber, setReloadNumber] = useState(0);
  const purchases = usePurchaseCount();
  // The purchase count that the mounted cards reflect. It starts equal to the current one, so the
  // first render causes no reload on its account.
  const [shownPurchases, setShownPurchases] = useState(purchases);
  const isOutdated = route.params?.shouldReload === true || purchases !== shownPurchases;
  // Waiting for focus also bundles changes: if the count goes from 2 to 4 while another screen is
  // in front, the return costs one reload.
  const isReloadDue = useIsFocused() && isOutdated;

  useEffect(() => {
    if (!isReloadDue) return;
    // React discards the subtree under the old key, and with it the state of the cards and the
    // scroll position.
    setReloadNumber((number) => number + 1);
    // This and the parameter reset below clear both causes. If either stayed set, isOutdated would
    // remain true and each return to the screen would reload again.
    setShownPurchases(purchases);
    navigation.setParams({ shouldReload: false });
  }, [isReloadDue, navigation, purchases]);

  // Both use the updater form, because several cards may report before the next render and a
  // captured count would then lose changes.
  const report = {
    onLoadingStart: () => setLoadingCount((count) => count + 1),
    onLoadingComplete: () => setLoadingCount((count) => count - 1),
  };
  return (
    <AreaScreen themeShade="s2" isLoading={loadingCount > 0}>
      <ScrollView key={reloadNumber} contentContainerStyle={styles.cards}>
        <MemberAreaDueHeader />
        <MemberProductsCards {...report} />
        <InvoiceCard {...report} />
        <MandateCard {...report} />
        <ContractCard {...report} />
        {components?.length ? (
          <View style={styles.template}>
            <CustomComponentList components={components} />
          </View>
        ) : null}
      </ScrollView>
    </AreaScreen>
  );
}

/**
 * Common body of the invoice and contract cards; what differs between them comes from the kind.
 */
function DocumentCard({ kind, ...report }: LoadingReport & { kind: DocumentKind }) {
  const { localText } = useTranslation(kind.section);
  const navigation = useAreaNavigation();
  const clubId = useClubId();
  const load = useLoad(() => kind.search(clubId), [clubId], {
    onError: () => showToast(localText.error),
  });
  const [open, isDownloading] = useOpenDocument(kind);
  // A download counts as loading as well, so it keeps the screen's counter up after the search is
  // done.
  useLoadingReport(load.isLoading || isDownloading, report);

  const showMore = {
    label: localText.showMore,
    onPress: () => navigation.navigate(kind.listRoute),
  };
  return (
    <Card title={localText.title} action={load.value?.length ? showMore : undefined}>
      <DocumentList
        load={load}
        limit={kind.cardLimit}
        emptyText={localText.noInvoices}
        onOpen={open}
      />
    </Card>
  );
}

/**
 * The screen above can use these constants although they are defined later, because its body runs
 * only at render, when the module has been evaluated.
 */
const InvoiceCard = (report: LoadingReport) => <DocumentCard kind={invoices} {...report} />;

const ContractCard = (report: LoadingReport) => <DocumentCard kind={contracts} {...report} />;

const routeToReturn = 'MemberAreaHomeScreen';

function MandateCard(report: LoadingReport) {
  const { localText } = useTranslation('MandateCard');
  // Governs two things together: whether the add button is there, and which text stands in for an
  // empty list.
  const isCreationHidden = useContextCustomView().customViewMap.resamaniaAreaHideMandatCreation;
  const navigation = useAreaNavigation();
  const clubId = useClubId();
  const load = useLoad(() => loadMandates(clubId), [clubId]);
  useLoadingReport(load.isLoading, report);

  return (
    <Card title={localText.title}>
      <MandateList
        load={load}
        limit={3}
        emptyText={isCreationHidden ? localText.askClubMandat : localText.noMandates}
        onOpen={(mandate) => navigation.navigate('MandateFormScreen', { mandate, routeToReturn })}
      />
      {isCreationHidden ? null : (
        <PVLButton
          title={localText.addMandate}
          onPress={() => navigation.navigate('MandateFormScreen', { routeToReturn })}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 8 },
  template: { gap: 12, padding: 16, paddingTop: 8 },
});
