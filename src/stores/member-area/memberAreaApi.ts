import { apiPath } from '@/app/http/apiPath';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

const { query, queryFile } = initQueryManager();

/** The path of a resource that the server relays from the club's management service. */
export const memberAreaPath: typeof apiPath = (...parts) => `apiMemberArea/${apiPath(...parts)}`;

/** Resolves with the local path of the file. A download cannot be cancelled. */
export const downloadPdf = async (path: string): Promise<string> =>
  (await queryFile(path, { fileExtension: 'pdf' })).path;

/** The UTC calendar day of a moment, as "YYYY-MM-DD". */
export const utcDay = (moment: Date): string => moment.toISOString().slice(0, 10);

export type ContactResamania = {
  familyName: string;
  givenName: string;
  gender: 'female' | 'male';
  mobile: string;
  /** "YYYY-MM-DD". */
  birthDate?: string;
  address: {
    streetAddress: string;
    postalCode: string;
    addressLocality: string;
    addressCountry: string;
    addressCountryIso: string;
  };
};

/** Resolves when the club's management service knows the member, and rejects otherwise. */
export const contactResamaniaGet = (clubId: string): RequestPair<unknown> =>
  query(memberAreaPath('contact', { clubId }));

/** A refusal names the refused part in its `error`. */
export const contactResamaniaCreate = (
  body: ContactResamania,
  clubId: string,
): RequestPair<unknown> => query(memberAreaPath('contact', { clubId }), { method: 'POST', body });
