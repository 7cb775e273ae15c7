type Value = string | number | boolean;
type Query = Record<string, Value | null | undefined>;

// A list of ids stays readable: "class?club=12,34".
const encode = (value: Value) => encodeURIComponent(value).replaceAll('%2C', ',');

/**
 * The path of a request. Every part is encoded, since an id may come from a link that anybody can
 * write: `apiPath('booking', id, { clubId })` asks for nothing but a booking.
 */
export function apiPath(...parts: [...Value[], Value | Query]): string {
  const last = parts.at(-1);
  const query = typeof last === 'object' ? last : undefined;
  const segments = (query ? parts.slice(0, -1) : parts) as Value[];
  const path = segments.map(encode).join('/');
  if (!query) return path;
  const fields = Object.entries(query).filter(([, value]) => value !== undefined && value !== null);
  return `${path}?${fields.map(([name, value]) => `${encode(name)}=${encode(value as Value)}`).join('&')}`;
}

/** A path of which "." or ".." is a segment would end up at another address than it names. */
export const leavesItsFolder = (path: string): boolean =>
  (path.split('?')[0] ?? '').split('/').some((segment) => /^(\.|%2e){1,2}$/i.test(segment));
