/*
 * Serves the gifts, memberships and partners of a club page. `listBy` makes a list route from a
 * function that turns a club into records, after checking that the club is the reader's own. The
 * records are built afresh for each request, so their ids have to come from fixed data and not
 * from a counter.
 */
import { Hono } from 'hono';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage, type Translated } from '../../kit/language.ts';
import { type IconName, iconPicture } from '../../pictures/addresses.ts';
import type { Subject } from '../../subject.ts';
import { clubsOf, type World } from '../../world.ts';
import { partnersOf } from './partners.ts';

/** The records of the club that the query's `parameter` names. */
const listBy = (parameter: string, listOf: (club: Club) => object[]) => (world: World) =>
  new Hono<ClubEnv>().get('/', (c) =>
    c.json(listOf(requireOwnClub(world, c.var.athlete, c.req.query(parameter)))),
  );

/**
 * The list route comes from `listBy`, and the route for one partner is chained onto it.
 */
const partner = (world: World) =>
  listBy(
    'clubId',
    partnersOf,
  )(world).get('/:id', (c) => {
    // No club is named here, so the partners of all the reader's clubs are searched.
    const partners = clubsOf(world, c.var.athlete.id).flatMap(partnersOf);
    const found = partners.find(({ id }) => id === c.req.param('id'));
    return found ? c.json(found) : refuse(404, { resource: { type: 'Partner' } });
  });

/**
 * Both lists need the same order, because the first gift is the one that gets the picture.
 */
const giftNames = {
  en: [
    'Your friend trains free for a week, classes included',
    'When they join, your next month is on us',
    'After three friends, an hour with the coach of your choice',
  ],
  fr: [
    'Votre ami s’entraîne une semaine gratuitement, cours compris',
    'S’il s’inscrit, votre prochain mois est offert',
    'Au troisième ami, une heure avec le coach de votre choix',
  ],
};

/**
 * Built once when the module loads and shared by all clubs.
 */
const giftPicture = iconPicture(['wrapped-gift', 'admission-tickets', 'party-popper'], {
  tint: 'violet',
  ground: 'deep',
  aspect: 1.8,
});

/**
 * A small club has no gifts and answers with an empty list. The id is built from the translated
 * name, so rewording a gift changes it.
 */
const giftsOf = (club: Club) =>
  (club.size === 'small' ? [] : inLanguage(club, giftNames)).map((name, place) => ({
    id: idOf('gift', club.record.id, name),
    name,
    picture: place === 0 ? giftPicture : null,
  }));

/**
 * The order counts: a small club offers just the first entry. Each text is a pair of name and
 * detail, read by position.
 */
const membershipDrafts: { icon?: IconName; texts: Translated<[name: string, detail: string]> }[] = [
  {
    icon: 'person-lifting-weights',
    texts: {
      en: ['Essential', 'The gym floor at all opening hours.\n€29.90 a month.'],
      fr: ['Essentiel', 'Le plateau à toute heure d’ouverture.\n29,90 € par mois.'],
    },
  },
  {
    icon: 'trophy',
    texts: {
      en: ['Premium', 'The gym floor, every class and the sauna.\n€49.90 a month.'],
      fr: ['Premium', 'Le plateau, tous les cours et le sauna.\n49,90 € par mois.'],
    },
  },
  {
    texts: {
      en: ['Day pass', 'For a friend passing through, towel included.\n€12 at reception.'],
      fr: ['Pass journée', 'Pour un ami de passage, serviette comprise.\n12 € à l’accueil.'],
    },
  },
];

/**
 * An undefined end makes `slice` keep all three, while 1 keeps 'Essential' alone. The id uses the
 * English name in every language, so 'Essentiel' is still built from 'Essential'. Without an icon,
 * as for the day pass, the picture is null.
 */
const membershipsOf = (club: Club) =>
  membershipDrafts.slice(0, club.size === 'small' ? 1 : undefined).map(({ icon, texts }) => {
    const [name, detail] = inLanguage(club, texts);
    return {
      id: idOf('membership', club.record.id, texts.en[0]),
      name,
      detail,
      pictureFileName: icon ? iconPicture([icon], { aspect: 1 }) : null,
    };
  });

/**
 * Gifts and memberships read the club from `clubs`, partners from `clubId`.
 */
export const clubPageSubject: Subject = {
  api: { gift: listBy('clubs', giftsOf), membership: listBy('clubs', membershipsOf), partner },
};
