/**
 * Holds the table of foods that recipes are built from, with their kind, their English and French
 * names and the traits that rule out dietary tags. Recipe lines name foods by the keys of this
 * table, so a misspelt key in a draft or in `indications` fails type checking. Apart from `other`,
 * the kinds have the same names as the portion fields of a diet, which is how a number in a recipe
 * line finds the portion it is a share of.
 */
type IngredientType =
  | 'dairyProduce'
  | 'fat'
  | 'fruit'
  | 'protein'
  | 'starch'
  | 'starchBread'
  | 'starchPulse'
  | 'vegetable'
  | 'other';

/** What keeps a recipe from being vegan, gluten-free or lactose-free. */
type Trait = 'animal' | 'gluten' | 'lactose';

/**
 * Positions carry the meaning: `toRecipe` reads the kind at index 0 and takes everything from
 * index 3 on as traits, while `toIngredient` reads the names at 1 and 2. A new field placed after
 * the names would therefore be taken for a trait. Traits may be absent, as for tofu, and such a
 * food blocks no tag.
 */
export type Ingredient = [type: IngredientType, en: string, fr: string, ...traits: Trait[]];

/**
 * `satisfies` checks the entries but keeps their literal keys, which `IngredientKey` needs; a
 * plain annotation would widen them to `string`. The order here is the order in which
 * `listIngredients` returns the foods. One trait is enough to cost a whole recipe its tag: feta
 * has `animal` and `lactose`, so a dish with it is neither `vegan` nor `lactoseFree` but may still
 * be `glutenFree`.
 */
