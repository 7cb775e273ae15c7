import { mapAnswer } from '@/app/http/mapAnswer';
import { groupByCategory } from '@/stores/category/categories';
import { createStore } from '@/stores/slot/createStore';
import { orderProducts } from './orderProducts';
import { shopProductSearchByClub } from './shopProductApi';

/** The products of the main club, pinned ones first, then by name. */
export const [StoreShopProvider, useStoreShop] = createStore(
  {
    dependsOn: ['mainClubId'],
    load: ({ mainClubId }) => mapAnswer(shopProductSearchByClub(mainClubId), orderProducts),
    preload: false,
  },
  (slot) => ({
    getStoreShopProducts: slot.read,
    getStoreShopProductCategories: () => mapAnswer(slot.read(), groupByCategory),
  }),
);
