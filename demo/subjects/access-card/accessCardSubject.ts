/*
 * Covers both ways through a club's door. `accessCard` gives the phone what the door reads, while
 * `doors` shows the codes that a phone reads off the door and `accessCheck` judges such a code.
 * These last two store no codes: both derive them with `doorCodeOf`, which therefore has to give
 * the same text for the same club and door each time.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { encodeQR } from 'qr';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { page } from '../../http/page.ts';
import { refuse } from '../../http/refusal.ts';
import { idOf } from '../../kit/ids.ts';
import type { Subject } from '../../subject.ts';
import { findClient, findClub, type World } from '../../world.ts';

const codeLifetimeInMs = 60_000;

/** What the doors of a club know a member by. */
const accessCard = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) => {
    const { clubId = '', installationId } = c.req.query();
    const installation = world.installations.get(installationId ?? '');
    // An id that finds no installation is let through; one that belongs to another member is
    // refused.
    if (installation && installation.athleteId !== c.var.athlete.id) {
      return refuse(403, { resource: { type: 'InstallationId' } });
    }
    const client = findClient(world, c.var.athlete.id, clubId);
    if (!client?.memberNumber || client.isRestrictedAccess) {
      return refuse(404, { resource: { type: 'BadIdentificator' } });
    }
    const { clientId, memberNumber } = client;
    // Rounding down holds the code still within a minute: 59999 ms gives slot 0, 60000 ms gives
    // slot 1.
    const slot = Math.floor(world.now() / codeLifetimeInMs);
    switch (findClub(world, clubId)?.doors) {
      case 'signed':
        return c.json({
          '@id': `/doors/members/${clientId}`,
          number: memberNumber,
          barcodeRecommendedSize: 0.6,
        });
      case 'deciplus':
        return c.json({
          provider: 'deciplus',
          qrcodeValue: `${memberNumber}-${slot}`,
          noCache: true,
          TTL: codeLifetimeInMs,
        });
      case 'sportigo':
        return c.json({ provider: 'sportigo', value: `SP${memberNumber}` });
      default:
        return c.body(null, 204);
    }
  });

/**
 * `as const` keeps the door names as literals, and `doorCodeOf` takes its parameter type from
 * them. A new entry here gets a sign, but `accessCheck` still opens the entrance alone.
 */
const doorList = [
  { door: 'entrance', title: 'Entrance', note: 'Opens for every member of the club.' },
  { door: 'staff', title: 'Staff room', note: 'Stays shut for members.' },
] as const;

/** The text of the QR code that is fixed to a door. */
export const doorCodeOf = (clubId: string, door: (typeof doorList)[number]['door']): string =>
  idOf('door', clubId, door);

export const accessCheck = (world: World) =>
  new Hono<ClubEnv>().post('/', async (c) => {
    const { qrUiid, clubId } = await readBody(c, z.object({ qrUiid: z.string(), clubId: text }));
    const club = requireOwnClub(world, c.var.athlete, clubId);
    const client = findClient(world, c.var.athlete.id, clubId);
    // The staff room's code does not match here, so it ends in the same 409 as a wrong text or a
    // club with other doors.
    const isEntrance = club.doors === 'sportigo' && qrUiid === doorCodeOf(clubId, 'entrance');
    const mayEnter = client?.memberNumber && !client.isRestrictedAccess;
    return isEntrance && mayEnter ? c.body(null, 204) : refuse(409, { restCode: 'accessDenied' });
  });

/** The codes on the doors: to hold a camera to, or to save as a picture. */
export function doors(world: World) {
  // Worked out once, when `doors` is called, and shared by both routes. A club that joins the list
  // later gets no sign.
  const signs = world.clubs
    .filter((club) => club.doors === 'sportigo')
    .flatMap(({ record }) =>
      doorList.map(({ door, title, note }) => ({
        title: `${record.name} · ${title}`,
        note,
        code: doorCodeOf(record.id, door),
        file: `${door}-${record.id}.gif`,
      })),
    );
  return new Hono()
    .get('/', (c) => {
      const content = signs.map(
        ({ title, note, file }) => html`<h2>${title}</h2>
          <p>${note} <a href="/doors/${file}" download>Save the picture</a></p>
          <img src="/doors/${file}" alt="QR code" width="264" style="margin-bottom: 30vh">`,
      );
      return c.html(page('Doors', content));
    })
    .get('/:file', (c) => {
      const sign = signs.find(({ file }) => file === c.req.param('file'));
      if (!sign) return c.notFound();
      // The border counts in modules and is scaled along: a code of 25 modules a side becomes (25
      // + 2 × 4) × 8 = 264 pixels, the width the page shows it at.
      const picture = new Uint8Array(encodeQR(sign.code, 'gif', { scale: 8, border: 4 }));
      return c.body(picture, 200, { 'Content-Type': 'image/gif' });
    });
}

export const accessCardSubject: Subject = {
  api: { accessCardTokenGet: accessCard, accessCheck },
  pages: { doors },
};
