/*
 * Turns the fixed membership drafts into the entries of a club page, worded in the club's
 * language. A small club offers just the first draft, Essential; other sizes show the whole list
 * in the order written here.
 */
import type { Club } from '../../data/clubs.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage, type Translated } from '../../kit/language.ts';
import { type IconName, iconPicture } from '../../pictures/addresses.ts';

const drafts: { icon?: IconName; texts: Translated<[name: string, detail: string]> }[] = [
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
 * An end of undefined makes slice run to the end of the list.
 */
export const membershipsOf = (club: Club) =>
  drafts.slice(0, club.size === 'small' ? 1 : undefined).map(({ icon, texts }) => {
    const [name, detail] = inLanguage(club, texts);
    // The English name feeds the id whatever language is shown, so a new translation leaves the id
    // alone.
    return {
      id: idOf('membership', club.record.id, texts.en[0]),
      name,
      detail,
      pictureFileName: icon ? iconPicture([icon], { aspect: 1 }) : null,
    };
  });
