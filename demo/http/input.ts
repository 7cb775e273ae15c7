import type { Context } from 'hono';
import { z } from 'zod';
import { refuse } from './refusal.ts';

/** A short text, such as a name or an id. */
export const text = z.string().max(200);

/** The address of something on the web, never of a script or a file. */
export const webAddress = z.url({ protocol: /^https?$/ }).max(2_000);

/** A field that counts as null when it is missing. */
export const nullOr = <Schema extends z.ZodType>(schema: Schema) => schema.nullable().default(null);

function check<Schema extends z.ZodType>(value: unknown, schema: Schema): z.output<Schema> {
  const result = schema.safeParse(value);
  if (result.success) return result.data;
  const field = result.error.issues[0]?.path.join('.');
  return refuse(422, { reason: 'INVALID_FIELD', restCode: 'fieldInvalid', detail: { field } });
}

/** Returns the checked JSON body, or refuses the request with 400 or 422. */
export async function readBody<Schema extends z.ZodType>(c: Context, schema: Schema) {
  const body = await c.req.json().catch(() => refuse(400, { restCode: 'bodyUnreadable' }));
  return check(body, schema);
}

/** Returns the checked query, or refuses the request with 422. */
export const readQuery = <Schema extends z.ZodType>(c: Context, schema: Schema) =>
  check(c.req.query(), schema);
