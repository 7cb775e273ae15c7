/*
 * Defines the accepted body values, holds a member's current diet and turns it into the record
 * that the API sends. `toDietRecord` works out the phase dates and calls `portionsOf` for each
 * phase with a rising starch share. Dates and portions are not stored, so a changed weight goal
 * shifts them at the next read.
 */
import { z } from 'zod';
import { dayInMs, toIso } from '../../kit/calendar.ts';
import { perMember } from '../../kit/state.ts';

export const dietKey = z.enum(['dietWeightLoss', 'dietBulking', 'dietEndurance', 'dietCutting']);
export type DietKey = z.output<typeof dietKey>;

export const bodyValues = z.object({
  gender: z.enum(['female', 'male']),
  age: z.int().min(18).max(70),
  height: z.int().min(140).max(200),
  weight: z.int().min(50).max(170),
  weightGoal: z.int().min(40).max(150),
  activity: z.enum(['sedentary', 'moderate', 'active']),
});

type BodyValues = z.output<typeof bodyValues>;
export type Diet = BodyValues & { dietKey: DietKey; startedAt: number };

/**
 * The diet sits inside an object so that callers can replace or clear `current`.
 */
export const dietOf = perMember((world, athlete): { current: Diet | null } => ({
  current: athlete.hasHistory
    ? {
        dietKey: 'dietWeightLoss',
        gender: 'female',
        age: 35,
        height: 168,
        weight: 65,
        weightGoal: 63,
        activity: 'moderate',
        startedAt: world.now() - 18.5 * dayInMs,
      }
    : null,
}));

/** How much more or less protein and starch than usual a programme eats. */
const emphasis: Record<DietKey, [protein: number, starch: number]> = {
  dietWeightLoss: [1, 0.9],
  dietBulking: [1.3, 1.5],
  dietEndurance: [1, 1.4],
  dietCutting: [1.35, 0.6],
};
const activityFactor = { sedentary: 0.9, moderate: 1, active: 1.15 };

function portionsOf(diet: Diet, starchShare: number) {
  // Portions follow the weight aimed for, not the present one; 70 kg with moderate activity gives
  // a size of 1.
  const size = Math.sqrt(diet.weightGoal / 70) * activityFactor[diet.activity];
  // Rounds to the nearest 5 g and never below 5: at size 1, cutting asks for 140 × 1.35 = 189 g of
  // protein, which becomes 190.
  const grams = (usual: number) => Math.max(5, Math.round((usual * size) / 5) * 5);
  const [protein, starch] = emphasis[diet.dietKey];
  const meal = (starchInMeal: number) => ({
    protein: grams(140 * protein),
    starch: grams(190 * starch * starchInMeal),
    starchPulse: grams(210 * starch * starchInMeal),
    starchBread: grams(90 * starch * starchInMeal),
    vegetable: grams(260),
    fruit: grams(130),
    dairyProduce: grams(110),
    fat: grams(10),
  });
  return { lunch: meal(starchShare), dinner: meal(starchShare * 0.75) };
}

export function toDietRecord(diet: Diet) {
  const { startedAt, ...values } = diet;
  const afterDays = (days: number) => toIso(startedAt + days * dayInMs);
  // Seven days per kilogram to lose, at least 14: going from 90 to 80 kg takes 70 days, so balance
  // starts on day 84.
  const stabilizationInDays = Math.max(14, (diet.weight - diet.weightGoal) * 7);
  return {
    ...values,
    createdAt: afterDays(0),
    phaseAttackDate: afterDays(0),
    phaseStabilizationDate: afterDays(14),
    phaseBalanceDate: afterDays(14 + stabilizationInDays),
    portion: {
      phaseAttack: portionsOf(diet, 0.6),
      phaseStabilization: portionsOf(diet, 0.8),
      phaseBalance: portionsOf(diet, 1),
    },
  };
}
