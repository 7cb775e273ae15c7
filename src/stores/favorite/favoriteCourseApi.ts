/*
 * Lists, adds and removes the member's favourite classes, with the id in the body when adding and
 * in the address when deleting.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';

const { query } = initQueryManager();

/**
 * The id may be null or missing, so a reader has to drop such entries.
 */
export const favoriteCourseSearch = (): RequestPair<{ courseTemplateId?: string | null }[]> =>
  queryList(apiPath('favorite', 'course'));

export const favoriteCoursePost = (courseTemplateId: string): RequestPair<Response> =>
  query(apiPath('favorite', 'course'), { method: 'POST', body: { courseTemplateId } });

export const favoriteCourseDelete = (courseTemplateId: string): RequestPair<Response> =>
  query(apiPath('favorite', 'course', { courseTemplateId }), { method: 'DELETE' });
