/*
 * Walks a browser or the phone app through the member area: subscription, invoices, mandates,
 * cancelling, buying and upgrading a pass, and filling in a new member's contact details. The code
 * is almost pure data. Whatever runs a round starts the app, takes the steps in `go` one after the
 * other and looks for `shows` before it moves on. The stops of one round share one running app and
 * one demo club, so each begins on the screen where the stop before it ended. Nothing carries over
 * between rounds, which is why the same member and club can come back after a cancellation.
 */
import { clubIdOf } from '../../demo/data/clubs.ts';
import { answered, back, type Round, refused } from '../touring/Round.ts';

/**
 * A distance, not a place: it brings the bottom into view only where no more than 5000 points are
 * left below. It scrolls whatever screen is open at that moment, so it has to follow the step that
 * opens the screen, as in `[back, end]`, where the order reversed would scroll the page about to
 * be left.
 */
const end = { scroll: 5000 };
/**
 * Stops in the middle of the sentence on purpose of matching: a `Name` may be a part of a label,
 * so the words after it are free to differ. In `cart-summary` it is pressed once the promo code
 * has been used, and the scroll comes after it.
 */
const terms = 'I have read and accept the';

/**
 * 'Cancel my subscription' is pressed twice in the first round: first to open the terms, then
 * under 'Are you sure?' to go through with it. The upgrade needs a subscription that still runs,
 * hence its own round. In the round with `answers`, a 500 or 403 leads to an error screen, while
 * `answered([])` is a success with nothing in it and leads to the empty one. The contracts step is
 * a function, so only a browser can take it; its pattern fits 'Show more: My Contracts' as well as
 * a French ': Mes contrats'. The last round reaches that list on the phone by label.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'home', go: ['Member Area'], shows: 'Classic' },
      { name: 'home-shop', go: [{ scroll: 640 }], shows: 'View the shop' },
      { name: 'invoices', go: ['Show more'], shows: 'Book of 10 tickets' },
      { name: 'home-documents', go: [back, end], shows: 'My Contracts' },
      { name: 'mandate', go: ['GB82DEMO12345698765432'], shows: 'Date of signature' },
      { name: 'subscription', go: [back, 'Subscription Details'], shows: 'Towel service' },
      { name: 'schedule', go: ['View the complete schedule'], shows: 'Schedule' },
      {
        name: 'cancel-terms',
        go: [back, 'Cancel my subscription'],
        shows: 'The terms of your cancellation',
      },
      {
        name: 'cancel-motive',
        go: ['Proceed with the termination', 'I am moving away'],
        shows: 'Confirm to continue',
      },
      { name: 'cancel-confirm', go: ['Confirm to continue'], shows: 'Are you sure?' },
      {
        name: 'cancelled',
        go: ['Cancel my subscription'],
        shows: 'Your subscription is cancelled',
      },
      { name: 'home-cancelled', go: [back], shows: 'Will be cancelled on' },
      { name: 'dues', go: [{ link: 'memberAreaDueScreen' }], shows: ['Incident', 'Body scan'] },
    ],
  },
  {
    member: 'ben@club.test',
    club: 'summitWorks',
    onPhone: true,
    stops: [
      { name: 'home-empty', go: [{ link: 'memberArea' }], shows: 'Choose a pass' },
      { name: 'cards-empty', go: [end], shows: 'You have no mandates' },
      { name: 'offers', go: ['Choose my subscription', 'Off-peak'], shows: 'By direct debit' },
      {
        name: 'start-date',
        go: ['Add to cart'],
        shows: 'Start date',
        except: { 'scrollable-region-focusable': 'the slider around the wheel takes the focus' },
      },
      { name: 'debit-day', go: ['Confirm'], shows: 'Debit day' },
      { name: 'cart', go: ['Confirm'], shows: 'Use a promotional code' },
      {
        name: 'cart-summary',
        go: [{ type: 'WELCOME10', into: 'Enter a promo code' }, 'Use', terms, end],
        shows: 'Discount',
      },
      { name: 'mandate-new', go: ['Add a mandate'], shows: 'IBAN' },
      {
        name: 'mandate-code',
        go: [
          { type: 'Ben Ashworth', into: 'First Name Last Name' },
          { type: 'GB29 DEMO 6016 1331 9268 19', into: 'IBAN' },
          { type: 'DEMOGB2L', into: 'BIC' },
          'Continue',
          'Receive a code by sms',
        ],
        shows: 'Code received by sms',
      },
      {
        name: 'empty-cart',
        go: ['Back', 'Empty the cart'],
        shows: 'Do you want to empty the cart?',
      },
      { name: 'cart-empty', go: ['Empty'], shows: 'Your cart is empty' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'passes', go: [{ link: 'memberAreaShop?type=counter' }], shows: 'your book' },
      { name: 'shop', go: [{ link: 'memberAreaShop?type=regular' }], shows: 'Body scan' },
      {
        name: 'upgrade',
        go: [back, 'Change my subscription', 'Premium', 'Add to cart', 'Confirm', 'Confirm', end],
        shows: 'Discount',
      },
      { name: 'products', go: ['Menu', 'Subscriptions'], shows: 'Classic' },
      { name: 'product', go: ['Classic'], shows: 'Commitment' },
      { name: 'products-expired', go: [back, 'Expired'], shows: 'Off-peak' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'halleVapeur',
    stops: [
      { name: 'home-dues', go: ['Member Area'], shows: ['You have unpaid invoices', 'Classique'] },
      { name: 'home-template', go: [end], shows: 'View all invoices' },
      {
        name: 'contracts',
        go: [(page) => page.getByRole('button', { name: /: .*m\w+ contra/i }).click()],
        shows: 'C-2025-1043',
      },
      {
        name: 'payment-page',
        go: [{ link: 'memberAreaDueScreen' }, 'Confirm payment'],
        shows: 'Payment',
      },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'welcome', go: ['Member Area'], shows: 'Welcome to your member area!' },
      { name: 'contact', go: ['Continue'], shows: 'General information' },
      { name: 'contact-gender', go: ['DD/MM/YYYY', 'Confirm', 'Next', 'Man'], shows: 'Woman' },
      {
        name: 'contact-address',
        go: ['Next', { type: '6 Ropemaker', into: 'ex. 18 Rue Magenta' }],
        shows: 'Ropemaker Lane',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    stored: { [`cartResamania${clubIdOf.harbourLane}`]: '/sales/1' },
    answers: {
      'GET apiMemberArea/subscription': refused(500),
      'GET apiMemberArea/financial': answered([]),
      'GET apiMemberArea/cart': refused(403),
    },
    stops: [
      { name: 'home-failed', go: ['Member Area'], shows: 'Try again' },
      {
        name: 'dues-empty',
        go: [{ link: 'memberAreaDueScreen' }],
        shows: 'You do not have an invoice for this club',
      },
      {
        name: 'cart-failed',
        go: [{ link: 'memberAreaShop?type=regular' }, 'My Cart'],
        shows: 'Empty the cart',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'quaiNeuf',
    onPhone: true,
    stops: [{ name: 'denied', go: [{ link: 'memberArea?secret=guess' }], shows: 'Access denied' }],
  },
  {
    member: 'tom@club.test',
    club: 'canopee',
    stops: [
      { name: 'restricted', go: ['My account', end], shows: 'Contact your club to add a mandate' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'halleVapeur',
    onPhone: 'only',
    stops: [
      {
        name: 'contract-list',
        go: ['Member Area', 'Show more: My Contracts'],
        shows: 'C-2025-1043',
      },
      { name: 'mandate-list', go: [back, 'Direct debit'], shows: 'Add a mandate' },
      {
        name: 'dues-payment',
        go: [{ link: 'memberAreaDueScreen' }, 'Confirm payment'],
        shows: 'Payment',
      },
    ],
  },
];
