/*
 * Loads the club's products, writes newer versions into the cart through the shop context, and
 * returns the cart's lines joined with the loaded products. Until there is a value,
 * `toDisplayLines` marks the lines as unchecked.
 */
import { useState } from 'react';
import { mapAnswer } from '@/app/http/mapAnswer';
import { useFocusLoad } from '@/app/loading/useLoad';
import { type ShopProduct, shopProductSearchByClub } from '@/stores/shop/shopProductApi';
import { useContextShop } from '../ShopContext';
import { findUpdates, toDisplayLines } from './checkCart';

/** Compares the cart with the club's products, at each focus and after each change of the cart. */
export function useCartCheck() {
  const { clubId, cartList, updateArticle } = useContextShop();
  const [updatedArticles, setUpdatedArticles] = useState<ShopProduct[]>([]);
  const cart = cartList ?? [];

  const rewriteOutdatedLines = (products: ShopProduct[]) => {
    for (const { line, product } of findUpdates(cart, products)) {
      updateArticle(line, product);
      // Replaces an entry with the same id, so a product found again is listed once.
      setUpdatedArticles((known) => [...known.filter(({ id }) => id !== product.id), product]);
    }
    return products;
  };

  // The cart is compared by its JSON text, since `cartList ?? []` makes a new array at each render
  // while the list is null. An empty cart sends no request.
  const check = useFocusLoad(
    () =>
      cart.length > 0 ? mapAnswer(shopProductSearchByClub(clubId), rewriteOutdatedLines) : null,
    [clubId, JSON.stringify(cart)],
    { keepsValue: true, retriesOffline: true },
  );

  return { check, articleCartList: toDisplayLines(cart, check.value), updatedArticles };
}
