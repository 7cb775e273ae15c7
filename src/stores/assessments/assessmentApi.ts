import { apiPath } from '@/app/http/apiPath';
import {
  queryDeletion,
  queryList,
  queryRecord,
  queryTexts,
  withId,
} from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';

const { query } = initQueryManager();

/** One dated value, in the unit of its type. */
type Biometric = { id: string; date: string; value: number };
type BiometricBody = Omit<Biometric, 'id'>;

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

export const clientBiometricPatch = (id: string, body: BiometricBody): RequestPair<unknown> =>
  query(apiPath('biometric', id), { method: 'PATCH', body });

export const clientBiometricDelete = (id: string): RequestPair<unknown> =>
  queryDeletion(apiPath('biometric', id));

const getLastValue = (clubId: string, type: BiometricType): RequestPair<number | undefined> =>
  mapAnswer(clientBiometricSearch(clubId, type), (records) => records.at(-1)?.value);

export const clientBiometricGetLastWeight = (clubId: string) => getLastValue(clubId, 'TYPE_WEIGHT');

/** The latest maximum heart rate. */
export const clientBiometricGetLastFCM = (clubId: string) => getLastValue(clubId, 'TYPE_FCM');

/** What a member can log. Screens take the label and the unit that they show from the catalog. */
const biometricsTypes = [
  { name: 'TYPE_WEIGHT', unit: 'kg' },
  { name: 'TYPE_WATER', unit: '%' },
  { name: 'TYPE_MEASURE_THIGH_LEFT', unit: 'cm' },
  { name: 'TYPE_MEASURE_THIGH_RIGHT', unit: 'cm' },
  { name: 'TYPE_MEASURE_BICEPS_LEFT', unit: 'cm' },
  { name: 'TYPE_MEASURE_BICEPS_RIGHT', unit: 'cm' },
  { name: 'TYPE_MEASURE_CHEST', unit: 'cm' },
  { name: 'TYPE_MUSCLE', unit: '%' },
  { name: 'TYPE_MEASURE_BELLY', unit: 'cm' },
  { name: 'TYPE_FAT', unit: '%' },
  { name: 'TYPE_MEASURE_WAIST', unit: 'cm' },
  { name: 'TYPE_MEASURE_SHOULDERS', unit: 'cm' },
  { name: 'TYPE_FCM', unit: 'pulsation/min' },
] as const;

export type BiometricType = (typeof biometricsTypes)[number]['name'];
export type MeasureType = Extract<BiometricType, `TYPE_MEASURE_${string}`>;

/** The types that are taken with a tape measure. */
export const measureTypes = biometricsTypes
  .map(({ name }) => name)
  .filter((name): name is MeasureType => name.startsWith('TYPE_MEASURE_'));

/** The member's assessment data in one club. */
export type FormReport = {
  /** Whole centimetres. */
  height?: number | null;
  /** 0, 1 or 2, from the least to the most active. */
  activity?: number | null;
  notes?: string | null;
};

/** The server may send the height as a text. */
function readHeight(height: FormReport['height']): FormReport['height'] {
  if (height === undefined || height === null) return height;
  const centimetres = Number.parseInt(String(height), 10);
  return Number.isNaN(centimetres) ? undefined : centimetres;
}

export const formReportGet = (clubId: string): RequestPair<FormReport> =>
  mapAnswer(
    queryRecord<FormReport>(apiPath('formReport', clubId), {}, { optionalTexts: ['notes'] }),
    (report) => ({
      ...report,
      height: readHeight(report.height),
    }),
  );

export const formReportPatch = (clubId: string, body: FormReport): RequestPair<unknown> =>
  query(apiPath('formReport', clubId), { method: 'PATCH', body });

/** One analysis, by the analyser's field codes. Any of them may be missing. */
export type UserData = Record<string, unknown>;
type BodyReport = { userData?: UserData | null };

/** The ids of the member's analyses. Each is also its date: "YYYYMMDDHHmmss". */
export const getInBodyDateTimesSearch = (clubId: string): RequestPair<string[]> =>
  queryTexts(apiPath('bodyReport', 'bodyReportDateTimeSearch', { clubId }));

export const getInbodyReport = (reportId: string, clubId: string): RequestPair<BodyReport> =>
  queryRecord(apiPath('bodyReport', 'bodyReport', { clubId, reportId }));

/** Where a member books an assessment with a coach. */
type BookingLink = { id: string; title?: string | null; link?: string | null };
/** A file that the club has attached to the member's assessment. */
export type AttachedDocument = { id: string; name?: string | null; url?: string | null };

export const bilanBookinkLinks = (clubId: string): RequestPair<BookingLink[]> =>
  queryList<BookingLink>(
    apiPath('bookingBilanLink', { clubId }),
    {},
    { optionalTexts: ['title', 'link'] },
  );

export const reportSearch = (clubId: string): RequestPair<AttachedDocument[]> =>
  queryList<AttachedDocument>(
    apiPath('report', { clubId }),
    {},
    { optionalTexts: ['name', 'url'] },
  );
