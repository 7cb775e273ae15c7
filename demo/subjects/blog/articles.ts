/*
 * Turns drafts into the dated articles of one club, repeating the set with older dates when a club
 * needs more than there are. `articlesOf` is the entry point, and `publish` does the work for one
 * draft and round. Articles are live state: blogSubject.ts adds comments and reports to the
 * objects it gets from here, so later calls for the same world and club must return those same
 * objects.
 */
import type { Club } from '../../data/clubs.ts';
import { regularsOf } from '../../data/regulars.ts';
import { daysFromNow, minuteInMs, toIso } from '../../kit/calendar.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import { createRandom } from '../../kit/random.ts';
import { perClub } from '../../kit/state.ts';
import { iconPicture } from '../../pictures/addresses.ts';
import type { World } from '../../world.ts';
import { type ArticleDraft, articleDrafts, categories } from './articleDrafts.ts';

export type Message = {
  id: string;
  /** Absent when the club has written it. */
  author?: { id: string; firstname: string; lastname: string };
  /**
   * Without the leading "@" of a draft, which has done its work once the author is left out.
   */
  text: string;
  postedDate: string;
  /**
   * Ids of the members who reported it; a set, so reporting twice counts once.
   */
  reporterIds: Set<string>;
};

const authors = {
  en: {
    club: 'the front desk',
    training: 'the coaches',
    food: 'our dietitian',
    events: 'the crew',
  },
  fr: {
    club: 'l’accueil',
    training: 'les coachs',
    food: 'notre diététicienne',
    events: 'l’équipe',
  },
};

/**
 * 'large' gives twenty rounds of ten drafts, the oldest article being 41 + 19 × 45 = 896 days old.
 */
const countBySize = { small: 1, medium: 5, full: articleDrafts.length, large: 200 };

/**
 * `round` defaults to 0, so callers that want the current run of an article can leave it out.
 */
export const articleIdOf = (club: Club, key: string, round = 0): string =>
  idOf('blogArticle', club.record.id, key, round);

/** A large club has run each article many times, and `round` counts back through them. */
function publish(world: World, club: Club, draft: ArticleDraft, round: number) {
  // The empty default lets drafts without comments pass through the same steps.
  const { comments = [], ...wording } = inLanguage(club, draft.wording);
  const id = articleIdOf(club, draft.key, round);
  const publishDate = daysFromNow(world, club, -draft.daysAgo - round * 45, '09:30');
  // Seeded with the article's id, so the writers don't depend on what was drawn elsewhere. A reply
  // by the club uses up a place too, which keeps `writers[place]` in step with the comments.
  const writers = createRandom(id).sample(regularsOf(club), comments.length);
  const [icons, tint] = draft.picture ?? [];
  return {
    id,
    ...wording,
    category: inLanguage(club, categories[draft.category]),
    author: inLanguage(club, authors)[draft.category],
    pictureFileName: icons && iconPicture(icons, { tint, aspect: 16 / 9 }),
    publishDate,
    pinnedDate: draft.isPinned && round === 0 ? publishDate : undefined,
    answerEnable: !draft.hasClosedComments,
    messages: comments.map(
      (text, place): Message => ({
        id: idOf('blogMessage', id, place),
        author: text.startsWith('@') ? undefined : writers[place],
        text: text.replace(/^@/, ''),
        postedDate: toIso(Date.parse(publishDate) + (place + 1) * 137 * minuteInMs),
        reporterIds: new Set(),
      }),
    ),
  };
}

export type Article = ReturnType<typeof publish>;

export const articlesOf = perClub((world, club): Article[] =>
  Array.from({ length: countBySize[club.size] }, (_, place) => {
    // With ten drafts, place 12 is draft 2 ('run') in round 1.
    const draft = articleDrafts[place % articleDrafts.length] as ArticleDraft;
    return publish(world, club, draft, Math.floor(place / articleDrafts.length));
  }),
);
