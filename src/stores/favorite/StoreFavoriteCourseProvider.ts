/*
 * Keeps the ids of the member's favourite classes in a slot, where each edit pairs its request
 * with a function that derives the new list from the held one.
 */
import { mapAnswer } from '@/app/http/mapAnswer';
import { createStore } from '@/stores/slot/createStore';
import {
  favoriteCourseDelete,
  favoriteCoursePost,
  favoriteCourseSearch,
} from './favoriteCourseApi';

const without = (ids: string[], id: string) => ids.filter((other) => other !== id);

/** The `templateCourseId` of each of the member's favourite classes, whatever the club. */
export const [StoreFavoriteCourseProvider, useStoreFavoriteCourse] = createStore(
  {
    dependsOn: ['athleteId'],
    preload: false,
    // An entry whose id is null or missing drops out.
    load: () =>
      mapAnswer(favoriteCourseSearch(), (list) =>
        list.flatMap(({ courseTemplateId }) => courseTemplateId ?? []),
      ),
  },
  (slot) => ({
    getStoreFavoriteCourse: () => slot.read(),
    // Taking the id out first prevents duplicates: adding b to [a, b, c] gives [a, c, b].
    createFavoriteCourse: (id: string) =>
      slot.change(favoriteCoursePost(id), (held) => [...without(held, id), id]),
    deleteFavoriteCourse: (id: string) =>
      slot.change(favoriteCourseDelete(id), (held) => without(held, id)),
  }),
);
