import { createClub } from '../../demo/club.ts';
import { nodeAssets } from '../../demo/nodeAssets.ts';
import { storeSession, toEntries } from '../storeSession.ts';
import type { Answers, Round } from './Round.ts';

/** Every round and journey starts on the same Wednesday morning, so that it finds the same classes. */
export const startTime = Date.parse('2026-03-11T10:10:00+01:00');
export const timeZone = 'Europe/Paris';

export type RoundClub = Awaited<ReturnType<typeof openClub>>;

/** A new demo club for a round, and what the member's device holds at its start. */
export async function openClub(round: Round, now: () => number) {
  const club = createClub({ now, assets: nodeAssets });
  const session = round.member ? await storeSession(club, round.member, round.club) : [];
  Object.assign(club.faults, round.faults);
  const answers: Answers = { ...round.answers };

  async function fetch(request: Request): Promise<Response> {
    const { pathname, search } = new URL(request.url);
    const asked = `${request.method} ${pathname.replace('/api/mobile/', '')}${search}`;
    const [, answer] =
      Object.entries(answers).findLast(
        ([start, answer]) =>
          answer && asked.startsWith(start) && !/\w/.test(asked.charAt(start.length)),
      ) ?? [];
    if (!answer) return club.fetch(request);
    const { status, body } = answer;
    return body === undefined ? new Response(null, { status }) : Response.json(body, { status });
  }

  const stored = [...session, ...toEntries(round.stored ?? {})];
  return { fetch, answers, faults: club.faults, stored, secured: toEntries(round.secured ?? {}) };
}
