/*
 * Produces the partner offers of a club page from one fixed list of drafts. The club's size
 * decides how many drafts are taken from the top, its language picks the texts, and each draft's
 * contacts list decides which of the made-up contact details end up in the answer.
 */
import type { Club } from '../../data/clubs.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage, type Translated } from '../../kit/language.ts';
import { type Icons, iconPicture } from '../../pictures/addresses.ts';
import type { Tint } from '../../pictures/tints.ts';

type Draft = {
  /**
   * Goes into the partner's id and both web addresses, so it has to be unique in the list and fit
   * for a host name.
   */
  key: string;
  texts: Translated<[name: string, offer: string]>;
  /**
   * Icons and tint; without them pictureFileName becomes null, as for the market.
   */
  picture?: [Icons, Tint];
  contacts: ('phone' | 'address' | 'website' | 'facebook')[];
};

/**
 * The order matters: smaller clubs keep the first entries, and an entry's place also shapes its
 * phone and house number.
 */
const drafts: Draft[] = [
  {
    key: 'second-wind',
    texts: {
      en: [
        'Second Wind Running',
        '15% off shoes and clothing, and a free gait analysis on the shop’s treadmill. Show your access card at the till.',
      ],
      fr: [
        'Second Souffle',
        '15 % de remise sur les chaussures et le textile, et une analyse de foulée offerte. Présentez votre carte d’accès en caisse.',
      ],
    },
    picture: [['running-shoe', 'stopwatch', 'running-shirt'], 'sky'],
    contacts: ['phone', 'address', 'website', 'facebook'],
  },
  {
    key: 'green-bowl',
    texts: {
      en: [
        'The Green Bowl',
        'A cold-pressed juice with every lunch bowl, Monday to Friday. Order before your class and it is ready when you come out.',
      ],
      fr: [
        'Le Bol Vert',
        'Un jus pressé offert avec chaque bol du midi, du lundi au vendredi. Commandez avant votre cours, tout sera prêt à la sortie.',
      ],
    },
    picture: [['green-salad', 'avocado', 'lemon'], 'lime'],
    contacts: ['phone', 'address', 'website'],
  },
  {
    key: 'aplomb',
    texts: {
      en: [
        'Aplomb Physiotherapy',
        'Members are seen within 48 hours, and the first sports massage is half price. Evening appointments on Tuesdays and Thursdays.',
      ],
      fr: [
        'Cabinet Aplomb',
        'Un rendez-vous sous 48 heures pour les membres, et le premier massage sportif à moitié prix. Nocturnes le mardi et le jeudi.',
      ],
    },
    picture: [['person-getting-massage', 'herb', 'bone'], 'teal'],
    contacts: ['phone', 'address'],
  },
  {
    key: 'freewheel',
    texts: {
      en: [
        'Freewheel Cycles',
        'Leave your bike at reception on a Wednesday and ride it home serviced. Labour is 20% off for members.',
      ],
      fr: [
        'Roue Libre',
        'Déposez votre vélo à l’accueil le mercredi, repartez avec le soir, révisé. Main-d’œuvre à moins 20 % pour les membres.',
      ],
    },
    picture: [['bicycle', 'wrench', 'gear'], 'amber'],
    contacts: ['website'],
  },
  {
    key: 'market',
    texts: {
      en: [
        'Saturday market',
        'Bring your club bag to the fruit stalls and the traders will add a handful for the road.',
      ],
      fr: [
        'Marché du samedi',
        'Venez avec le sac du club : les primeurs y glisseront une poignée de fruits pour la route.',
      ],
    },
    contacts: [],
  },
];

/**
 * Medium clubs show Second Wind and Green Bowl, small ones nothing; both other sizes take the
 * whole list, however long it grows.
 */
const countOf = { small: 0, medium: 2, full: drafts.length, large: drafts.length };

export const partnersOf = (club: Club) =>
  drafts.slice(0, countOf[club.size]).map(({ key, texts, picture, contacts }, place) => {
    const [name, offer] = inLanguage(club, texts);
    // Place 2 gives an English phone number ending in 0202 and house number 40 + 2 * 6 = 52. Only
    // the first run of digits in the address is replaced, so a postcode after it stays, and a club
    // without an address yields undefined. The phone numbers leave one digit for the place, which
    // suits ten partners at most.
    const known = {
      phone: inLanguage(club, { en: `0117 496 020${place}`, fr: `04 65 71 20 0${place}` }),
      // Further down the club's own street.
      address: club.record.address?.replace(/\d+/, String(40 + place * 6)),
      website: `https://${key}.example`,
      facebook: `https://social.example/${key}`,
    };
    // Contact fields that the draft does not list are left off altogether instead of being null.
    return {
      id: idOf('partner', club.record.id, key),
      name,
      offer,
      pictureFileName: picture ? iconPicture(picture[0], { tint: picture[1] }) : null,
      ...Object.fromEntries(contacts.map((field) => [field, known[field]])),
    };
  });
