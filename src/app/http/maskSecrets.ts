import { isRecord } from '@/app/validation';

const mask = '********';
const secretParams = new Set(['code', 'secret', 'urlPayLink', 'mandate', 'workoutReportData']);

/** A route's parameters for a crash report, without secrets and what the member has entered. */
export function maskSecrets<T>(value: T): T {
  if (Array.isArray(value)) return value.map(maskSecrets) as T;
  // The query of a club's link can hold the member's e-mail address and digest.
  if (typeof value === 'string' && /^https?:/i.test(value)) return value.split(/[?#]/)[0] as T;
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      secretParams.has(name) ? mask : maskSecrets(field),
    ]),
  ) as T;
}

function maskValues(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(maskValues);
  if (!isRecord(value)) return mask;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, maskValues(field)]),
  );
}

/**
 * A request's body for a crash report: the names of its fields. What the member has entered may be
 * a password, a weight or the answers to a questionnaire. Only the address of a sign-in stays, as
 * the report names its member by it.
 */
export function maskBody(body: unknown): unknown {
  if (!isRecord(body)) return undefined;
  const masked = maskValues(body);
  return typeof body.email === 'string' ? Object.assign({}, masked, { email: body.email }) : masked;
}

/** Password recovery carries its code in the path. */
export const maskRecoveryCode = (path: string): string =>
  path.replace(/(passwordRecovery\/)[^/?]+/, `$1${mask}`);
