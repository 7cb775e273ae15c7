/*
 * Holds the demo clubs as fixed data, built once on import. Each `Club` pairs a `record`, the part
 * meant for the directory, with settings kept beside it, such as the join code, the doors and the
 * amount of content. Its id comes from `clubIdOf` and goes into both the record and its picture
 * addresses, while its look comes from `customViews`. The clubs differ on purpose in what they
 * leave out, so code that reads them has to cope with every optional field being absent.
 */
import { ownAddress } from '../http/ownAddress.ts';
import type { Language } from '../kit/language.ts';
import { iconPicture } from '../pictures/addresses.ts';
import { type CustomView, customViews } from './customViews.ts';

/** A club as the directory lists it. */
type ClubRecord = {
  id: string;
  name: string;
  appIcon: string;
  bannerPlaceholder: string;
  /**
   * Only Canopée sets it, and with the result of `iconPicture`.
   */
  blurredPictureFileName?: string;
  /**
   * Repeated in the club's `customView`, so change both together. It may lack the leading `#`:
   * Casa do Cais has `0369a1` here and `#0369a1` in its view.
   */
  themeColor: string;
  /**
   * Says nothing about the doors: Antenne and Summit Works share a provider, but their `doors` are
   * 'none' and 'signed'.
   */
  provider: string;
  /**
   * Required, so a club without one has an empty list, as Le Préau does.
   */
  bodyProvider: string[];
  /** Latitude and longitude. A club that only streams has none. */
  coordinates?: [number, number];
  /**
   * Antenne has neither an address nor coordinates.
   */
  address?: string;
  /**
   * Free text in the club's own spelling, with or without a country prefix, so don't count on one
   * format.
   */
  phone?: string;
  contactEmail?: string;
  website?: string;
  /**
   * A full address, whereas `instagramPage` and `twitterPage` hold a bare account name such as
   * `harbour.lane`.
   */
  facebookPage?: string;
  instagramPage?: string;
  twitterPage?: string;
  /**
   * Required, and empty for a club without links. A link may contain names between § signs, as in
   * `club=§clubId§`; they stay unfilled in this data.
   */
  externalLinks: { id: string; title: string; link: string }[];
  /** Monday first; an empty text is a day without. */
  openingHours?: string[];
  /**
   * Has the same seven places as `openingHours`, but can be empty on a day when the club is open:
   * Le Préau opens on Saturday from 9h to 18h with nobody at reception.
   */
  receptionHours?: string[];
  coachHours?: string[];
  /**
   * Summit Works switches the member area on in its view and has no such config, so an enabled
   * member area doesn't imply this field.
   */
  memberAreaConfig?: { cgvLink: string };
  /**
   * The terms themselves, with a blank line between paragraphs, unlike `cgvLink`, which is an
   * address.
   */
  shopCgv?: string;
  sponsorInviteMessage?: string;
  /**
   * A club gives both addresses or leaves out `stores` altogether.
   */
  stores?: { app: string; play: string };
};

export type Club = {
  record: ClubRecord;
  /**
   * The texts of the record, such as link titles and the invitation, are written in this language.
   */
  language: Language;
  /**
   * An IANA name and not an offset, so that summer time is followed: Europe/Paris is one hour
   * ahead of UTC in winter and two in summer.
   */
  timeZone: string;
  /** How much content it has: next to none, some, all that is written, or thousands of records. */
  size: 'small' | 'medium' | 'full' | 'large';
  /** Handed out by the club, so the directory doesn't show it. */
  joinCode: string;
  /** Only who has bought a subscription at the desk may join. */
  needsSubscription?: boolean;
  /** Clubs of one network can be joined together. */
  network?: string;
  /** Who opens the doors, if anybody but a person does. */
  doors: 'signed' | 'deciplus' | 'sportigo' | 'none';
  /** A cancelled booking stays in the member's list, and its class closed to them. */
  keepsCancelledBookings?: boolean;
  /**
   * Chosen by hand in each entry of `clubList`; nothing checks that it belongs to the same club as
   * the id.
   */
  customView: CustomView;
};

