/*
 * Takes a photo as a base64 data URL, keeps its bytes in memory per world, and serves them by file
 * name. Uploading does not make a photo the member's avatar: the answer holds an address, and the
 * profile has to be changed to it afterwards.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody } from '../../http/input.ts';
import { ownAddress } from '../../http/ownAddress.ts';
import { refuse } from '../../http/refusal.ts';
import { newId } from '../../kit/ids.ts';
import { perWorld } from '../../kit/state.ts';
import type { World } from '../../world.ts';

const fileType = 'image/jpeg';
const dataPrefix = `data:${fileType};base64,`;
/**
 * Written as a string with one character per byte, the form in which `atob` returns the upload.
 */
const jpegMark = '\xff\xd8\xff';

/** By file name. */
const photosOf = perWorld(
  () => new Map<string, { athleteId: string; bytes: Uint8Array<ArrayBuffer> }>(),
);

/** Deletes a member's photos, except for the one at `keptUrl`. */
export function removePhotos(world: World, athleteId: string, keptUrl?: string | null): void {
  const photos = photosOf(world);
  for (const [name, photo] of photos) {
    // Without `keptUrl` the `endsWith` part is undefined, so each photo of this member goes.
    if (photo.athleteId === athleteId && !keptUrl?.endsWith(name)) photos.delete(name);
  }
}

const upload = z.object({
  file: z.object({
    fileType: z.literal(fileType),
    src: z
      .string()
      .startsWith(dataPrefix)
      .transform((src) => src.slice(dataPrefix.length))
      .pipe(z.base64()),
  }),
});

export const avatar = (world: World) =>
  new Hono<ClubEnv>().post('/', async (c) => {
    const content = atob((await readBody(c, upload)).file.src);
    if (!content.startsWith(jpegMark)) return refuse(422, { restCode: 'pictureUnreadable' });
    const { id, avatarURL } = c.var.athlete;
    // Clears earlier uploads that never became the avatar. The current one stays, as the profile
    // still points to it.
    removePhotos(world, id, avatarURL);
    const name = `${newId()}.jpg`;
    const bytes = Uint8Array.from(content, (character) => character.charCodeAt(0));
    photosOf(world).set(name, { athleteId: id, bytes });
    return c.json({ url: ownAddress(`avatars/${name}`) }, 201);
  });

export const avatars = (world: World) =>
  new Hono().get('/:name', (c) => {
    const photo = photosOf(world).get(c.req.param('name'));
    return photo ? c.body(photo.bytes, 200, { 'Content-Type': fileType }) : c.notFound();
  });
