import { createSharedValue } from '@/app/events/createSharedValue';
import { initStorageManager } from '@/app/storage/StorageManager';
import type { ShopCartArticle } from '@/stores/shop/shopCommandApi';
import { readCart } from './cartLines';

/** Reads the cart of one club. It can only be changed once read, and only under that club's name. */
export async function openCart(clubId: string) {
  const storage = initStorageManager();
  const lines = createSharedValue(readCart(await storage.getCart(clubId)));
  return {
    get: lines.get,
    subscribe: lines.subscribe,
    change(apply: (cart: ShopCartArticle[]) => ShopCartArticle[]): void {
      const changed = apply(lines.get());
      if (changed === lines.get()) return;
      lines.set(changed);
      void storage.setCart(changed, clubId);
    },
  };
}
