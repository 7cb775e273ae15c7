import { sign, verify } from 'hono/jwt';

const lifetimeInSeconds = 30 * 24 * 3_600;

export type Session = { id: string; athleteId: string };
type Account = { id: string; passwordChanges: number };
export type Sessions<Athlete extends Account> = ReturnType<typeof createSessions<Athlete>>;

/** The sessions of signed-in members. Each lives in its token; only ended ones are kept here. */
export function createSessions<Athlete extends Account>(
  now: () => number,
  findAthlete: (id: string) => Athlete | undefined,
  key: string,
) {
  const ended = new Set<string>();
  const nowInSeconds = () => Math.floor(now() / 1_000);

  return {
    begin: ({ id, passwordChanges }: Athlete): Promise<string> =>
      sign(
        {
          athleteId: id,
          jti: crypto.randomUUID(),
          passwordChanges,
          iat: nowInSeconds(),
          exp: nowInSeconds() + lifetimeInSeconds,
        },
        key,
        'HS256',
      ),
    /** The member and the session of a token that this club gave out and that still counts. */
    async find(token: string): Promise<{ session: Session; athlete: Athlete } | undefined> {
      // The club's own clock judges the times.
      const trust = { alg: 'HS256', exp: false, iat: false, nbf: false } as const;
      const claims = await verify(token, key, trust).catch(() => undefined);
      if (!claims?.exp || claims.exp <= nowInSeconds()) return undefined;
      const session = { id: String(claims.jti), athleteId: String(claims.athleteId) };
      const athlete = findAthlete(session.athleteId);
      if (!athlete || ended.has(session.id)) return undefined;
      return claims.passwordChanges === athlete.passwordChanges ? { session, athlete } : undefined;
    },
    end: (session: Session): void => void ended.add(session.id),
  };
}