export const ingredients = {
  chicken: ['protein', 'Chicken breast', 'Blanc de poulet', 'animal'],
  turkey: ['protein', 'Turkey mince', 'Dinde hachée', 'animal'],
  beef: ['protein', 'Lean beef', 'Bœuf maigre', 'animal'],
  salmon: ['protein', 'Salmon', 'Saumon', 'animal'],
  cod: ['protein', 'Cod', 'Cabillaud', 'animal'],
  tuna: ['protein', 'Tinned tuna', 'Thon au naturel', 'animal'],
  prawns: ['protein', 'Prawns', 'Crevettes', 'animal'],
  egg: ['protein', 'Eggs', 'Œufs', 'animal'],
  tofu: ['protein', 'Firm tofu', 'Tofu ferme'],
  rice: ['starch', 'Brown rice', 'Riz complet'],
  pasta: ['starch', 'Wholemeal pasta', 'Pâtes complètes', 'gluten'],
  noodles: ['starch', 'Rice noodles', 'Nouilles de riz'],
  quinoa: ['starch', 'Quinoa', 'Quinoa'],
  couscous: ['starch', 'Couscous', 'Semoule', 'gluten'],
  potato: ['starch', 'New potatoes', 'Pommes de terre nouvelles'],
  sweetPotato: ['starch', 'Sweet potato', 'Patate douce'],
  oats: ['starch', 'Rolled oats', 'Flocons d’avoine', 'gluten'],
  bread: ['starchBread', 'Wholemeal bread', 'Pain complet', 'gluten'],
  tortilla: ['starchBread', 'Corn tortillas', 'Tortillas de maïs'],
  lentils: ['starchPulse', 'Lentils', 'Lentilles'],
  chickpeas: ['starchPulse', 'Cooked chickpeas', 'Pois chiches cuits'],
  beans: ['starchPulse', 'Cooked black beans', 'Haricots noirs cuits'],
  broccoli: ['vegetable', 'Broccoli', 'Brocoli'],
  spinach: ['vegetable', 'Spinach', 'Épinards'],
  tomato: ['vegetable', 'Tomatoes', 'Tomates'],
  pepper: ['vegetable', 'Red pepper', 'Poivron rouge'],
  courgette: ['vegetable', 'Courgette', 'Courgette'],
  aubergine: ['vegetable', 'Aubergine', 'Aubergine'],
  carrot: ['vegetable', 'Carrots', 'Carottes'],
  onion: ['vegetable', 'Onion', 'Oignon'],
  mushroom: ['vegetable', 'Mushrooms', 'Champignons'],
  cucumber: ['vegetable', 'Cucumber', 'Concombre'],
  greenBeans: ['vegetable', 'Green beans', 'Haricots verts'],
  peas: ['vegetable', 'Peas', 'Petits pois'],
  lettuce: ['vegetable', 'Lettuce', 'Laitue'],
  banana: ['fruit', 'Banana', 'Banane'],
  apple: ['fruit', 'Apple', 'Pomme'],
  pear: ['fruit', 'Pear', 'Poire'],
  peach: ['fruit', 'Peach', 'Pêche'],
  blueberry: ['fruit', 'Blueberries', 'Myrtilles'],
  strawberry: ['fruit', 'Strawberries', 'Fraises'],
  mango: ['fruit', 'Mango', 'Mangue'],
  kiwi: ['fruit', 'Kiwi', 'Kiwi'],
  dates: ['fruit', 'Dates', 'Dattes'],
  skyr: ['dairyProduce', 'Skyr', 'Skyr', 'animal', 'lactose'],
  milk: ['dairyProduce', 'Milk', 'Lait', 'animal', 'lactose'],
  feta: ['dairyProduce', 'Feta', 'Feta', 'animal', 'lactose'],
  parmesan: ['dairyProduce', 'Parmesan', 'Parmesan', 'animal', 'lactose'],
  oil: ['fat', 'Olive oil', 'Huile d’olive'],
  avocado: ['fat', 'Avocado', 'Avocat'],
  almonds: ['fat', 'Almonds', 'Amandes'],
  peanutButter: ['fat', 'Peanut butter', 'Beurre de cacahuète'],
  coconutMilk: ['fat', 'Coconut milk', 'Lait de coco'],
  chia: ['fat', 'Chia seeds', 'Graines de chia'],
  lemon: ['other', 'Lemon juice', 'Jus de citron'],
  garlic: ['other', 'Garlic', 'Ail'],
  ginger: ['other', 'Fresh ginger', 'Gingembre frais'],
  soy: ['other', 'Soy sauce', 'Sauce soja', 'gluten'],
  curry: ['other', 'Curry powder', 'Curry'],
  cumin: ['other', 'Cumin', 'Cumin'],
  paprika: ['other', 'Smoked paprika', 'Paprika fumé'],
  cinnamon: ['other', 'Cinnamon', 'Cannelle'],
  cocoa: ['other', 'Cocoa powder', 'Cacao en poudre'],
  honey: ['other', 'Honey', 'Miel', 'animal'],
  herbs: ['other', 'Fresh herbs', 'Herbes fraîches'],
} satisfies Record<string, Ingredient>;

/**
 * Follows the table by itself when a food is added. Because `indications` is partial over these
 * keys, a food without an entry, such as chicken, gets an undefined `indication`, which JSON
 * leaves out.
 */
export type IngredientKey = keyof typeof ingredients;

/** How an ingredient is prepared, wherever it is used. */
export const indications: Partial<Record<IngredientKey, { en: string; fr: string }>> = {
  rice: { en: 'cooked weight', fr: 'poids cuit' },
  pasta: { en: 'cooked weight', fr: 'poids cuit' },
  noodles: { en: 'cooked weight', fr: 'poids cuit' },
  quinoa: { en: 'cooked weight', fr: 'poids cuit' },
  couscous: { en: 'cooked weight', fr: 'poids cuit' },
  lentils: { en: 'cooked weight', fr: 'poids cuit' },
  tuna: { en: 'drained', fr: 'égoutté' },
  prawns: { en: 'peeled', fr: 'décortiquées' },
  onion: { en: 'sliced', fr: 'émincé' },
  garlic: { en: 'crushed', fr: 'écrasé' },
  ginger: { en: 'grated', fr: 'râpé' },
  herbs: { en: 'chopped', fr: 'ciselées' },
};
