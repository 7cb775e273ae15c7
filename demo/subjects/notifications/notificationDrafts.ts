/*
 * Holds the messages a demo club can have sent, as drafts that belong to no club yet. Ages are
 * relative, texts come in both languages and links are functions, so time, language and ids are
 * filled in when a club's messages are built. Positions matter: a medium-sized club draws its one
 * message from the third and fourth drafts, so inserting or moving a draft changes what it can
 * send.
 */
import type { Club } from '../../data/clubs.ts';
import { idOf } from '../../kit/ids.ts';
import type { Translated } from '../../kit/language.ts';
import { articleIdOf } from '../blog/articles.ts';
import { workoutIdOf } from '../training/workouts/workouts.ts';

/**
 * link and page are independent and both may be missing. link ends up in the deep link, which
 * falls back to a general path without it, while page becomes a web address of its own. hoursAgo
 * may be a fraction: 0.4 is 24 minutes.
 */
type NotificationDraft = {
  hoursAgo: number;
  type?: 'blogArticle' | 'announcement' | 'cancellation' | 'newWorkout' | 'newCustomFormAnswer';
  alert: Translated;
  /** The path of a link into the app. */
  link?: (club: Club) => string;
  /** The path of a page of the demo club. */
  page?: string;
};

/**
 * Takes the key now and the club later, because the id of an article depends on the club that
 * sends the message.
 */
const toArticle = (key: string) => (club: Club) =>
  `blogArticle?blogArticleId=${articleIdOf(club, key)}`;

/** The newest first. */
export const notificationDrafts: NotificationDraft[] = [
  {
    hoursAgo: 0.4,
    type: 'cancellation',
    alert: {
      en: 'Sorry: tonight’s extra cycling class is off, as the coach is unwell. There is still room in other classes.',
      fr: 'Désolés : le cours de vélo supplémentaire de ce soir est annulé, le coach est souffrant. Il reste de la place ailleurs.',
    },
    link: () => 'planning',
  },
  {
    hoursAgo: 3,
    type: 'newWorkout',
    alert: {
      en: 'Your coach has picked a new workout for you. Take a look before your next visit.',
      fr: 'Votre coach vous propose une nouvelle séance. Jetez-y un œil avant de venir.',
    },
    link: (club) => `workout?workoutId=${workoutIdOf(club, 'fullBody')}`,
  },
  {
    hoursAgo: 24,
    type: 'blogArticle',
    alert: {
      en: 'The sauna is back, with new benches and longer hours.',
      fr: 'Le sauna rouvre, avec des bancs neufs et des horaires élargis.',
    },
    link: toArticle('sauna'),
  },
  {
    hoursAgo: 47,
    type: 'blogArticle',
    alert: {
      en: 'New from the coaches: four cues for a better squat.',
      fr: 'Le conseil des coachs : quatre repères pour un meilleur squat.',
    },
    link: toArticle('squat'),
  },
  {
    hoursAgo: 75,
    type: 'newCustomFormAnswer',
    alert: {
      en: 'How is your training going? Two minutes of answers help us plan next season.',
      fr: 'Comment se passe votre entraînement ? Deux minutes pour nous aider à préparer la saison.',
    },
    // The form's id is derived from the club and the key 'feedback', so any code that serves this
    // form has to derive it from the same parts.
    link: ({ record }) =>
      `customFormAnswer?customFormId=${idOf('customForm', record.id, 'feedback')}`,
  },
  {
    hoursAgo: 130,
    type: 'announcement',
    alert: {
      en: 'We have rewritten our terms in plainer words. Your price stays the same.',
      fr: 'Nos conditions ont été réécrites plus simplement. Votre tarif ne change pas.',
    },
    page: 'mentions/terms',
  },
  {
    hoursAgo: 290,
    alert: {
      en: 'The bike racks have moved to the courtyard, under cover.',
      fr: 'Les arceaux à vélos sont désormais dans la cour, à l’abri.',
    },
  },
];
