import { getApplicationId } from '@/platform/device';
import { config } from './config';
import type { Edition } from './editions';

let runningEdition: Partial<Edition> | undefined;

const getRunningEdition = (): Partial<Edition> => {
  runningEdition ??= config.bundleConfig[getApplicationId()] ?? {};
  return runningEdition;
};

/**
 * One setting of the running edition, or `defaultValue` as it stands when the edition has none.
 * `transform` brings the edition's own value into the default's form (an address into a picture).
 */
export function getBundleConfigValue<Name extends keyof Edition, Result = Edition[Name]>(
  name: Name,
  defaultValue: Result,
  transform?: (value: NonNullable<Edition[Name]>) => Result,
): Result {
  const edition = getRunningEdition();
  const value = Object.hasOwn(edition, name) ? edition[name] : undefined;
  if (value === undefined || value === null) return defaultValue;
  return transform ? transform(value) : (value as Result);
}
