/*
 * Reuses a catalog warning as the cart screen's `removalQuestion`.
 */
import type { TextSources } from './addTexts';

export const shopTexts = ({ catalog }: TextSources) => ({
  CartScreen: { removalQuestion: catalog.ShopCartResamaniaScreen.deleteItemWarning },
});
