import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { ProductDetailScreen } from './ProductDetailScreen';
import { ProductScreen } from './ProductScreen';

/** Everything that the member holds, in all clubs. These screens stand outside of the gate. */
export function ProductStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('ProductStack');
  return (
    <Stack.Group screenOptions={{ title: localText.titleScreen }}>
      <Stack.Screen name="ProductScreen" getComponent={() => ProductScreen} />
      <Stack.Screen name="ProductDetailScreen" getComponent={() => ProductDetailScreen} />
    </Stack.Group>
  );
}
