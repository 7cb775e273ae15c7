import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  NVLModalIntegerInput,
  type NVLModalIntegerInputHandle,
} from '@/ui/nvl/editors/NVLModalIntegerInput';
import { NVLModalConfirm, type NVLModalConfirmHandle } from '@/ui/nvl/modal/NVLModalConfirm';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLLoaderWrapper';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { BottomBar } from '../BottomBar';
import { useOpenProduct } from '../products/useOpenProduct';
import { RoundedList } from '../RoundedList';
import { useContextShop } from '../ShopContext';
import { CartAnomaly } from './CartAnomaly';
import { CartLine } from './CartLine';
import { CartPay } from './CartPay';
import { CartResume } from './CartResume';
import { type DisplayLine, hasAnomaly } from './checkCart';
import { useCartCheck } from './useCartCheck';

export function CartScreen() {
  const { localText } = useTranslation('CartScreen');
  const { changeQuantity, removeArticle, isOrdering } = useContextShop();
  const { check, articleCartList, updatedArticles } = useCartCheck();
  const openProduct = useOpenProduct();
  const quantityDialog = useRef<NVLModalIntegerInputHandle>(null);
  const removalDialog = useRef<NVLModalConfirmHandle>(null);
  const hasLines = articleCartList.length > 0;

  const [edit] = useAction(async (line: DisplayLine) => {
    if (isOrdering) return;
    const number = await quantityDialog.current?.displayConfirm({
      title: line.name,
      label: localText.productEditText,
      value: line.number,
    });
    if (number === undefined) return;
    if (number !== 0) return changeQuantity(line, number);
    await removalDialog.current?.displayConfirm({
      title: localText.validationTitle,
      text: localText.deleteItemWarning + line.name,
    });
    removeArticle(line);
  });

  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={isOrdering || (check.isLoading && hasLines)} style={styles.fill}>
        <RoundedList
          load={check}
          data={articleCartList}
          emptyText={localText.emptyCart}
          ListHeaderComponent={
            hasLines ? (
              <View style={styles.header}>
                {check.error && !check.value ? <PVLLoadFailure onRetry={check.reload} /> : null}
                <CartAnomaly articleCartList={articleCartList} updatedArticles={updatedArticles} />
                <CartResume articleCartList={articleCartList} />
              </View>
            ) : null
          }
          renderItem={({ item, index }) => (
            <CartLine
              item={item}
              disabled={hasAnomaly(item)}
              isFirst={index === 0}
              isLast={index === articleCartList.length - 1}
              onPress={openProduct}
              onEditPress={edit}
            />
          )}
        />
        {hasLines ? (
          <BottomBar>
            <CartPay articleCartList={articleCartList} />
          </BottomBar>
        ) : null}
      </NVLLoaderWrapper>
      <NVLModalIntegerInput ref={quantityDialog} />
      <NVLModalConfirm ref={removalDialog} />
    </NVLScreen>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, header: { gap: 12, marginBottom: 12 } });
