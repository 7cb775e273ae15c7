import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { MemberAreaDueHeader } from '@/features/shared/MemberAreaDueHeader';
import { CustomComponentList } from '@/features/template/CustomComponentList';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { AreaScreen } from '../common/AreaScreen';
import { ContractCard, InvoiceCard } from './DocumentCard';
import { MandateCard } from './MandateCard';
import { MemberProductsCards } from './MemberProductsCards';

export function MemberAreaHomeScreen({ route, navigation }: ScreenProps<'MemberAreaHomeScreen'>) {
  const components = useContextCustomView().customMemberAreaTemplate?.components;
  const [loadingCount, setLoadingCount] = useState(0);
  const [reloadNumber, setReloadNumber] = useState(0);
  const isReloadDue = useIsFocused() && route.params?.shouldReload === true;

  useEffect(() => {
    if (!isReloadDue) return;
    setReloadNumber((number) => number + 1);
    navigation.setParams({ shouldReload: false });
  }, [isReloadDue, navigation]);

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

const styles = StyleSheet.create({
  cards: { gap: 8 },
  template: { gap: 12, padding: 16, paddingTop: 8 },
});
