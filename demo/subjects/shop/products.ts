/*
 * Turns the shared drafts into the products of one club, in its language and cut to its size, and
 * decides whether an order asks for more than is left. Listings read the result directly, while an
 * order runs `lacksUnits` on each cart line.
 */
import { daysFromNow } from '../../kit/calendar.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import { perClub } from '../../kit/state.ts';
import { iconPicture } from '../../pictures/addresses.ts';
import { categories, productDrafts } from './productDrafts.ts';

/**
 * Used as the end of a `slice`, where undefined keeps the whole table.
 */
const countBySize = { small: 1, medium: 7, full: undefined, large: undefined };

/** What a club sells. An edit gives a product a new `id` and keeps its `ancestor`. */
export const productsOf = perClub((world, club) =>
  productDrafts.slice(0, countBySize[club.size]).map((draft, place) => {
    const [name, description] = inLanguage(club, draft.wording);
    // A draft without stock becomes 0 of 0, and the zero threshold marks it as unlimited.
    const [quantity, quantityThreshold] = draft.stock ?? [0, 0];
    return {
      id: idOf('shopProduct', club.record.id, draft.key),
      ancestor: idOf('shopProductAncestor', club.record.id, draft.key),
      name,
      description,
      category: inLanguage(club, categories[draft.category]),
      price: draft.priceInCents,
      pictures: draft.tints.map((tint) => iconPicture(draft.icons, { tint })),
      quantity,
      quantityThreshold,
      pinnedDate: draft.isPinned ? daysFromNow(world, club, -place) : undefined,
    };
  }),
);

export type Product = ReturnType<typeof productsOf>[number];

/**
 * The threshold tells sold out from unlimited: socks at 0 of 30 lack one unit, a massage at 0 of 0
 * does not.
 */
export const lacksUnits = ({ quantity, quantityThreshold }: Product, number: number): boolean =>
  quantityThreshold > 0 && number > quantity;
