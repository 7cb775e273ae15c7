import { getApplicationId } from '@/platform/device';
import { getHomeServer } from '@/platform/homeServer';
import { type Edition, listEditions } from './editions';
import { appVersion } from './version';

type Config = {
  appVersion: string;
  /** Custom views are asked for without any cache. */
  testingVersion: boolean;
  /** Ends in "/". */
  baseURL: string;
  localStorageRootKey: string;
  /** Key of the crash-reporting service; without one, reports stay on the device. */
  bugSnapKey: string | undefined;
  bugSnapReleaseStage: string | null;
  bundleConfig: Record<string, Edition>;
  /** Salt of the links that open the member area. Without one, no such link is accepted. */
  memberAreaSecret: string;
  /** Holds the pages of providers without a planning in the app. Without one, the server does. */
  providerWebDomain: string | undefined;
  /** Host of the site whose "/success" and "/failed" end a payment on a web page. */
  mobileSiteHost: string;
  /** Web address of the store from which the app is updated. */
  storeURL: string;
  googleAutoCompleteURL: string;
  googleAutoCompleteKey: string;
};

const baseURL = process.env.EXPO_PUBLIC_BASE_URL ?? getHomeServer();

/** Settings of the build. Those that depend on where it runs come from the build's environment. */
export const config: Config = {
  appVersion,
  testingVersion: process.env.EXPO_PUBLIC_TESTING_VERSION === 'true',
  baseURL,
  localStorageRootKey: process.env.EXPO_PUBLIC_STORAGE_ROOT_KEY ?? 'vl-prod',
  bugSnapKey: process.env.EXPO_PUBLIC_CRASH_KEY,
  bugSnapReleaseStage: process.env.EXPO_PUBLIC_RELEASE_STAGE ?? null,
  bundleConfig: listEditions(baseURL),
  memberAreaSecret: process.env.EXPO_PUBLIC_MEMBER_AREA_SECRET ?? '',
  providerWebDomain: process.env.EXPO_PUBLIC_PROVIDER_WEB_DOMAIN,
  mobileSiteHost: process.env.EXPO_PUBLIC_MOBILE_SITE_HOST ?? baseURL.split('/')[2],
  storeURL: process.env.EXPO_PUBLIC_STORE_URL ?? 'https://play.google.com/',
  googleAutoCompleteURL: process.env.EXPO_PUBLIC_PLACES_URL ?? `${baseURL}places`,
  googleAutoCompleteKey: process.env.EXPO_PUBLIC_PLACES_KEY ?? '',
};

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
