/*
 * Checks the access card against the door's QR code, once through the camera and once through a
 * chosen picture. Before the browser starts, a worker fixture writes a one-frame film of the code
 * and has Chromium play it as the camera. Only the first test grants the camera permission; the
 * second relies on its absence to get to the picture button.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { encodeQR } from 'qr';
import { clubIdOf } from '../demo/data/clubs.ts';
import { doorCodeOf } from '../demo/subjects/access-card/accessCardSubject.ts';
import { expectToast } from './controls.ts';
import { test as base, expect } from './member.ts';

const side = 480;

/** A film of one frame that shows a QR code, in the raw format that Chromium takes for a camera. */
function filmCode(text: string): Buffer {
  // The border keeps eight light modules around the code, which a reader needs to find its edges.
  const modules = encodeQR(text, 'raw', { border: 8 });
  // Stretches the modules over the frame. With 45 modules, pixel 10 falls in module 0 and pixel
  // 479 in module 44, so the index stays inside the code.
  const moduleAt = (pixel: number) => Math.floor((pixel * modules.length) / side);
  // One byte per pixel, row by row: place 481 is row 1, column 1. 16 is black and 235 white in
  // video range.
  const brightness = Uint8Array.from({ length: side * side }, (_, place) =>
    modules[moduleAt(Math.floor(place / side))][moduleAt(place % side)] ? 16 : 235,
  );
  // The two colour planes hold a quarter of the pixels each, hence half a frame together; 128 is
  // neutral. This needs an even `side`.
  const noColor = Buffer.alloc((side * side) / 2, 128);
  const header = Buffer.from(`YUV4MPEG2 W${side} H${side} F10:1 Ip A1:1 C420jpeg\nFRAME\n`);
  return Buffer.concat([header, brightness, noColor]);
}

/** Has a browser whose camera looks at the entrance of Quai Neuf. */
const test = base.extend({
  launchOptions: [
    async ({ launchOptions }, use) => {
      const folder = mkdtempSync(join(tmpdir(), 'door-'));
      const film = join(folder, 'entrance.y4m');
      writeFileSync(film, filmCode(doorCodeOf(clubIdOf.quaiNeuf, 'entrance')));
      const camera = [
        '--use-fake-device-for-media-stream',
        `--use-file-for-fake-video-capture=${film}`,
      ];
      // Adds to the arguments already set instead of replacing them. The folder may go only after
      // `use` returns, as the browser reads the film until then.
      await use({ ...launchOptions, args: [...(launchOptions.args ?? []), ...camera] });
      rmSync(folder, { recursive: true });
    },
    { scope: 'worker' },
  ],
});

test('the camera reads the door’s code: let in, and refused once the card is gone', async ({
  member,
}) => {
  const { page, press, club } = member;
  await page.context().grantPermissions(['camera']);
  await member.openAs('lea@club.test', 'quaiNeuf');
  await press('Access Card');
  await expectToast(member, 'Access granted');
  // The film goes on showing the same code, so the next reading is refused without another press.
  for (const client of club.world.clients) client.memberNumber = null;
  await expectToast(member, 'Access denied');
});

test('without a camera, a picture from the page of the doors does', async ({ member }) => {
  const { page, press, club } = member;
  await member.openAs('lea@club.test', 'quaiNeuf');
  await press('Access Card');
  await expect(page.getByText('You must allow access to the camera')).toBeVisible();
  const choose = async (buffer: Buffer) => {
    // Starts to wait before the press, or the event could pass unnoticed.
    const chooser = page.waitForEvent('filechooser');
    await press('Choose a picture of the code');
    await (await chooser).setFiles({ name: 'door.gif', mimeType: 'image/gif', buffer });
  };

  await choose(Buffer.from('This is no picture'));
  await expectToast(member, 'No QR code in this picture');
  for (const [door, outcome] of [
    ['staff', 'Access denied'],
    ['entrance', 'Access granted'],
  ]) {
    const address = `http://club.test/doors/${door}-${clubIdOf.quaiNeuf}.gif`;
    await choose(Buffer.from(await (await club.fetch(new Request(address))).arrayBuffer()));
    await expectToast(member, outcome);
  }
});
