import type { Context } from 'hono';
import { refuse } from './refusal.ts';

/** Answers with the checked value, refuses any other; `name` says which field it was. */
export type Rule<Value> = (value: unknown, name: string) => Value;

const refuseField = (name: string): never =>
  refuse(422, { reason: 'INVALID_FIELD', restCode: 'fieldInvalid', detail: { field: name } });

export const text =
  ({ min = 0, max = 200 } = {}): Rule<string> =>
  (value, name) =>
    typeof value === 'string' && value.length >= min && value.length <= max
      ? value
      : refuseField(name);

export const flag: Rule<boolean> = (value, name) =>
  typeof value === 'boolean' ? value : refuseField(name);

export const wholeNumber =
  (min: number, max: number): Rule<number> =>
  (value, name) =>
    Number.isInteger(value) && Number(value) >= min && Number(value) <= max
      ? Number(value)
      : refuseField(name);

export const oneOf =
  <const Value extends string>(...values: Value[]): Rule<Value> =>
  (value, name) =>
    values.find((candidate) => candidate === value) ?? refuseField(name);

const isoDate = /^(\d{4}-\d\d-\d\d)(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)?)?$/;
const dayInMs = 24 * 3_600_000;

/** Date.parse takes 31 February for a day in March. */
const isDay = (day: string) =>
  !Number.isNaN(Date.parse(day)) && new Date(Date.parse(day)).toISOString().startsWith(day);

/** A day of birth: from 1900 until today, which begins earlier elsewhere. */
export const birthdate =
  (now: number): Rule<string> =>
  (value, name) => {
    const date = text({ max: 40 })(value, name);
    const [, day = ''] = isoDate.exec(date) ?? [];
    const time = isDay(day) ? Date.parse(date) : Number.NaN;
    return time >= Date.UTC(1900, 0, 1) && time <= now + dayInMs ? date : refuseField(name);
  };

/** The address of something on the web, never of a script or a file. */
export const webAddress: Rule<string> = (value, name) => {
  const address = text({ max: 2_000 })(value, name);
  return URL.canParse(address) && /^https?:$/.test(new URL(address).protocol)
    ? address
    : refuseField(name);
};

/** A field that may be missing or null counts as null. */
export const nullOr =
  <Value>(rule: Rule<Value>): Rule<Value | null> =>
  (value, name) =>
    value === undefined || value === null ? null : rule(value, name);

export const optional =
  <Value>(rule: Rule<Value>): Rule<Value | undefined> =>
  (value, name) =>
    value === undefined ? undefined : rule(value, name);

export const listOf =
  <Value>(rule: Rule<Value>, max = 50): Rule<Value[]> =>
  (value, name) =>
    Array.isArray(value) && value.length <= max
      ? value.map((entry, index) => rule(entry, `${name}.${index}`))
      : refuseField(name);

/** A record of exactly these fields: whatever else was sent is left out. */
export const record =
  <Fields extends Record<string, Rule<unknown>>>(
    fields: Fields,
  ): Rule<{ [Name in keyof Fields]: ReturnType<Fields[Name]> }> =>
  (value, name) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) refuseField(name);
    const entries = Object.entries(fields).map(([key, rule]) => [
      key,
      rule((value as Record<string, unknown>)[key], name ? `${name}.${key}` : key),
    ]);
    return Object.fromEntries(entries.filter(([, checked]) => checked !== undefined));
  };

export async function readBody<Value>(c: Context, rule: Rule<Value>): Promise<Value> {
  const body = await c.req.json().catch(() => refuse(400, { restCode: 'bodyUnreadable' }));
  return rule(body, '');
}
