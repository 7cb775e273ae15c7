const mask = '********';
const secretFields = new Set([
  'password',
  'code',
  'validationCode',
  'secret',
  'deviceToken',
  'iban',
  'bic',
  'urlPayLink',
]);

/** An uploaded photo, and the person that a new account or an invitation is about. */
const privateFields = new Set(['src', 'user']);

/** A copy without secrets, photos and contacts, for whatever leaves a trace of a request. */
export function maskSecrets<T>(value: T): T {
  if (Array.isArray(value)) return value.map(maskSecrets) as T;
  // The query of a club's link can hold the member's e-mail address and digest.
  if (typeof value === 'string' && /^https?:/i.test(value)) return value.split(/[?#]/)[0] as T;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      secretFields.has(name) || privateFields.has(name) ? mask : maskSecrets(field),
    ]),
  ) as T;
}

/** Password recovery carries its code in the path. */
export const maskRecoveryCode = (path: string): string =>
  path.replace(/(passwordRecovery\/)[^/?]+/, `$1${mask}`);
