/*
 * Checks, keeps and serves the photos of reports. The base64 part of a data URL is kept under the
 * full address that also goes into the report, and is decoded when it is requested. Storing and
 * reading both go through `addressOf`, and the keys match only as long as they do.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { ownAddress } from '../../../http/ownAddress.ts';
import { newId } from '../../../kit/ids.ts';
import { perWorld } from '../../../kit/state.ts';
import type { World } from '../../../world.ts';
import type { Report } from './report.ts';

const dataStart = /^data:image\/[a-z]+;base64,/;

/**
 * The prefix goes before the length is checked, as only the data must come in groups of four
 * characters.
 */
export const coverFileSchema = z.object({
  fileType: z.enum(['image/jpeg', 'image/png', 'image/webp']),
  src: z
    .string()
    .regex(dataStart)
    .transform((src) => src.replace(dataStart, ''))
    .refine((data) => data.length % 4 === 0 && /^[A-Za-z0-9+/]+={0,2}$/.test(data)),
});

type CoverFile = z.output<typeof coverFileSchema>;

const filesOf = perWorld(() => new Map<string, CoverFile>());
const addressOf = (name: string) => ownAddress(`workout-covers/${name}`);

/** Replaces or removes a report's photo. Each one gets a new address that nobody can guess. */
export function setCover(world: World, report: Report, file: CoverFile | null): void {
  // Must happen while the report still holds the old address. A picture that was not uploaded has
  // no entry, so nothing is deleted.
  filesOf(world).delete(report.coverImage ?? '');
  report.coverImage = undefined;
  if (!file) return;
  report.coverImage = addressOf(newId());
  filesOf(world).set(report.coverImage, file);
}

export const workoutCovers = (world: World) =>
  new Hono().get('/:name', (c) => {
    const file = filesOf(world).get(addressOf(c.req.param('name')));
    if (!file) return c.notFound();
    // `atob` gives one character for each byte, with a code from 0 to 255.
    const bytes = Uint8Array.from(atob(file.src), (character) => character.charCodeAt(0));
    return c.body(bytes, 200, { 'Content-Type': file.fileType });
  });
