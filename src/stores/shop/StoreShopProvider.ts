/*
 * Holds the products of the main club and derives their categories for the shop and its filter.
 * Only the products are stored, already in order; the categories are grouped from them on demand,
 * and the filter takes those as its choices.
 */
import { createProvider } from '@/app/contexts';
import { mapAnswer } from '@/app/loading/pending';
import { type Category, groupByCategory } from '@/stores/categories';
import { createStore } from '@/stores/createStore';
import { useCategoryFilter } from '@/stores/useFilters';
import { orderProducts, type ShopProduct, shopProductSearchByClub } from './shopProductApi';

/** The products of the main club, pinned ones first, then by name. */
export const [StoreShopProvider, useStoreShop, useShopProducts] = createStore(
  {
    dependsOn: ['mainClubId'],
    load: ({ mainClubId }) => mapAnswer(shopProductSearchByClub(mainClubId), orderProducts),
    preload: false,
  },
  (slot) => ({
    getStoreShopProducts: slot.read,
    // Goes through the slot instead of searching by itself, so that products and categories come
    // from the same list.
    getStoreShopProductCategories: () => mapAnswer(slot.read(), groupByCategory),
  }),
);

export function useShopCategories(): Category<ShopProduct>[] | undefined {
  const products = useShopProducts().value;
  // Undefined as long as there are no products to group. An empty list is truthy and is still
  // grouped, so callers can tell an empty shop from an unknown one.
  return products && groupByCategory(products);
}

function useShopFilterSetting() {
  const { dataLists, filterSetting, setFilterValue, resetFilter } = useCategoryFilter(
    'ShopFilterSettingProvider',
    'shopProductCategory',
    useShopCategories(),
  );
  return {
    dataLists,
    filterShopSetting: filterSetting,
    setShopFilterSettingValue: setFilterValue,
    resetShopFilterSetting: resetFilter,
  };
}

/** The categories of the shop that the member has chosen. None stands for all. */
export const [ShopFilterSettingProvider, useContextShopFilterSetting] =
  createProvider(useShopFilterSetting);
