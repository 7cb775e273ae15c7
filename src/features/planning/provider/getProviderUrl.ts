import { config } from '@/app/config/config';
import { isIntegratedPlanning } from '@/features/shared/isIntegratedPlanning';

type Provider = string | null | undefined;
type ProviderQuery = { clubId: string; athleteId: string; clientId: string };

/** The address of a provider's page, or null when the app has a screen of its own for it. */
export function getProviderUrl(
  provider: Provider,
  path: string,
  { clubId, athleteId, clientId }: ProviderQuery,
): string | null {
  if (isIntegratedPlanning(provider)) return null;
  const { providerWebDomain, baseURL } = config;
  const site = providerWebDomain
    ? `https://${provider}.${providerWebDomain}/`
    : `${baseURL}provider/`;
  return `${site}${path}?${new URLSearchParams({ clubId, athleteId, clientId })}`;
}

getProviderUrl.seances = (provider: Provider, query: ProviderQuery) =>
  getProviderUrl(provider, 'planningResamania', query);

getProviderUrl.bookings = (provider: Provider, query: ProviderQuery) =>
  getProviderUrl(provider, 'booking', query);
