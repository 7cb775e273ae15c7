import type { Hono } from 'hono';
import type { ClubEnv } from './http/access.ts';
import type { World } from './world.ts';

/** What one subject adds to the demo club. A key is a path: `booking`, `favorite/course`. */
export type Subject = {
  /** Resources below `/api/mobile/`, for signed-in members. */
  api?: Record<string, (world: World) => Hono<ClubEnv>>;
  /** Pages and files below `/`, open to everybody. */
  pages?: Record<string, (world: World) => Hono>;
};
