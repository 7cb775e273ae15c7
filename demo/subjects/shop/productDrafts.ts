/*
 * Holds the catalogue that a club's shop is filled from: a constant table of drafts with prices,
 * stock, picture parts and wording in English and French, plus the category labels that the drafts
 * point to. No draft names a club; `productsOf` in products.ts combines them with one, choosing
 * the language and deriving the ids. The order of the table carries meaning there. A small club
 * sells just the first draft and a medium one the first seven, and the place of a pinned draft
 * sets its pinned date.
 */
import type { Translated } from '../../kit/language.ts';
import type { Icons } from '../../pictures/addresses.ts';
import type { Tint } from '../../pictures/tints.ts';

/**
 * Drafts refer to a category by its key, and `productsOf` swaps the key for the label in the
 * club's language, so 'wear' reaches an English-speaking club as 'Clothing'. Renaming a key here
 * stops the drafts that use it from compiling, while a label can change freely as far as the
 * drafts are concerned.
 */
export const categories = {
  kit: { en: 'Accessories', fr: 'Accessoires' },
  wear: { en: 'Clothing', fr: 'Textile' },
  food: { en: 'Snacks and drinks', fr: 'En-cas et boissons' },
  care: { en: 'Recovery', fr: 'Récupération' },
};

/**
 * The shape before a club is known. Language, ids, pictures and dates are all settled later by
 * `productsOf`, so a draft holds just the ingredients for them. Typing the table with it makes a
 * misspelt category or a missing price a compile error.
 */
type ProductDraft = {
  /**
   * Goes with the club's record id into both `id` and `ancestor` of the product, so it must be
   * unique in the table: two drafts sharing a key would pass the same arguments to `idOf`, and a
   * lookup by id or ancestor stops at the first match. The tests also name a product by it when
   * they edit one.
   */
  key: string;
  /**
   * Tied to the keys of `categories`, so the label lookup in `productsOf` cannot miss for a draft
   * that compiles.
   */
  category: keyof typeof categories;
  /**
   * A whole number of cents, passed on unchanged as `price`: the gloves at 3900 give 7800 for two.
   * Orders accept an integer total and compare it exactly with the sum of their lines, so a
   * fraction here could make a product impossible to order.
   */
  priceInCents: number;
  /** Units left, and how many count as a full shelf. Absent for what never runs out. */
  stock?: [left: number, full: number];
  /**
   * When set, the product gets a pinned date as many days back as its place in the table, counted
   * from zero: the cup, at place 1, was pinned one day ago and the gloves, at place 4, four days
   * ago. When absent, the product has no pinned date.
   */
  isPinned?: boolean;
  /**
   * The whole list goes into every picture of the product, so adding an icon changes the pictures
   * but not their number. The cup has three icons and two tints, which gives two pictures with the
   * same three icons.
   */
  icons: Icons;
  /** One picture in each. */
  tints: Tint[];
  /**
   * Read by position, name first. Both parts are strings, so swapping them would still compile and
   * show the description as the name. The shop tests find the gloves by an English name that
   * starts with 'Boxing'.
   */
  wording: Translated<[name: string, description: string]>;
};

