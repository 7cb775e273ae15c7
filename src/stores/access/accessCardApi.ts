import { apiPath } from '@/app/http/apiPath';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

/** The member's identifier in the club's access control. Kept whole, whatever else it holds. */
export type ResamaniaIdentificator = {
  /** "deciplus" and "sportigo" bring their code along; for all others the app signs one. */
  provider?: string;
  /** Where the provider keeps the member. The fourth part of the path is the member's id. */
  '@id'?: string;
  number?: string | number;
  /** Share of the window's width that the code takes. */
  barcodeRecommendedSize?: number;
  qrcodeValue?: string;
  /** The code may only be shown when it has just been fetched. */
  noCache?: boolean;
  /** How long a fetched code lasts, in milliseconds. */
  TTL?: number;
  value?: string;
};

/** Resolves with a record, or with something else when the member has no access card. */
export const getAccessCardToken = (
  clubId: string,
  installationId?: string | null,
): RequestPair<unknown> =>
  initQueryManager().queryJSON(
    apiPath('accessCardTokenGet', { clubId, installationId: installationId || undefined }),
    {},
    { handleError: true },
  );

/** Asks the club to open the door whose code has been scanned. A 409 denies it. */
export const accessCheckPost = (qrUiid: string, clubId: string): RequestPair<Response> =>
  initQueryManager().query(apiPath('accessCheck'), { method: 'POST', body: { qrUiid, clubId } });
