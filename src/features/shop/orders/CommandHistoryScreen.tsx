/*
 * Shows the member's paid and delivered orders, leaving out other states.
 */
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { ShopCommandList } from './ShopCommandList';

export function CommandHistoryScreen() {
  return (
    <NVLScreen>
      <ShopCommandList state={['Paid', 'Delivered']} />
    </NVLScreen>
  );
}
