import type { Load } from '@/app/loading/useLoad';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import { useStoreFavoriteCourse } from './StoreFavoriteCourseProvider';

/** The template ids of the member's favourite classes, current after every change. */
export function useFavoriteCourses(): Load<string[]> {
  return useSlotValue(useStoreFavoriteCourse().slot);
}
