/*
 * Tours the club shop from the catalogue through cart, checkout and payment to the list of orders,
 * with the ways an order can fail. Rounds that start at the cart don't fill it by hand: small
 * helpers build cart lines and put them in the device's storage before the app starts. Paying
 * happens on a page inside a frame, which needs a step of its own. The ids in the stored lines
 * must agree with those of the demo club.
 */
import type { Page } from '@playwright/test';
import { clubIdOf } from '../../demo/data/clubs.ts';
import { idOf } from '../../demo/kit/ids.ts';
import { answered, back, type Round, refused } from '../touring/Round.ts';

/**
 * Goes into both the product ids and the storage key, so these carts fit only rounds at this club.
 */
const clubId = clubIdOf.harbourLane;
/**
 * Derives both ids from the same club and key, so a line points at a product of the demo club as
 * long as `key` is one it uses. Fields can be overridden after a spread: the 'shirt' line with
 * `id: 'older'` keeps its ancestor but no longer the product's id, and its round expects 'Please
 * modify your cart'.
 */
const line = (key: string, name: string, price: number, number: number) => ({
  id: idOf('shopProduct', clubId, key),
  ancestor: idOf('shopProductAncestor', clubId, key),
  name,
  price,
  number,
});
/**
 * Lines keep the order of the arguments. The member area's cart is stored under another prefix, so
 * the two don't meet.
 */
const withCart = (...lines: object[]) => ({ [`cart${clubId}`]: lines });

/**
 * Has to come before 'Payment' each time the checkout is opened, so `payment` presses it again
 * after 'Order'.
 */
const terms = 'I have read and accept the';
/**
 * Takes a CSS selector, not a `Name`, and returns the step without running it. Locators on the
 * page don't look inside a frame, hence `frameLocator`. Being a function, it keeps its two rounds
 * off the phone.
 */
const onPaymentPage = (button: string) => (page: Page) =>
  page.frameLocator('iframe').locator(button).click();

/**
 * In `refused` the extra field is merged into the body, giving `{ statusCode: 409, restCode:
 * 'productUpdate' }`. The `null` in the next stop lets the club respond again, and the same order
 * then reaches payment. `waiting` stays on its screen because the order 'slow' is answered as
 * 'StockTaken' however often it is asked for. In the last round orders and products both fail;
 * lifting only `GET shopCommand` opens the shop while its product lists still show 'Try again'.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'home', go: ['Club Shop'], shows: ['Featured products', 'Club T-shirt'] },
      { name: 'history', go: ['View my orders'], shows: ['Paid order', 'Delivered order'] },
      { name: 'categories', go: [back, { scroll: 700 }], shows: 'View category' },
      { name: 'list', go: [{ scroll: -700 }, 'View all products'], shows: 'Limited qty' },
      { name: 'filter', go: ['Filter', 'Clothing'], shows: 'Apply' },
      { name: 'list-filtered', go: ['Apply'], shows: 'Grip socks' },
      { name: 'sold-out', go: ['Grip socks'], shows: ['Description', 'Out of stock'] },
      { name: 'cart-empty', go: ['Cart'], shows: 'Your cart is empty' },
      { name: 'product', go: [back, back, 'Club T-shirt', 'Add to cart'], shows: 'Added to cart' },
      { name: 'cart', go: ['Cart'], shows: 'Total' },
      {
        name: 'quantity',
        go: ['Edit'],
        shows: 'Confirm',
        except: { 'color-contrast': "the kit draws a field's label at half opacity" },
      },
      {
        name: 'removal',
        go: [{ type: '0', into: 'Modify quantity' }, 'Confirm'],
        shows: 'Remove item from cart',
      },
      { name: 'checkout', go: ['Cancel', 'Order'], shows: 'Billing information' },
      {
        name: 'refused',
        go: [
          { answers: { 'POST shopPaymentLink': refused(409, { restCode: 'productUpdate' }) } },
          terms,
          'Payment',
        ],
        shows: 'A product has been updated',
      },
      {
        name: 'payment',
        go: [{ answers: { 'POST shopPaymentLink': null } }, 'Continue', 'Order', terms, 'Payment'],
        shows: 'Payment',
      },
      { name: 'pending', go: [back, 'Club Shop'], shows: 'Pay for the order' },
      { name: 'abandoned', go: ['Abandon the order'], shows: 'Featured products' },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    stored: withCart(line('cup', 'Insulated tumbler', 1490, 2), line('nuts', 'Trail mix', 320, 9)),
    stops: [
      { name: 'history-empty', go: ['Club Shop', 'View my orders'], shows: 'No orders' },
      {
        name: 'validated',
        go: [back, 'Cart', 'Order', terms, 'Payment', onPaymentPage('#pay')],
        shows: 'Paid order',
      },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    stored: withCart(line('cup', 'Insulated tumbler', 1490, 1)),
    stops: [
      {
        name: 'canceled',
        go: ['Club Shop', 'Cart', 'Order', terms, 'Payment', onPaymentPage('#decline')],
        shows: 'Your order is canceled',
      },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    onPhone: true,
    stored: withCart(
      { ...line('shirt', 'T-shirt', 1900, 1), id: 'older' },
      line('gloves', 'Boxing gloves, 12 oz', 3900, 3),
      line('towel', 'Club towel', 1200, 1),
    ),
    stops: [{ name: 'cart-changed', go: ['Club Shop', 'Cart'], shows: 'Please modify your cart' }],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    onPhone: true,
    stored: withCart(line('cup', 'Insulated tumbler', 1490, 1)),
    answers: {
      'POST shopPaymentLink': answered({ id: 'slow', state: 'Paid' }),
      'GET shopCommand/slow': answered({ id: 'slow', state: 'StockTaken' }),
    },
    stops: [
      {
        name: 'terms',
        go: ['Club Shop', 'Cart', 'Order', 'general terms and conditions of sale'],
        shows: 'General Terms and Conditions of Sale',
      },
      {
        name: 'waiting',
        go: [back, terms, 'Payment'],
        shows: 'Your order is being validated',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'atelierGaronne',
    stops: [{ name: 'catalogue', go: ['Club Shop', 'Gobelet isotherme'], shows: 'Description' }],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    stored: withCart(line('cup', 'Insulated tumbler', 1490, 1)),
    answers: { 'GET shopCommand': refused(400), 'GET shopProduct': refused(400) },
    stops: [
      { name: 'gate-failed', go: ['Club Shop'], shows: 'Try again' },
      {
        name: 'home-failed',
        go: [{ answers: { 'GET shopCommand': null } }, 'Try again'],
        shows: ['Featured products', 'Try again'],
      },
      { name: 'list-failed', go: ['View all products'], shows: ['Filter', 'Try again'] },
      { name: 'cart-unchecked', go: ['Cart'], shows: ['Total', 'Try again'] },
    ],
  },
];
