/*
 * Checks which steps of the two wizards refuse a given set of answers, and which steps the
 * diagnostic leaves out. The cases start from complete, valid answers and change a few fields, so
 * a refused step can be traced to those fields.
 */
import { expect, test } from 'vitest';
import {
  checkValideForm,
  type FormAnswers,
  type FormStep,
  getDiagnosticSteps,
  getDietSteps,
} from './formFields';

const body: FormAnswers = {
  gender: 'male',
  age: 30,
  height: 180,
  weight: 80,
  weightGoal: 70,
  activity: 'active',
};
const person: FormAnswers = {
  musculature: 'high',
  skeleton: 'thin',
  firstname: 'Sam ',
  email: '',
  phone: '',
};

/**
 * The validity list runs parallel to `steps`, so the place links each result to its name.
 */
function invalidSteps(form: FormAnswers, steps: FormStep[]) {
  const validity = checkValideForm(form, steps);
  return steps.filter((_, place) => !validity[place]);
}

// A goal of 80 equals the weight and fails, as it must be strictly lower. Without a weight, both
// weight steps fail. `high` is not among the female musculatures, "+0612" has a zero after the
// plus, and the last number has 16 digits where 15 are allowed.
test.each<[FormAnswers, FormStep[]]>([
  [{ phone: '+12' }, []],
  [{ weightGoal: 80 }, ['lowerWeightGoal']],
  [{ age: 17, height: 170.5 }, ['age', 'height']],
  [{ weight: null }, ['weight', 'lowerWeightGoal']],
  [{ gender: 'female' }, ['musculature']],
  [{ gender: null }, ['gender', 'musculature']],
  [{ firstname: '  ', email: 'sam@', phone: '+0612' }, ['names', 'email', 'phone']],
  [{ phone: '+1234567890123456' }, ['phone']],
])('the diagnostic with %j stops at %j', (changes, invalid) => {
  expect(invalidSteps({ ...body, ...person, ...changes }, getDiagnosticSteps(null))).toEqual(
    invalid,
  );
});

// 90 lies within the goal's range but above the weight of 80.
test('only weight loss needs a goal below the weight', () => {
  const form = { ...body, weightGoal: 90 };
  expect(invalidSteps(form, getDietSteps('dietBulking'))).toEqual([]);
  expect(invalidSteps(form, getDietSteps('dietWeightLoss'))).toEqual(['lowerWeightGoal']);
});

test('the diagnostic does not ask what the diet holds, but does ask what it lacks', () => {
  expect(getDiagnosticSteps(body).slice(0, 3)).toEqual([
    'weight',
    'lowerWeightGoal',
    'musculature',
  ]);
  expect(getDiagnosticSteps({ ...body, age: null })[0]).toBe('age');
});
