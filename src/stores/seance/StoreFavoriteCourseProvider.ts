/*
 * Keeps the ids of the member's favourite classes and changes them on the server. Each change
 * hands the slot three things: the request, a test that tells whether a list already reflects the
 * change, and a function that applies it to the held list.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { createStore } from '@/stores/createStore';

const { query } = initQueryManager();

type Favorite = { courseTemplateId?: string | null };

const favoriteCourseSearch = (): RequestPair<Favorite[]> =>
  queryList<Favorite>(apiPath('favorite', 'course'), {}, { ids: ['courseTemplateId'] });

const favoriteCoursePost = (courseTemplateId: string): RequestPair<Response> =>
  query(apiPath('favorite', 'course'), { method: 'POST', body: { courseTemplateId } });

const favoriteCourseDelete = (courseTemplateId: string): RequestPair<Response> =>
  query(apiPath('favorite', 'course', { courseTemplateId }), { method: 'DELETE' });

const without = (ids: string[], id: string) => ids.filter((other) => other !== id);

/** The `templateCourseId` of each of the member's favourite classes, whatever the club. */
export const [StoreFavoriteCourseProvider, useStoreFavoriteCourse, useFavoriteCourses] =
  createStore(
    {
      dependsOn: ['athleteId'],
      preload: false,
      // An entry without an id adds an empty list, which `flatMap` drops: the ids "a", null and
      // "b" become "a" and "b".
      load: () =>
        mapAnswer(favoriteCourseSearch(), (list) =>
          list.flatMap(({ courseTemplateId }) => courseTemplateId ?? []),
        ),
    },
    (slot) => ({
      // The id is taken out before it is appended, so a repeated call leaves no duplicate: adding
      // "a" to "a", "b" gives "b", "a".
      createFavoriteCourse: (id: string) =>
        slot.change(
          favoriteCoursePost(id),
          (favorites) => favorites.includes(id),
          (held) => [...without(held, id), id],
        ),
      deleteFavoriteCourse: (id: string) =>
        slot.change(
          favoriteCourseDelete(id),
          (favorites) => !favorites.includes(id),
          (held) => without(held, id),
        ),
    }),
  );
