import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { CrashReporter } from '@/app/CrashReporter';
import { createSharedValue } from '@/app/events';
import { apiPath } from '@/app/http/apiPath';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { initStorageManager } from '@/app/StorageManager';
import { isRecord } from '@/app/validation';

const storage = initStorageManager();

/** What the member's access code carries, and how to show it. */
export type AccessQrValue = {
  qrcodeValue: string;
  barcodeRecommendedSize?: number;
  noCache?: boolean;
  TTL?: number;
};

const toIdentificator = (value: unknown): ResamaniaIdentificator | null =>
  isRecord(value) ? value : null;

/** The identifier that opens the door without network. Null when there is none; never rejects. */
export async function getResamaniaIdentificator(): Promise<ResamaniaIdentificator | null> {
  try {
    return toIdentificator(JSON.parse((await storage.getResamaniaIdentificator()) ?? 'null'));
  } catch {
    return null;
  }
}

const setResamaniaIdentificator = (record: ResamaniaIdentificator | null): Promise<void> =>
  record
    ? storage.setResamaniaIdentificator(JSON.stringify(record))
    : storage.deleteResamaniaIdentificator();

const signOuts = createSharedValue(0);
let latestClubId: string | null = null;

/** Calls `listener` whenever the identifier is forgotten. Returns a function that unsubscribes. */
export const followForgottenIdentificator = signOuts.subscribe;

/** At sign-out: nobody who comes next may open the door in the member's name. */
export function forgetResamaniaIdentificator(): Promise<void> {
  signOuts.set(signOuts.get() + 1);
  return setResamaniaIdentificator(null);
}

/**
 * Fetches and keeps the member's identifier. A refusal leaves the kept one as it is, and so do a
 * record without a code and a response after a sign-out or after the next club has been asked.
 */
export async function setupResamaniaIdentificator(
  clubId: string,
  installationId?: string | null,
): Promise<ResamaniaIdentificator | null> {
  const signOutsBefore = signOuts.get();
  latestClubId = clubId;
  const answer = await getAccessCardToken(clubId, installationId)[0];
  if (signOuts.get() !== signOutsBefore || clubId !== latestClubId) return null;
  const record = toIdentificator(answer);
  if (record && !givesCode(record)) return null;
  await setResamaniaIdentificator(record);
  return record;
}

const version = 'QR1';

/** What a QR code holds at most. */
const longestCode = 2000;

const isCode = (value: unknown): value is string =>
  typeof value === 'string' && value !== '' && utf8ToBytes(value).length <= longestCode;

const getMemberId = (path: unknown) => (typeof path === 'string' ? path.split('/')[3] : undefined);

function givesCode(record: ResamaniaIdentificator): boolean {
  if (record.noCache || record.provider === 'deciplus') return isCode(record.qrcodeValue);
  return isCode(record.provider === 'sportigo' ? record.value : getMemberId(record['@id']));
}

/** A text that the door accepts for a short while, signed with the member's number. */
function signQrText({ '@id': path, number }: ResamaniaIdentificator): string {
  const id = getMemberId(path);
  if (!id) throw new Error('The access identifier names no member');
  const t = Math.floor(Date.now() / 1000);
  const message = utf8ToBytes(`${version}+${t}+${id}`);
  const sg = number
    ? bytesToHex(hmac(sha256, utf8ToBytes(String(number)), message)).slice(0, 6)
    : '';
  return JSON.stringify({ id, sg, t, v: version });
}

function getQrValue(record: ResamaniaIdentificator): AccessQrValue {
  const { provider, qrcodeValue = '', noCache, TTL, value = '', barcodeRecommendedSize } = record;
  if (provider === 'deciplus') return { qrcodeValue, noCache, TTL };
  if (provider === 'sportigo') return { qrcodeValue: value };
  return { qrcodeValue: signQrText(record), barcodeRecommendedSize };
}

/** The code to show right now. Null when the member has none; never rejects. */
export async function getResamaniaQRCode(): Promise<AccessQrValue | null> {
  const record = await getResamaniaIdentificator();
  if (!record) return null;
  try {
    const value = getQrValue(record);
    return isCode(value.qrcodeValue) ? value : null;
  } catch (error) {
    CrashReporter.notifyError(Object.assign(error as Error, { origin: 'getResamaniaQRCode' }));
    return null;
  }
}

/** The member's identifier in the club's access control. Kept whole, whatever else it holds. */
type ResamaniaIdentificator = {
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
const getAccessCardToken = (clubId: string, installationId?: string | null): RequestPair<unknown> =>
  initQueryManager().queryJSON(
    apiPath('accessCardTokenGet', { clubId, installationId: installationId || undefined }),
    {},
    { handleError: true },
  );

/** Asks the club to open the door whose code has been scanned. A 409 denies it. */
export const accessCheckPost = (qrUiid: string, clubId: string): RequestPair<Response> =>
  initQueryManager().query(apiPath('accessCheck'), { method: 'POST', body: { qrUiid, clubId } });