/**
 * Pads the place to two digits behind a fixed start of 22 characters, which makes 24: `id(7)` ends
 * in 07 and `id(10)` in 10. A place above 99 would make the id longer.
 */
const id = (place: number) => `64f0a1b2c3d4e500000000${String(place).padStart(2, '0')}`;

/**
 * Each place may be used once, since two clubs with the same number would share an id. Renumbering
 * a club changes its id and its picture addresses, so give a new club the next free number.
 */
export const clubIdOf = {
  halleVapeur: id(1),
  preau: id(2),
  quaiNeuf: id(3),
  atelierGaronne: id(4),
  canopee: id(5),
  harbourLane: id(6),
  salaNorte: id(7),
  casaDoCais: id(8),
  antenne: id(9),
  summitWorks: id(10),
} as const;

/**
 * Gives seven texts, Monday first: `week('7h - 21h', '9h - 18h')` is five times '7h - 21h', then
 * '9h - 18h', then an empty text for Sunday. It can't tell weekdays apart, so Atelier Garonne,
 * closed on Monday, writes out its list.
 */
const week = (weekday: string, saturday = '', sunday = ''): string[] => [
  ...Array<string>(5).fill(weekday),
  saturday,
  sunday,
];

/**
 * Spread into each record to fill its two required picture fields from the same id as `record.id`.
 */
const pictures = (clubId: string) => ({
  appIcon: ownAddress(`pictures/club-icon/${clubId}.svg`),
  bannerPlaceholder: ownAddress(`pictures/club-banner/${clubId}.svg`),
});

/**
 * A new club needs a place in `clubIdOf`, a view in `customViews` and an entry here with a join
 * code of its own; the present codes are six capitals or digits. Halle Vapeur and Le Préau share
 * the network 'rhone', the only pair that does. For special cases, look at Canopée, which needs a
 * subscription, Antenne, which has no premises, and Summit Works, the one club of size 'large'.
 */
