import { z } from 'zod';
import { text } from '../../http/input.ts';
import { requireClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { idOf, newId } from '../../kit/ids.ts';
import type { World } from '../../world.ts';
import { productsOf } from './products.ts';

export const productEdit = z.object({
  clubId: text,
  /** Of the product's draft: "shirt". */
  key: text,
  name: text.optional(),
  price: z.int().min(0).optional(),
  quantity: z.int().min(0).optional(),
  isDeleted: z.boolean().optional(),
});

/** What the club's staff would do. A new name or price makes a new version, a new stock does not. */
export function editProduct(world: World, edit: z.output<typeof productEdit>): void {
  const { clubId, key, isDeleted, ...fields } = edit;
  const products = productsOf(world, requireClub(world, clubId));
  const product =
    products.find(({ ancestor }) => ancestor === idOf('shopProductAncestor', clubId, key)) ??
    refuse(404, { resource: { type: 'ShopProduct' } });
  Object.assign(product, fields);
  if ('name' in fields || 'price' in fields) product.id = newId();
  if (isDeleted) products.splice(products.indexOf(product), 1);
}