// biome-ignore format: three lines a product
export const productDrafts: ProductDraft[] = [
  { key: 'padlock', category: 'kit', priceInCents: 650, stock: [34, 40], icons: ['locked', 'key'], tints: ['amber'], wording: {
    en: ['Locker padlock', 'Solid brass with two keys. Fits every locker in both changing rooms.'],
    fr: ['Cadenas de vestiaire', 'En laiton massif, avec deux clés. Convient à tous nos casiers.'] } },
  { key: 'cup', category: 'kit', priceInCents: 1490, stock: [22, 30], isPinned: true, icons: ['cup-with-straw', 'droplet', 'ice'], tints: ['sky', 'teal'], wording: {
    en: ['Insulated tumbler', '700 ml of steel that keeps water cold all day. The straw and lid go in the dishwasher.'],
    fr: ['Gobelet isotherme', '700 ml en inox, pour une eau fraîche toute la journée. Paille et couvercle passent au lave-vaisselle.'] } },
  { key: 'shirt', category: 'wear', priceInCents: 2400, stock: [18, 25], isPinned: true, icons: ['t-shirt', 'sparkles'], tints: ['green', 'slate', 'amber'], wording: {
    en: ['Club T-shirt', 'Light, quick to dry and cut to move in. Try on XS to XXL when you collect it.'],
    fr: ['T-shirt du club', 'Léger, vite sec et coupé pour bouger. Essayez du XS au XXL au moment du retrait.'] } },
  { key: 'bars', category: 'food', priceInCents: 2190, stock: [14, 20], isPinned: true, icons: ['chocolate-bar', 'peanuts'], tints: ['coral', 'amber'], wording: {
    en: ['Protein bars, box of 12', 'Dark chocolate and peanut, 18 g of protein each. Contains milk, peanuts and soya.'],
    fr: ['Barres protéinées, boîte de 12', 'Chocolat noir et cacahuète, 18 g de protéines par barre. Contient lait, arachide et soja.'] } },
  { key: 'gloves', category: 'kit', priceInCents: 3900, stock: [2, 12], isPinned: true, icons: ['boxing-glove', 'high-voltage'], tints: ['rose', 'indigo'], wording: {
    en: ['Boxing gloves, 12 oz', 'Padded for bag and pad work, with a wide wrist strap that closes with one hand.'],
    fr: ['Gants de boxe, 12 oz', 'Pour le sac et les pattes d’ours, avec une large sangle qui se ferme d’une main.'] } },
  { key: 'massage', category: 'care', priceInCents: 3500, icons: ['person-getting-massage', 'herb'], tints: ['teal'], wording: {
    en: ['Sports massage, 30 minutes', 'A voucher for legs, or for back and shoulders. Choose your time at reception.'],
    fr: ['Massage sportif, 30 minutes', 'Un bon pour les jambes, ou le dos et les épaules. Le rendez-vous se prend à l’accueil.'] } },
  { key: 'socks', category: 'wear', priceInCents: 950, stock: [0, 30], icons: ['socks'], tints: ['violet'], wording: {
    en: ['Grip socks', 'Dotted soles that hold on the studio floor. One pair, for yoga and Pilates.'],
    fr: ['Chaussettes antidérapantes', 'Des picots qui accrochent le parquet. Une paire, pour le yoga et le Pilates.'] } },
  { key: 'backpack', category: 'kit', priceInCents: 4500, stock: [6, 10], icons: ['backpack', 'running-shoe'], tints: ['slate', 'lime'], wording: {
    en: ['Commuter backpack', '24 litres, with an aired pocket for shoes and a padded one for a laptop.'],
    fr: ['Sac à dos de ville', '24 litres, une poche aérée pour les chaussures, une autre pour l’ordinateur.'] } },
  { key: 'goggles', category: 'kit', priceInCents: 1600, stock: [7, 15], icons: ['goggles', 'water-wave'], tints: ['sky'], wording: {
    en: ['Swimming goggles', 'Clear lenses that do not mist up, and three nose bridges to choose from.'],
    fr: ['Lunettes de natation', 'Verres clairs antibuée, livrés avec trois ponts de nez.'] } },
  { key: 'shorts', category: 'wear', priceInCents: 2800, stock: [11, 20], icons: ['shorts'], tints: ['lime', 'sky'], wording: {
    en: ['Training shorts', 'Stretchy enough for a deep squat, with a zip pocket for your locker key.'],
    fr: ['Short d’entraînement', 'Assez souple pour un squat profond, avec une poche zippée pour la clé.'] } },
  { key: 'cap', category: 'wear', priceInCents: 1500, stock: [4, 20], icons: ['billed-cap', 'sun'], tints: ['amber'], wording: {
    en: ['Run club cap', 'Weighs next to nothing and folds into a pocket. One size.'],
    fr: ['Casquette du run club', 'Elle ne pèse presque rien et tient dans une poche. Taille unique.'] } },
  { key: 'coffee', category: 'food', priceInCents: 1800, icons: ['hot-beverage', 'croissant'], tints: ['coral'], wording: {
    en: ['Coffee card, 10 cups', 'Any hot drink at the desk. Oat milk costs nothing extra.'],
    fr: ['Carte de 10 cafés', 'Toutes les boissons chaudes de l’accueil, lait d’avoine compris.'] } },
  { key: 'smoothie', category: 'food', priceInCents: 450, icons: ['tropical-drink', 'mango', 'strawberry'], tints: ['rose'], wording: {
    en: ['Smoothie of the day', 'Blended while you shower. Fruit, skyr and nothing else.'],
    fr: ['Smoothie du jour', 'Mixé pendant votre douche. Des fruits, du skyr, rien d’autre.'] } },
  { key: 'nuts', category: 'food', priceInCents: 320, stock: [41, 50], icons: ['peanuts', 'chestnut', 'grapes'], tints: ['lime'], wording: {
    en: ['Trail mix, 80 g', 'Roasted nuts and raisins with a little salt.'],
    fr: ['Mélange du randonneur, 80 g', 'Fruits à coque grillés et raisins secs, à peine salés.'] } },
  { key: 'balm', category: 'care', priceInCents: 1150, stock: [9, 15], icons: ['lotion-bottle', 'blossom'], tints: ['green'], wording: {
    en: ['Arnica muscle lotion', '150 ml with arnica and mint, for the day after leg day.'],
    fr: ['Lait de massage à l’arnica', '150 ml à l’arnica et à la menthe, pour les lendemains de squats.'] } },
  { key: 'soap', category: 'care', priceInCents: 590, stock: [20, 24], icons: ['soap', 'bubbles'], tints: ['indigo'], wording: {
    en: ['Hair and body bar', 'One bar for everything, in a tin that does not leak in your bag.'],
    fr: ['Savon corps et cheveux', 'Un seul pain pour tout, dans une boîte qui ne fuit pas.'] } },
];
