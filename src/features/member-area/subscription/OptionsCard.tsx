/*
 * Lists the options of a subscription with their expiry, or a line that says there are none, above
 * a button that leads to the shop's options. The parent passes in the time, so the expiry texts
 * follow the same clock as the rest of its page.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { SubscriptionResamania } from '@/stores/member-area/subscriptionApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Card } from '../common/Card';
import { useAreaNavigation } from '../common/useAreaNavigation';
import { describeExpiry } from './describeExpiry';

export function OptionsCard({ product, now }: { product: SubscriptionResamania; now: number }) {
  const { localText } = useTranslation('ProductDetailScreen');
  const navigation = useAreaNavigation();
  // The subscription travels along as `item`. `useAddToCart` takes a parameter of that name and
  // uses its id for the cart line instead of searching for a subscription.
  const addOption = () =>
    navigation.navigate('ShopResamaniaProductListScreen', {
      item: product,
      type: 'subscription_option',
    });

  // The separator stands before each option but the first, so three options get two. An option
  // without an end date gets an empty expiry text.
  return (
    <Card title={localText.options}>
      {product.options.map(({ name, description, engagedThrough }, index) => (
        <Fragment key={index}>
          {index > 0 ? <PVLSeparator /> : null}
          <View style={styles.option}>
            <PVLLabel tag="s1">{name}</PVLLabel>
            <PVLLabel empty odd="t2">
              {description}
            </PVLLabel>
            <PVLLabel empty tag="c1" odd="t2">
              {describeExpiry(engagedThrough, localText, now)}
            </PVLLabel>
          </View>
        </Fragment>
      ))}
      {product.options.length === 0 ? (
        <PVLLabel odd="t2" textAlign="center">
          {localText.noOptions}
        </PVLLabel>
      ) : null}
      <PVLButton tag="p" title={localText.showOptions} onPress={addOption} />
    </Card>
  );
}

const styles = StyleSheet.create({ option: { gap: 2 } });
