import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import type { Subject } from '../../subject.ts';
import type { World } from '../../world.ts';
import { carts } from './cart.ts';
import { contact } from './contact.ts';
import { documents } from './documents.ts';
import { dues } from './dues.ts';
import { mandates } from './mandates.ts';
import { offersOnSale } from './offers.ts';
import { cardPayment, paymentPage, returnPage } from './payments.ts';
import { ownProduct, products } from './products.ts';

const apiMemberArea = (world: World) =>
  [carts, contact, documents, dues, mandates, offersOnSale, products].reduce(
    (api, resources) => api.route('/', resources(world)),
    new Hono<ClubEnv>(),
  );

export const memberAreaSubject: Subject = {
  api: { apiMemberArea, product: ownProduct },
  pages: {
    'demo/cardPayment': cardPayment,
    pay: paymentPage,
    success: returnPage('Payment accepted'),
    failed: returnPage('Payment declined'),
  },
};
