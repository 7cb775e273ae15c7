import { createRandom } from '../../kit/random.ts';

/** Each type's value a year ago and today, and how far a single reading strays. */
const courses = {
  TYPE_WEIGHT: [68.9, 63.2, 0.4],
  TYPE_FAT: [31.2, 24.6, 0.4],
  TYPE_MUSCLE: [37.4, 41.9, 0.3],
  TYPE_WATER: [50.3, 55.2, 0.4],
  TYPE_FCM: [183, 187, 1.5],
  TYPE_MEASURE_THIGH_LEFT: [58.5, 55.5, 0.3],
  TYPE_MEASURE_THIGH_RIGHT: [59, 56, 0.3],
  TYPE_MEASURE_BICEPS_LEFT: [27, 28.5, 0.2],
  TYPE_MEASURE_BICEPS_RIGHT: [27.5, 29, 0.2],
  TYPE_MEASURE_CHEST: [92, 89.5, 0.4],
  TYPE_MEASURE_BELLY: [102, 97, 0.4],
  TYPE_MEASURE_WAIST: [78, 70.5, 0.4],
  TYPE_MEASURE_SHOULDERS: [39.5, 40.5, 0.1],
} as const;

export type BiometricType = keyof typeof courses;
export const biometricTypes = Object.keys(courses) as BiometricType[];

export const rounded = (value: number, digits = 1): number => Number(value.toFixed(digits));

/** The reading of a member who has trained for a year: quick gains, a setback, then steady ones. */
export function readingOf(type: BiometricType, daysAgo: number): number {
  const [first, last, noise] = courses[type];
  const setback = 0.22 * Math.exp(-(((daysAgo - 150) / 30) ** 2));
  const remaining = (daysAgo / 365) ** 1.3 + setback;
  const stray = (2 * createRandom(type, daysAgo).next() - 1) * noise;
  return rounded(last + (first - last) * remaining + stray, type === 'TYPE_FCM' ? 0 : 1);
}
