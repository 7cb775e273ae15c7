/*
 * Answers with body analyses worked out from a member's readings. A request passes the club check,
 * then the check for a link to the analyser, and only then reaches the analyses, which are built
 * together for a member and club, each with its own published PDF. One route lists their ids and
 * the other looks up a single id, so both need to get the same list.
 */
import { Hono } from 'hono';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { addDays, today } from '../../kit/calendar.ts';
import { inLanguage } from '../../kit/language.ts';
import { perClient } from '../../kit/state.ts';
import type { Athlete, World } from '../../world.ts';
import { publishPdf } from './documents.ts';
import { heightInCm } from './formReport.ts';
import { readingOf, rounded } from './progress.ts';

/** Each segment's share of the lean and of the fat mass, and the kilograms that count as 100 %. */
const segments = {
  RA: { lean: [0.05, 2.25], fat: [0.066, 0.98] },
  LA: { lean: [0.048, 2.25], fat: [0.068, 0.98] },
  T: { lean: [0.435, 20.2], fat: [0.47, 5.9] },
  RL: { lean: [0.158, 7.1], fat: [0.162, 2.5] },
  LL: { lean: [0.154, 7.1], fat: [0.16, 2.5] },
} as const;

/**
 * The kind picks the numbers and the prefixes. Of 50 kg lean mass, RA gets 50 * 0.05 = 2.5 as LRA,
 * and 100 * 2.5 / 2.25 = 111.1 as PILRA. The shares sum to 0.845 for lean and 0.926 for fat, so
 * the segments don't add up to the total.
 */
function segmentFields(kind: 'lean' | 'fat', total: number) {
  const [massPrefix, percentPrefix] = kind === 'lean' ? ['L', 'PIL'] : ['F', 'PF'];
  return Object.fromEntries(
    Object.entries(segments).flatMap(([code, segment]) => {
      const [share, standard] = segment[kind];
      return [
        [massPrefix + code, rounded(total * share)],
        [percentPrefix + code, rounded((100 * total * share) / standard)],
      ];
    }),
  );
}

/** It agrees with what the member has logged on that day. */
function analyse(daysAgo: number, provider: string | undefined) {
  const weight = readingOf('TYPE_WEIGHT', daysAgo);
  const fatRate = readingOf('TYPE_FAT', daysAgo);
  // Stays unrounded because lean is derived from it: 63.2 kg at 24.6 % are 15.5472 kg of fat and
  // 47.6528 kg of lean mass. TBW, PROTEIN and MINERAL then split the lean mass completely, as
  // 0.732 + 0.197 + 0.071 = 1.
  const fat = (weight * fatRate) / 100;
  const lean = weight - fat;
  // biome-ignore format: a value and its bounds a line
  return {
    TOT_SCORE: Math.round(121 - 1.6 * fatRate),
    WT: weight, WT_MIN: 51.6, WT_MAX: 69.8,
    SMM: rounded((weight * readingOf('TYPE_MUSCLE', daysAgo)) / 100), SMM_MIN: 23.1, SMM_MAX: 28.3,
    BFM: rounded(fat), PBFM_MIN: 12.1, PBFM_MAX: 19.4,
    BMI: rounded(weight / (heightInCm / 100) ** 2), BMI_MIN: 18.5, BMI_MAX: 25,
    PBF: fatRate, PBF_MIN: 18, PBF_MAX: 28,
    TBW: rounded(lean * 0.732),
    PROTEIN: rounded(lean * 0.197),
    MINERAL: rounded(lean * 0.071, 2),
    ...segmentFields('lean', lean),
    // The other analyser doesn't split the fat by segment.
    ...(provider === 'inbody' && segmentFields('fat', fat)),
  };
}

const pdfTexts = {
  en: { title: 'Body composition', WT: 'Weight', SMM: 'Muscle', BFM: 'Fat', TBW: 'Water' },
  fr: { title: 'Composition corporelle', WT: 'Poids', SMM: 'Muscle', BFM: 'Graisse', TBW: 'Eau' },
};

/** By id, newest first. */
const analysesOf = perClient((world, athlete, club) => {
  const texts = inLanguage(club, pdfTexts);
  // The biometric history has a point of every type on each of these days: 78, for instance, is 8
  // + 10 * 7 as well as 22 + 2 * 28. Another day could show values that no logged point matches.
  // The days must also differ, since the id is the day without dashes and a fixed ending.
  return (athlete.hasHistory ? [8, 78, 162, 246, 358] : []).map((daysAgo) => {
    const day = addDays(today(world, club), -daysAgo);
    const values = analyse(daysAgo, club.record.bodyProvider[0]);
    const lines = (['WT', 'SMM', 'BFM', 'TBW'] as const).map((code) => ({
      text: texts[code],
      amount: `${values[code].toFixed(1)} kg`,
    }));
    const subtitle = `${athlete.firstname} ${athlete.lastname} – ${day}`;
    return {
      id: `${day.replaceAll('-', '')}181500`,
      userData: { ...values, report: publishPdf(world, texts.title, subtitle, lines) },
    };
  });
});

/** Max is linked to the analyser too, but has never stepped on it. */
const isLinked = ({ hasHistory, email }: Athlete) => hasHistory || email === 'max@club.test';

/**
 * A linked member without history passes and gets an empty list: the search answers [], while any
 * report ends in the 404 for BodyReport.
 */
const requireAnalyses = (world: World, athlete: Athlete, club: Club) =>
  isLinked(athlete) && club.record.bodyProvider.length > 0
    ? analysesOf(world, athlete, club)
    : refuse(404, { restCode: 'clientInbodyLinkNotFound' });

export const bodyReport = (world: World) =>
  new Hono<ClubEnv>()
    .get('/bodyReportDateTimeSearch', (c) => {
      const club = requireOwnClub(world, c.var.athlete, c.req.query('clubId'));
      return c.json(requireAnalyses(world, c.var.athlete, club).map(({ id }) => id));
    })
    .get('/bodyReport', (c) => {
      const club = requireOwnClub(world, c.var.athlete, c.req.query('clubId'));
      const { userData } =
        requireAnalyses(world, c.var.athlete, club).find(
          ({ id }) => id === c.req.query('reportId'),
        ) ?? refuse(404, { resource: { type: 'BodyReport' } });
      return c.json({ userData });
    });
