/*
 * Checks how the forms' starting answers are made from the account, the assessment, the last
 * weight and, for the diagnostic, the current diet. The moment is fixed, so the expected ages do
 * not change with the day of the run.
 */
import { expect, test } from 'vitest';
import type { Athlete } from '@/stores/account/athleteApi';
import type { FormReport } from '@/stores/assessments/assessmentApi';
import type { FormAnswers } from './formFields';
import { prefillBody, prefillDiagnostic } from './prefill';

/**
 * In March 2026 someone born in April 1991 is still 34.
 */
const now = Date.UTC(2026, 2, 11, 12);
const athlete: Athlete = { id: '1', email: 'sam@club.test', clubs: [] };

// In the second row 45 is raised to 50 as a weight but stays 45 as a goal, whose range starts at
// 40. In the third, 76 years become 70 and the goal stops at 150. In the last, level 3 has no
// activity.
test.each<[Partial<Athlete>, FormReport, number | undefined, FormAnswers]>([
  [
    { birthdate: '1991-04-12T12:00:00Z' },
    { height: 172, activity: 0 },
    80.4,
    { age: 34, height: 172, weight: 80, weightGoal: 80, activity: 'sedentary' },
  ],
  [
    { birthdate: '2009-01-01T12:00:00Z' },
    { height: 120 },
    45,
    { age: 18, height: 140, weight: 50, weightGoal: 45 },
  ],
  [
    { birthdate: '1950-01-01T12:00:00Z' },
    { activity: 2 },
    160,
    { age: 70, weight: 160, weightGoal: 150, activity: 'active' },
  ],
  [
    { birthdate: 'unknown' },
    { activity: 3 },
    undefined,
    { age: null, height: null, weight: null, weightGoal: null, activity: undefined },
  ],
])('known values are brought into their ranges: %j %j %s', (account, report, weight, expected) => {
  expect(prefillBody([{ ...athlete, ...account }, report, weight], now)).toMatchObject(expected);
});

// The last weight of 99 must lose against the diet's 70.
test.each([
  ['06 39 98 14 27', '+33639981427'],
  ['0044 7700 900123', '+447700900123'],
  [null, ''],
])('the diagnostic starts from the diet, and from the number %s as "%s"', (stored, phone) => {
  const diet = { dietKey: 'dietBulking', weight: 70 } as const;
  expect(prefillDiagnostic([{ ...athlete, phone: stored }, {}, 99], diet, now)).toMatchObject({
    weight: 70,
    phone,
  });
});
