/*
 * Tours what a club publishes: articles, videos and notifications. The first rounds read and
 * filter ordinary content, the later ones replace the club's answers with empty lists, refusals or
 * records that lack nearly everything. Stops share one running app, so filters, scroll positions
 * and replaced answers carry over until a later step changes them. Notifications are reached by
 * link, which works from whatever screen the stop before has left.
 */
import { clubIdOf } from '../../demo/data/clubs.ts';
import { answered, back, type Round, refused } from '../touring/Round.ts';

/**
 * Comes to about 200 characters, to show how a title wraps or is cut. It serves as an article's
 * title and as a notification's text, and stops find it by its first words, `Opening hours`.
 */
const longTitle = `Opening hours ${'over the long weekend and the week after it, '.repeat(4)}at last`;
/**
 * Has only an identifier and a title. The list and the single article both use it, so the `id`
 * must stay equal to the end of the key `GET blogArticle/bare`, or opening the article would miss
 * its prepared answer.
 */
const bareArticle = {
  id: 'bare',
  title: longTitle,
  category: null,
  publishDate: null,
  author: null,
};

/**
 * The stored `blogLastSeen` fixes which articles count as unread, and so the 3 that `unread-count`
 * expects. `articles` scrolls by -520 to undo the 520 of the stop before. In `missing-article`,
 * `null` lifts the refusal set for the round, so that the unknown identifier is what fails and not
 * the request as such. The round of bare records also puts `null` among the articles and comments,
 * and a notification without club, date or type: the screens must still show the entries beside
 * them.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    stored: { blogLastSeen: { [clubIdOf.harbourLane]: '2026-03-06T12:00:00.000Z' } },
    onPhone: true,
    stops: [
      { name: 'unread-count', shows: '● 3' },
      { name: 'blog', go: ['News'], shows: ['Latest Articles', 'The sauna is back'] },
      { name: 'blog-categories', go: [{ scroll: 520 }], shows: 'View category' },
      { name: 'articles', go: [{ scroll: -520 }, 'See all articles'], shows: 'Filter' },
      { name: 'categories', go: ['Filter', 'Training', 'Food'], shows: 'Apply' },
      { name: 'articles-filtered', go: ['Apply'], shows: 'Four cues' },
      { name: 'article', go: ['Four cues'], shows: 'Nobody needs' },
      { name: 'picture', go: ['Enlarge the picture'], shows: ['Close', 'Picture'] },
      { name: 'article-text', go: [back, { scroll: 600 }], shows: 'Find three points' },
      { name: 'comments', go: [{ scroll: 3000 }], shows: 'Send a comment' },
      {
        name: 'own-comment',
        go: [{ type: 'Thank you, very clear.', into: 'Send a comment' }, 'Send'],
        shows: 'Thank you, very clear.',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'libraries', go: ['Videos'], shows: 'Libraries' },
      { name: 'folders', go: ['We are Fitness'], shows: 'Your first deadlift' },
      { name: 'player', go: ['Your first deadlift'], shows: 'Full screen' },
      {
        name: 'no-result',
        go: ['Close', 'Machines', { type: 'yoga', into: 'Search' }],
        shows: 'No results for',
      },
      { name: 'notifications', go: [back, back, { link: 'notification' }], shows: 'Earlier' },
      { name: 'notification-types', go: ['Type'], shows: 'Questionnaire' },
      { name: 'push-switches', go: [back, 'Notification Settings'], shows: 'Sala Norte' },
      { name: 'notified-article', go: [back, 'The sauna is back'], shows: 'Six weeks' },
      { name: 'table', go: [{ scroll: 620 }], shows: 'Weekdays' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'atelierGaronne',
    stops: [
      { name: 'videos', go: ['Videos'], shows: 'Réveil en douceur' },
      { name: 'durations', go: ['Durations'], shows: 'Less than 5 min' },
      { name: 'short-videos', go: ['Less than 5 min', 'Apply'], shows: 'Reset' },
      {
        name: 'no-videos',
        go: [back, { answers: { 'GET videoLibrary/search': refused(403) } }, 'Videos'],
        shows: 'No videos',
      },
    ],
  },
  {
    member: 'max@club.test',
    club: 'preau',
    answers: { 'GET blogArticle': answered([]) },
    stops: [
      { name: 'empty-blog', go: ['News'], shows: 'By categories' },
      { name: 'no-articles', go: ['See all articles'], shows: 'No news' },
      {
        name: 'no-notifications',
        go: [{ link: 'notification' }],
        shows: 'No notifications available',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    answers: { 'GET blogArticle': refused(403), 'GET notification': refused(403) },
    stops: [
      { name: 'failed-blog', go: ['News'], shows: ['By categories', 'Try again'] },
      { name: 'failed-articles', go: ['See all articles'], shows: ['Filter', 'Try again'] },
      {
        name: 'failed-notifications',
        go: [{ link: 'notification' }],
        shows: ['Type', 'Try again'],
      },
      {
        name: 'missing-article',
        go: [{ answers: { 'GET blogArticle': null } }, { link: 'blogArticle?blogArticleId=gone' }],
        shows: 'The article is no longer available',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    answers: {
      'GET blogArticle': answered([bareArticle, null]),
      'GET blogArticle/bare': answered({
        ...bareArticle,
        content: null,
        answerEnable: true,
        messages: [{ id: 'bare', athleteId: 'gone', text: 'Thank you', postedDate: null }, null],
      }),
      'GET notification': answered([
        { club: { id: clubIdOf.harbourLane }, alert: longTitle, date: null, type: 'other' },
        { alert: 'No club' },
      ]),
    },
    stops: [
      {
        name: 'bare-articles',
        go: ['News', 'See all articles'],
        shows: ['Filter', 'Opening hours'],
      },
      { name: 'bare-article', go: ['Opening hours'], shows: 'Thank you' },
      {
        name: 'bare-notification',
        go: [{ link: 'notification' }],
        shows: ['Earlier', 'Opening hours'],
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'quaiNeuf',
    edition: 'com.vireloft.quai',
    stops: [
      {
        name: 'edition-libraries',
        go: ['Menu', 'Videos'],
        shows: ['Le club chez vous', 'Replay - Tutos - Présentations', 'Les vidéos de l’équipe'],
      },
      {
        name: 'edition-folder',
        go: ['Our Teachers - Your Coaches!'],
        shows: 'Dix minutes avec Yanis',
      },
    ],
  },
];
