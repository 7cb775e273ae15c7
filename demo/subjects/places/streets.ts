/**
 * Holds the streets that address completion searches, as one flat list. A street's index becomes
 * part of the `place_id` handed out for it, so inserting or reordering streets changes what
 * earlier ids point to, while adding at the end does not.
 */
export type Street = { name: string; postalCode: string; city: string; country: string };

/**
 * Copies city and country onto each pair, so that a record can be described without knowing its
 * group.
 */
const inCity = (city: string, country: string, streets: [name: string, postalCode: string][]) =>
  streets.map(([name, postalCode]) => ({ name, postalCode, city, country }));

/** The streets that the address field knows. */
export const streetList: Street[] = [
  ...inCity('Lyon', 'France', [
    ['Rue des Chaudronniers', '69007'],
    ['Rue de la Passerelle', '69001'],
    ['Avenue des Platanes', '69003'],
    ['Montée des Canuts', '69004'],
  ]),
  ...inCity('Villeurbanne', 'France', [
    ['Place des Écoliers', '69100'],
    ['Rue du Préau', '69100'],
  ]),
  ...inCity('Nantes', 'France', [
    ['Quai des Charpentiers', '44000'],
    ['Rue de la Marée', '44200'],
  ]),
  ...inCity('Bordeaux', 'France', [
    ['Cours des Tonneliers', '33000'],
    ['Rue du Mascaret', '33800'],
  ]),
  ...inCity('Paris', 'France', [
    ['Passage des Jardiniers', '75011'],
    ['Rue des Marronniers', '75012'],
    ['Boulevard des Lilas', '75020'],
  ]),
  ...inCity('Bristol', 'Royaume-Uni', [['Ropemaker Lane', 'BS1 0AA']]),
  ...inCity('Bilbao', 'Espagne', [['Calle de los Remeros', '48001']]),
  ...inCity('Porto', 'Portugal', [['Rua dos Barqueiros', '4050-001']]),
];