export const clubList: Club[] = [
  {
    joinCode: 'VAPEUR',
    language: 'fr',
    timeZone: 'Europe/Paris',
    size: 'full',
    network: 'rhone',
    doors: 'signed',
    keepsCancelledBookings: true,
    customView: customViews.halleVapeur,
    record: {
      id: clubIdOf.halleVapeur,
      name: 'Halle Vapeur',
      ...pictures(clubIdOf.halleVapeur),
      themeColor: '#c2410c',
      provider: 'resamania',
      bodyProvider: ['inbody'],
      coordinates: [45.7466, 4.842],
      address: '18 rue des Chaudronniers, 69007 Lyon',
      phone: '04 65 71 20 18',
      contactEmail: 'bonjour@halle-vapeur.example',
      website: 'https://halle-vapeur.example',
      instagramPage: 'halle.vapeur',
      facebookPage: 'https://social.example/halle-vapeur',
      externalLinks: [
        {
          id: 'parking',
          title: 'Garer son vélo',
          link: 'https://halle-vapeur.example/velo?club=§clubId§',
        },
        {
          id: 'sponsor',
          title: 'Parrainer un proche',
          link: 'https://halle-vapeur.example/parrain?de=§athleteFirstname§&cle=§MD5_athleteId_clubId§',
        },
      ],
      openingHours: week('6h30 - 22h30', '8h - 22h', '8h - 22h'),
      receptionHours: week('9h - 12h, 14h - 20h', '9h - 13h'),
      coachHours: week('7h - 21h', '9h - 17h', '10h - 13h'),
      memberAreaConfig: { cgvLink: ownAddress('mentions/terms') },
      shopCgv:
        'Les articles se retirent à l’accueil sous quatorze jours.\n\nUn article intact est repris pendant un mois.',
      sponsorInviteMessage: 'Viens t’entraîner avec moi à la Halle Vapeur !',
      stores: {
        app: 'https://halle-vapeur.example/app',
        play: 'https://halle-vapeur.example/android',
      },
    },
  },
  {
    joinCode: 'PREAU2',
    language: 'fr',
    timeZone: 'Europe/Paris',
    size: 'small',
    network: 'rhone',
    doors: 'deciplus',
    customView: customViews.preau,
    record: {
      id: clubIdOf.preau,
      name: 'Le Préau',
      ...pictures(clubIdOf.preau),
      themeColor: '#0f766e',
      provider: 'deciplus',
      bodyProvider: [],
      coordinates: [45.7719, 4.8902],
      address: '3 place des Écoliers, 69100 Villeurbanne',
      phone: '04 65 71 33 02',
      contactEmail: 'accueil@le-preau.example',
      externalLinks: [],
      openingHours: week('7h - 21h', '9h - 18h'),
      receptionHours: week('16h - 20h'),
    },
  },
  {
    joinCode: 'QUAI09',
    language: 'fr',
    timeZone: 'Europe/Paris',
    size: 'medium',
    doors: 'sportigo',
    customView: customViews.quaiNeuf,
    record: {
      id: clubIdOf.quaiNeuf,
      name: 'Quai Neuf',
      ...pictures(clubIdOf.quaiNeuf),
      themeColor: '#2563eb',
      provider: 'sportigo',
      bodyProvider: [],
      coordinates: [47.2065, -1.564],
      address: '9 quai des Charpentiers, 44000 Nantes',
      phone: '02 61 91 44 09',
      website: 'https://quai-neuf.example',
      instagramPage: 'quai.neuf',
      externalLinks: [
        { id: 'rowing', title: 'Sorties aviron', link: 'https://quai-neuf.example/aviron' },
      ],
      openingHours: week('6h - 23h', '7h - 21h', '7h - 21h'),
    },
  },
  {
    joinCode: 'GARONN',
    language: 'fr',
    timeZone: 'Europe/Paris',
    size: 'medium',
    doors: 'none',
    customView: customViews.atelierGaronne,
    record: {
      id: clubIdOf.atelierGaronne,
      name: 'Atelier Garonne',
      ...pictures(clubIdOf.atelierGaronne),
      themeColor: '#7c3aed',
      provider: 'heitz',
      bodyProvider: [],
      coordinates: [44.8412, -0.57],
      address: '41 cours des Tonneliers, 33000 Bordeaux',
      contactEmail: 'atelier@garonne.example',
      externalLinks: [],
      openingHours: ['', '9h - 21h', '9h - 21h', '9h - 21h', '9h - 21h', '9h - 17h', ''],
    },
  },
  {
    joinCode: 'ARBRE5',
    language: 'fr',
    timeZone: 'Europe/Paris',
    size: 'medium',
    needsSubscription: true,
    doors: 'signed',
    customView: customViews.canopee,
    record: {
      id: clubIdOf.canopee,
      name: 'Canopée',
      ...pictures(clubIdOf.canopee),
      blurredPictureFileName: iconPicture(['potted-plant', 'lotus', 'butterfly'], {
        tint: 'green',
        ground: 'deep',
      }),
      themeColor: '#15803d',
      provider: 'resamania',
      bodyProvider: ['visbody'],
      coordinates: [48.867, 2.38],
      address: '27 passage des Jardiniers, 75011 Paris',
      phone: '01 99 00 27 11',
      contactEmail: 'hello@canopee.example',
      website: 'https://canopee.example',
      externalLinks: [],
      openingHours: week('6h - 0h', '8h - 22h', '8h - 22h'),
      receptionHours: week('10h - 20h', '10h - 18h'),
      memberAreaConfig: { cgvLink: ownAddress('mentions/terms') },
    },
  },
  {
    joinCode: 'H4RBOR',
    language: 'en',
    timeZone: 'Europe/London',
    size: 'full',
    doors: 'signed',
    customView: customViews.harbourLane,
    record: {
      id: clubIdOf.harbourLane,
      name: 'Harbour Lane',
      ...pictures(clubIdOf.harbourLane),
      themeColor: '#be123c',
      provider: 'resamania',
      bodyProvider: ['inbody'],
      coordinates: [51.449, -2.6],
      address: '6 Ropemaker Lane, Bristol BS1 0AA',
      phone: '0117 496 0106',
      contactEmail: 'crew@harbour-lane.example',
      website: 'https://harbour-lane.example',
      twitterPage: 'harbourlane',
      instagramPage: 'harbour.lane',
      externalLinks: [
        {
          id: 'swim',
          title: 'Harbour swims',
          link: ownAddress(`provider/sign-up?clubId=${clubIdOf.harbourLane}`),
        },
      ],
      openingHours: week('6am - 10pm', '8am - 10pm', '8am - 10pm'),
      receptionHours: week('8am - 8pm', '9am - 4pm', '9am - 1pm'),
      memberAreaConfig: { cgvLink: ownAddress('mentions/terms') },
      shopCgv:
        'Collect your order at reception within fourteen days.\n\nUnused items can be returned for a month.',
      stores: {
        app: 'https://harbour-lane.example/app',
        play: 'https://harbour-lane.example/android',
      },
      coachHours: week('5pm - 9pm'),
      sponsorInviteMessage: 'Come and train with me at Harbour Lane!',
    },
  },
  {
    joinCode: 'NORTE7',
    language: 'es',
    timeZone: 'Europe/Madrid',
    size: 'medium',
    doors: 'deciplus',
    customView: customViews.salaNorte,
    record: {
      id: clubIdOf.salaNorte,
      name: 'Sala Norte',
      ...pictures(clubIdOf.salaNorte),
      themeColor: '#a16207',
      provider: 'deciplus',
      bodyProvider: ['visbody'],
      coordinates: [43.263, -2.935],
      address: 'Calle de los Remeros 7, 48001 Bilbao',
      phone: '+34 900 000 007',
      externalLinks: [],
      openingHours: week('7:00 - 22:00', '9:00 - 14:00'),
    },
  },
  {
    joinCode: 'CAIS88',
    language: 'pt',
    timeZone: 'Europe/Lisbon',
    size: 'medium',
    doors: 'signed',
    customView: customViews.casaDoCais,
    record: {
      id: clubIdOf.casaDoCais,
      name: 'Casa do Cais',
      ...pictures(clubIdOf.casaDoCais),
      // Some clubs have typed their colour without the sign.
      themeColor: '0369a1',
      provider: 'resamania',
      bodyProvider: [],
      coordinates: [41.14, -8.611],
      address: 'Rua dos Barqueiros 88, 4050-001 Porto',
      contactEmail: 'ola@casa-do-cais.example',
      externalLinks: [],
      openingHours: week('7h00 - 22h00', '9h00 - 18h00', '9h00 - 13h00'),
    },
  },
  {
    joinCode: 'ANTEN0',
    language: 'fr',
    timeZone: 'Europe/Paris',
    size: 'medium',
    doors: 'none',
    customView: customViews.antenne,
    record: {
      id: clubIdOf.antenne,
      name: 'Antenne, le club à distance',
      ...pictures(clubIdOf.antenne),
      themeColor: '#4a76a3',
      provider: 'resamania',
      bodyProvider: [],
      website: 'https://antenne.example',
      externalLinks: [],
    },
  },
  {
    joinCode: 'SUMMIT',
    language: 'en',
    timeZone: 'Europe/London',
    size: 'large',
    doors: 'signed',
    customView: customViews.summitWorks,
    record: {
      id: clubIdOf.summitWorks,
      name: 'Summit Works',
      ...pictures(clubIdOf.summitWorks),
      themeColor: '#6160ec',
      provider: 'resamania',
      bodyProvider: [],
      coordinates: [53.478, -2.231],
      address: '120 Cotton Wharf, Manchester M1 0AA',
      phone: '0161 496 0120',
      externalLinks: [],
      openingHours: week('5am - midnight', '6am - 10pm', '6am - 10pm'),
    },
  },
];
