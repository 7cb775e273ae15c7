/*
 * Runs the account requests against a demo club that plays the server, to check what becomes of
 * personal data: a photo's address stops working once the photo is replaced or the account
 * deleted, and failed requests leave no private content in the crash trail.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { signIn } from '@test/signIn';
import { expect, test } from 'vitest';
import { crashTrail } from '@/platform/crashTrail';
import { postInvitation } from '@/stores/club/clubApi';
import { avatarUploadCreate, deleteAthlete, patchAthleteData } from './athleteApi';

/**
 * The three leading bytes are the JPEG signature; the readable rest lets a download be told apart
 * by its ending.
 */
const jpeg = (content: string) => `data:image/jpeg;base64,${btoa(`\xff\xd8\xff${content}`)}`;

test('a photo is served until it is replaced, or the account is deleted', async () => {
  const club = createClub();
  await signIn({ club });
  const setPhoto = async (content: string) => {
    const { url } = await avatarUploadCreate('image/jpeg', jpeg(content))[0];
    // The upload only yields an address; this second request makes it the member's photo.
    await patchAthleteData({ avatarURL: url })[0];
    return url;
  };
  const download = (url: string) => club.fetch(new Request(url));

  const first = await setPhoto('first');
  expect(await (await download(first)).text()).toMatch(/first$/);
  const second = await setPhoto('second');
  expect((await download(first)).status).toBe(404);
  expect((await download(second)).status).toBe(200);
  await deleteAthlete('lea@club.test')[0];
  expect((await download(second)).status).toBe(404);
});

test('a failed request tells the crash service of no photo and no friend', async () => {
  const club = createClub();
  await signIn({ club });
  club.faults.offline = true;
  const src = jpeg('my face');
  const friend = { phone: '07700900123', firstname: 'Robin', lastname: null, email: null };
  await expect(avatarUploadCreate('image/jpeg', src)[0]).rejects.toThrow();
  await expect(
    postInvitation({ clubId: clubIdOf.harbourLane }, { ...friend, gender: null, birthdate: null }),
  ).rejects.toThrow();

  const trail = JSON.stringify(crashTrail.breadcrumbs);
  // Proves that both failures were recorded, since an empty trail would pass the checks below
  // without showing anything.
  expect(trail).toMatch(/avatar.*invitation/);
  for (const secret of [src, friend.phone, friend.firstname]) expect(trail).not.toContain(secret);
});
