/*
 * Builds the referral gifts of a club page in the club's own language. A small club gets an empty
 * list, and only the first gift carries the picture; the others have null there.
 */
import type { Club } from '../../data/clubs.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import { iconPicture } from '../../pictures/addresses.ts';

const names = {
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

const picture = iconPicture(['wrapped-gift', 'admission-tickets', 'party-popper'], {
  tint: 'violet',
  ground: 'deep',
  aspect: 1.8,
});

/**
 * The id is built from the translated name, so rewording a gift also changes what idOf is given.
 */
export const giftsOf = (club: Club) =>
  (club.size === 'small' ? [] : inLanguage(club, names)).map((name, place) => ({
    id: idOf('gift', club.record.id, name),
    name,
    picture: place === 0 ? picture : null,
  }));
