/*
 * Answers the video requests of a club's app with drafts that are turned into records in the
 * club's language. The query is parsed, the club is looked up for the athlete, and the library
 * must be among those the club offers before content is built. The access check and the search
 * share that path but differ at its end: the first refuses with 403, the second answers an empty
 * list.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { type Club, clubIdOf } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { readQuery, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import { demoClip, figurePicture } from '../../pictures/addresses.ts';
import type { Subject } from '../../subject.ts';
import type { Athlete, World } from '../../world.ts';
import {
  categories,
  difficulties,
  folderLibraries,
  ownVideos,
  tags,
  type VideoDraft,
} from './videoDrafts.ts';

/**
 * The two clubs named by id are matched before size is looked at, so their size has no effect. A
 * club that is neither small nor medium gets the longest list.
 */
function librariesOf(club: Club): string[] {
  if (club.record.id === clubIdOf.antenne) return ['clubVOD', 'live'];
  if (club.record.id === clubIdOf.quaiNeuf) return ['vimeo', 'live'];
  if (club.size === 'small') return [];
  if (club.size === 'medium') return ['clubVOD'];
  return ['lesMills', 'clubVOD', 'live', 'waf', 'myBestLife'];
}

const coaches = { en: ['Maya', 'Tom', 'Priya'], fr: ['Camille', 'Yanis', 'Inès'] };
const tintOf = { strength: 'coral', cardio: 'sky', core: 'amber', calm: 'violet' } as const;

/**
 * `place` is the index within one list, so reordering drafts changes their coaches and stream
 * links: place 0 gets the first coach and no HLS link, place 1 the second coach and one, place 3
 * no coach. The id uses the English name whatever the club's language.
 */
function toVideo(club: Club, draft: VideoDraft, place: number) {
  const [en, fr, pose, category, minutes, difficulty, ...tagKeys] = draft;
  return {
    id: idOf('video', club.record.id, en),
    name: inLanguage(club, { en, fr }),
    videoLink: demoClip.mp4,
    videoHlsLink: place % 2 === 1 ? demoClip.hls : undefined,
    pictureLink: figurePicture(pose, { tint: tintOf[category], aspect: 16 / 9 }),
    category: inLanguage(club, categories[category]),
    duration: minutes * 60,
    // Every fourth video has no coach.
    coachName: inLanguage(club, coaches)[place % 4],
    difficulty: inLanguage(club, difficulties[difficulty]),
    tags: tagKeys.map((key) => inLanguage(club, tags[key])),
  };
}

/**
 * The shape depends on the library: `clubVOD` gives a flat list of videos, the others a list of
 * folders. A library without folders gives an empty list. Folder addresses count from 1, and
 * `place` starts again at 0 for the videos of each folder.
 */
function contentOf(club: Club, library: string) {
  const toVideos = (drafts: VideoDraft[]) =>
    drafts.map((draft, place) => toVideo(club, draft, place));
  if (library === 'clubVOD') return toVideos(ownVideos);
  return (folderLibraries[library] ?? []).map((folder, place) => {
    const videos = toVideos(folder.videos);
    return {
      name: inLanguage(club, folder.name),
      uri: `/folders/${library}/${place + 1}`,
      firstVideoPictureLink: videos[0]?.pictureLink,
      videos,
    };
  });
}

const libraryQuery = z.object({ clubId: text, videoLibrary: text });

function videoLibrary(world: World) {
  /** The club, if it offers the library. */
  function findOffering(athlete: Athlete, query: z.output<typeof libraryQuery>): Club | undefined {
    const club = requireOwnClub(world, athlete, query.clubId);
    return librariesOf(club).includes(query.videoLibrary) ? club : undefined;
  }

  return new Hono<ClubEnv>()
    .get('/checkAccess', (c) =>
      findOffering(c.var.athlete, readQuery(c, libraryQuery))
        ? c.body(null, 204)
        : refuse(403, { resource: { type: 'VideoLibrary' } }),
    )
    .get('/search', (c) => {
      const query = readQuery(c, libraryQuery);
      const club = findOffering(c.var.athlete, query);
      return c.json(club ? contentOf(club, query.videoLibrary) : []);
    })
    .on(['POST', 'PATCH'], '/videoAnalytics', (c) => c.body(null, 204));
}

const exerciseProvider = () =>
  new Hono<ClubEnv>().get('/:id', (c) => {
    // The parsed values are dropped: the query is read only to hold it against the two literals.
    readQuery(c, z.object({ name: z.literal('funxtion'), type: z.literal('exercise') }));
    return c.json({ videoUrl: demoClip.mp4 });
  });

export const videosSubject: Subject = { api: { videoLibrary, exerciseProvider } };
