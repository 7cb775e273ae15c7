import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { StyleSheet } from 'react-native';
import { mapAnswer } from '@/app/http/mapAnswer';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { productResamaniaSearch, productSearch } from '@/stores/member-area/productApi';
import { tabOptions } from '@/ui/navigation/tabOptions';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLLoaderWrapper';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import { ProductList } from './ProductList';
import { withExpiry } from './productFacts';

const Tab = createMaterialTopTabNavigator();

const loadProducts = () =>
  mapAnswer(allOf(productSearch(), productResamaniaSearch()), (lists) =>
    lists.flat().map((product) => withExpiry(product, Date.now())),
  );

export function ProductScreen() {
  const { localText } = useTranslation('ProductScreen');
  const { palette } = useContextTheme();
  const load = useLoad(loadProducts, [], { onError: showFailure });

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

const styles = StyleSheet.create({ content: { flex: 1 } });
