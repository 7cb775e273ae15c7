/*
 * Holds the one list of offers that the clubs sell, with the promo codes, the cancellation reasons
 * and a few helpers. `offersOf` gives a club either the whole list or nothing, depending on its
 * provider. The `Offer` objects are shared rather than copied: carts and holdings point to them
 * and compare them by identity, so they must not be changed or cloned while the program runs.
 */
import type { Club } from '../../data/clubs.ts';
import type { Translated } from '../../kit/language.ts';
import type { Icons } from '../../pictures/addresses.ts';

/**
 * `months` has two effects: it sets the end of a holding and, together with a `rhythm`, the number
 * of debits. Without a `rhythm` there is a single charge, however long the offer lasts.
 */
export type Offer = {
  /**
   * Must be unique, since lookups take the first match. `upgrades` refers to it as plain text, so
   * the type checker does not notice a misspelt key there.
   */
  key: string;
  /**
   * Decides how the cart treats the offer: a `subscription` gets a contract number, a
   * `subscription_option` needs a running subscription to belong to, and a `regular` offer can do
   * without a start date.
   */
  type: 'subscription' | 'counter' | 'subscription_option' | 'regular';
  name: Translated;
  description: Translated;
  /** In cents: of one debit for an offer that has a `rhythm`, else of the whole. */
  price: number;
  /** Paid by direct debit. */
  rhythm?: 'monthly' | 'week4';
  /** How long it lasts. */
  months?: number;
  /**
   * Added to the member's booking rights on delivery; an offer without it adds none.
   */
  tickets?: number;
  /** Opens the classes that an ordinary subscription does not. */
  isPremium?: boolean;
  /** How often one member may buy it. */
  quota?: number;
  /** The keys of the offers that may replace it. */
  upgrades?: string[];
  highlights?: Translated<string[]>;
  icons?: Icons;
};

/**
 * Prices follow the rhythm. Off-peak costs 12 debits of 2490, so 29880 in all; Flex costs 3 debits
 * of 4400 that lie 28 days apart, so 13200. The texts repeat figures from the fields and must
 * change with them: the ticket books name their number of tickets and their validity, and "less
 * than eleven" holds for the yearly Classic because 42900 is below 11 × 3990 = 43890.
 */
