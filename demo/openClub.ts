import { type ClubOptions, createClub } from './club.ts';
import { demoPassword } from './data/members.ts';

type Ask = { body?: unknown; token?: string | null; headers?: Record<string, string> };

/** For tests: a club whose clock stands at a Monday morning, and a client of its API. */
export function openClub(options: ClubOptions = {}) {
  const clock = { now: Date.UTC(2030, 4, 6, 10) };
  const club = createClub({ now: () => clock.now, ...options });

  /** Sends a request such as "GET athlete/me". */
  async function ask(line: string, { body, token, headers = {} }: Ask = {}) {
    const [method, path] = line.split(' ');
    const response = await club.fetch(
      new Request(`http://club.test/api/mobile/${path}`, {
        method,
        headers: token ? { Authorization: `Bearer ${token}`, ...headers } : headers,
        body: body === undefined ? undefined : JSON.stringify(body),
      }),
    );
    const text = await response.text();
    return {
      status: response.status,
      headers: response.headers,
      body: text ? JSON.parse(text) : undefined,
    };
  }

  const signIn = async (email: string, password = demoPassword) =>
    (await ask('POST session', { body: { email, password } })).headers.get('set-authorization');

  /** Signs a member in and returns a function that sends their requests. */
  async function as(email: string) {
    const token = await signIn(email);
    return (line: string, body?: unknown) => ask(line, { token, body });
  }

  return { club, clock, ask, signIn, as, lastCode: () => club.mails.at(-1)?.code ?? '' };
}
