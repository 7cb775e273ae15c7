import { apiPath } from '@/app/http/apiPath';
import { queryRecord } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';

/** Whether the member's subscription at the club includes the nutrition area. */
export const accessGrantedNutritionGet = (clubId: string): RequestPair<{ hasAccess?: unknown }> =>
  queryRecord(apiPath('accessGranted', { clubId, targetedAccessGranted: 'nutrition' }));