const offers: Offer[] = [
  {
    key: 'off-peak',
    type: 'subscription',
    name: { en: 'Off-peak', fr: 'Heures creuses' },
    description: {
      en: 'The gym and its classes on weekdays before 4pm.',
      fr: 'Le plateau et les cours, en semaine avant 16 h.',
    },
    price: 2490,
    rhythm: 'monthly',
    months: 12,
    upgrades: ['classic', 'premium'],
  },
  {
    key: 'classic',
    type: 'subscription',
    name: { en: 'Classic', fr: 'Classique' },
    description: {
      en: 'The gym and all group classes, whenever we are open.',
      fr: 'Le plateau et tous les cours collectifs, à toute heure.',
    },
    price: 3990,
    rhythm: 'monthly',
    months: 12,
    upgrades: ['premium', 'premium-year'],
  },
  {
    key: 'premium',
    type: 'subscription',
    name: { en: 'Premium', fr: 'Premium' },
    description: {
      en: 'Everything in Classic, with more room to breathe.',
      fr: 'Tout le Classique, avec plus d’espace pour souffler.',
    },
    highlights: {
      en: ['Premium classes in small groups', 'Sauna', 'A guest on Saturdays'],
      fr: ['Cours Premium en petit groupe', 'Sauna', 'Un invité le samedi'],
    },
    price: 5990,
    rhythm: 'monthly',
    months: 12,
    isPremium: true,
  },
  {
    key: 'flex',
    type: 'subscription',
    name: { en: 'Flex', fr: 'Liberté' },
    description: {
      en: 'Classic for three months, with no further commitment.',
      fr: 'Le Classique pendant trois mois, sans autre engagement.',
    },
    price: 4400,
    rhythm: 'week4',
    months: 3,
    upgrades: ['premium'],
  },
  {
    key: 'classic-year',
    type: 'subscription',
    name: { en: 'Classic, one year', fr: 'Classique, un an' },
    description: {
      en: 'Twelve months for the price of less than eleven.',
      fr: 'Douze mois pour moins que le prix de onze.',
    },
    price: 42900,
    months: 12,
    upgrades: ['premium-year'],
  },
  {
    key: 'premium-year',
    type: 'subscription',
    name: { en: 'Premium, one year', fr: 'Premium, un an' },
    description: {
      en: 'Pay once, and think no more of it until next year.',
      fr: 'Un seul paiement, et on n’en parle plus avant l’an prochain.',
    },
    price: 64900,
    months: 12,
    isPremium: true,
  },
  {
    key: 'taster',
    type: 'counter',
    name: { en: 'Taster: 3 tickets', fr: 'Découverte : 3 tickets' },
    description: {
      en: 'Try the reformer at half price.\nOne per member.',
      fr: 'Essayez le reformer à moitié prix.\nUn seul par adhérent.',
    },
    price: 2100,
    months: 2,
    tickets: 3,
    quota: 1,
  },
  {
    key: 'five-tickets',
    type: 'counter',
    name: { en: 'Book of 5 tickets', fr: 'Carnet de 5 tickets' },
    description: { en: 'Valid for six months.', fr: 'Valable six mois.' },
    price: 6000,
    months: 6,
    tickets: 5,
  },
  {
    key: 'ten-tickets',
    type: 'counter',
    name: { en: 'Book of 10 tickets', fr: 'Carnet de 10 tickets' },
    description: { en: 'Valid for a year.', fr: 'Valable un an.' },
    price: 11000,
    months: 12,
    tickets: 10,
  },
  {
    key: 'towel',
    type: 'subscription_option',
    name: { en: 'Towel service', fr: 'Service serviette' },
    description: {
      en: 'A fresh towel waits at reception at every visit.',
      fr: 'Une serviette propre vous attend à chaque passage.',
    },
    price: 500,
    rhythm: 'monthly',
    months: 12,
  },
  {
    key: 'locker',
    type: 'subscription_option',
    name: { en: 'Your own locker', fr: 'Casier à l’année' },
    description: {
      en: 'Leave your shoes and your mat with us.',
      fr: 'Laissez vos chaussures et votre tapis chez nous.',
    },
    price: 800,
    rhythm: 'monthly',
    months: 12,
  },
  {
    key: 'body-scan',
    type: 'regular',
    name: { en: 'Body scan', fr: 'Bilan corporel' },
    description: {
      en: 'Twenty minutes with a coach.\nResults in the app.',
      fr: 'Vingt minutes avec un coach.\nRésultats dans l’appli.',
    },
    price: 1900,
    icons: ['balance-scale', 'straight-ruler', 'clipboard'],
  },
  {
    key: 'padlock',
    type: 'regular',
    name: { en: 'Padlock', fr: 'Cadenas' },
    description: {
      en: 'Fits all our lockers.\nCollect it at reception.',
      fr: 'Pour tous nos casiers.\nÀ retirer à l’accueil.',
    },
    price: 650,
    icons: ['locked', 'key'],
  },
  {
    key: 'guest-day',
    type: 'regular',
    name: { en: 'Guest day', fr: 'Journée invité' },
    description: {
      en: 'Bring a friend for a day.\nClasses included.',
      fr: 'Venez à deux pour la journée.\nCours compris.',
    },
    price: 1200,
    icons: ['admission-tickets', 'flexed-biceps', 'sparkles'],
  },
];

/**
 * For keys written in the code, where a wrong one is a programming error and throws. An offer id
 * sent by a client is looked up through `offersOf` instead and refused with a 404.
 */
export function offerByKey(key: string): Offer {
  const offer = offers.find((each) => each.key === key);
  if (!offer) throw new Error(`No such offer: ${key}`);
  return offer;
}

/**
 * The switch for the whole member area: in a club with another provider there are no offers, no
 * contact can be created, and an account starts without one.
 */
export const hasManagementService = ({ record }: Club): boolean => record.provider === 'resamania';

/**
 * Returns the list itself, not a copy, so a caller that sorts or edits it would change it for
 * every club.
 */
export const offersOf = (club: Club): Offer[] => (hasManagementService(club) ? offers : []);

/** The share that each code takes off the cart. */
export const promoCodes = new Map([
  ['WELCOME10', 0.1],
  ['FRIEND20', 0.2],
]);

export const registrationFee = 2500;

export const cancellationReasons: Translated[] = [
  { en: 'I am moving away', fr: 'Je déménage' },
  { en: 'I lack the time', fr: 'Je manque de temps' },
  { en: 'It costs too much', fr: 'C’est trop cher' },
  { en: 'Health reasons', fr: 'Raison de santé' },
  { en: 'Something else', fr: 'Autre raison' },
];

/**
 * A bare day is parsed as midnight UTC, so it must be formatted in UTC too; a zone west of it
 * would show the day before. `en-GB` puts the day before the month, where plain `en` follows
 * American order.
 */
export const formatDay = ({ language }: Club, day: string): string =>
  new Intl.DateTimeFormat(language === 'en' ? 'en-GB' : language, {
    dateStyle: 'long',
    timeZone: 'UTC',
  }).format(new Date(day));
