/*
 * Checks the phase values against a fixed now, so that the real clock has no influence.
 */
import { expect, test } from 'vitest';
import { getPhaseValues } from './phaseValues';

const now = Date.UTC(2026, 2, 11, 9);
const inHours = (hours: number) => new Date(now + hours * 3_600_000).toISOString();
const diet = { dietKey: 'dietWeightLoss', phaseAttackDate: inHours(-500) } as const;

// A started day counts in full: 36 hours are 1.5 days, cut to 1, plus 1, so 2; exactly 72 hours
// give 4. A date in the past stops at 0, while an unreadable or absent one gives undefined.
test.each([
  [inHours(10), 1],
  [inHours(36), 2],
  [inHours(72), 4],
  [inHours(-100), 0],
  ['soon', undefined],
  [null, undefined],
])('a next phase at %s leaves %s days', (phaseStabilizationDate, daysLeft) => {
  const values = getPhaseValues(
    { ...diet, currentPhase: 'phaseAttack', phaseStabilizationDate },
    now,
  );
  expect(values).toEqual({ index: 0, since: diet.phaseAttackDate, daysLeft });
});

test('the balance phase has its own start, and no end', () => {
  const dates = { phaseStabilizationDate: inHours(50), phaseBalanceDate: inHours(-1) };
  expect(getPhaseValues({ ...diet, ...dates, currentPhase: 'phaseBalance' }, now)).toEqual({
    index: 2,
    since: dates.phaseBalanceDate,
    daysLeft: undefined,
  });
});
