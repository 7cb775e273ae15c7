/*
 * Reads and writes the member's dated measurements, one type and one club at a time.
 * `clientBiometricSearch` cleans and sorts the series, and the getters of the latest weight and
 * heart rate take the end of that same series, so they depend on its order.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryList, queryRecord, withId } from '@/app/http/checkedQueries';
import { mapAnswer } from '@/app/http/mapAnswer';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import type { BiometricType } from './biometricsTypes';

const { query } = initQueryManager();

/** One dated value, in the unit of its type. */
type Biometric = { id: string; date: string; value: number };
type BiometricBody = Omit<Biometric, 'id'>;

/**
 * Gives NaN for a missing or unreadable date. The search filters such records out before it sorts,
 * since a NaN in the comparison would leave the order undefined.
 */
const timeOf = ({ date }: Biometric) => Date.parse(date);

/** Oldest first. A record without a date or a value has no place in the series and is left out. */
export const clientBiometricSearch = (
  clubId: string,
  type: BiometricType,
): RequestPair<Biometric[]> =>
  mapAnswer(queryList<Biometric>(apiPath('biometric', { clubId, type }), {}, withId), (records) =>
    records
      .filter((record) => Number.isFinite(timeOf(record)) && Number.isFinite(record.value))
      .sort((one, other) => timeOf(one) - timeOf(other)),
  );

export const clientBiometricPost = (
  body: BiometricBody & { clubId: string; type: BiometricType },
): RequestPair<Biometric> => queryRecord(apiPath('biometric'), { method: 'POST', body });

/**
 * Changes the date and the value. The body has no place for the type or the club, which are given
 * on creation.
 */
export const clientBiometricPatch = (id: string, body: BiometricBody): RequestPair<unknown> =>
  query(apiPath('biometric', id), { method: 'PATCH', body });

export const clientBiometricDelete = (id: string): RequestPair<unknown> =>
  query(apiPath('biometric', id), { method: 'DELETE' });

/**
 * Takes the last record because the series runs from oldest to newest, and gives undefined when it
 * is empty. Of two records with the same date, the one that the server lists later wins, as the
 * sort is stable.
 */
const getLastValue = (clubId: string, type: BiometricType): RequestPair<number | undefined> =>
  mapAnswer(clientBiometricSearch(clubId, type), (records) => records.at(-1)?.value);

export const clientBiometricGetLastWeight = (clubId: string) => getLastValue(clubId, 'TYPE_WEIGHT');

/** The latest maximum heart rate. */
export const clientBiometricGetLastFCM = (clubId: string) => getLastValue(clubId, 'TYPE_FCM');
