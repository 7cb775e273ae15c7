import { apiPath } from '@/app/http/apiPath';
import { queryRecord } from '@/app/http/checkedQueries';
import { mapAnswer } from '@/app/http/mapAnswer';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

const { query } = initQueryManager();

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
  mapAnswer(queryRecord<FormReport>(apiPath('formReport', clubId)), (report) => ({
    ...report,
    height: readHeight(report.height),
  }));

export const formReportPatch = (clubId: string, body: FormReport): RequestPair<unknown> =>
  query(apiPath('formReport', clubId), { method: 'PATCH', body });
