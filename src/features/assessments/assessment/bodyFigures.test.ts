/*
 * Checks `restingCalories` and `bodyMassIndex` by laying small changes over one complete
 * assessment. The first table pins computed calories, the second the reason given when a figure
 * can't be made.
 */
import { expect, test } from 'vitest';
import { type Assessment, bodyMassIndex, restingCalories } from './bodyFigures';

/**
 * A fixed moment, 11 March 2026 as months count from 0, keeps the ages from changing with the
 * calendar.
 */
const now = new Date(2026, 2, 11, 10).getTime();
const born = (year: number, month = 0) => new Date(year, month, 15, 12);
const man: Assessment = {
  gender: 'male',
  birthdate: born(1996),
  weight: 70,
  height: 175,
  activity: 1,
};

test.each<[string, Assessment, number]>([
  ['a man of 30', {}, 2593.65],
  ['somebody of 30 years and 11 months', { birthdate: born(1995, 3) }, 2593.65],
  ['a member who names no sex', { gender: null }, 2593.65],
  ['a woman of 30', { gender: 'female' }, 2303.24],
  [
    'a sedentary woman of 45',
    { gender: 'female', birthdate: born(1981), weight: 60, height: 165, activity: 0 },
    1743.56,
  ],
])('the resting calories of %s', (_, change, calories) => {
  expect(restingCalories({ ...man, ...change }, now).value).toBeCloseTo(calories, 2);
});

// The reasons follow the order of the checks: birth date, height, weight, activity. A birth in
// January 2026 gives an age of 0, and 0 ** -0.13 is Infinity, which is no figure.
test.each<[Assessment, string, string | undefined]>([
  [{ birthdate: null, weight: undefined }, 'missingBirthDate', 'missingWeight'],
  [{ height: null, weight: undefined }, 'missingInformations', 'missingInformations'],
  [{ weight: undefined, activity: undefined }, 'missingWeight', 'missingWeight'],
  [{ activity: 3 }, 'missingActivity', undefined],
  [{ activity: null }, 'missingActivity', undefined],
  [{ birthdate: born(2026) }, 'missingInformations', undefined],
  [{ height: 0 }, 'missingInformations', 'missingInformations'],
  [{ weight: 0 }, 'missingInformations', 'missingInformations'],
])('with %j the first thing that is missing is named', (change, ofCalories, ofIndex) => {
  expect(restingCalories({ ...man, ...change }, now)).toEqual({ reason: ofCalories });
  expect(bodyMassIndex({ ...man, ...change }).reason).toBe(ofIndex);
});
