/*
 * Holds the allowed answers of the nutrition forms, the rule for each step and the order in which
 * steps are asked. The ranges and value lists feed both the rules and the choices on screen, so
 * the two agree. The wizard turns its steps into a list of booleans through the rules, and the
 * diagnostic also uses them to drop questions that the current diet answers validly.
 */
import { emailValidation } from '@/app/validation';
import type { DietKey, NutritionCheefDiagnosticBody } from '@/stores/nutrition/nutritionDietApi';

/**
 * Both ends are included, and values are whole numbers.
 */
export const fieldRanges = {
  age: { min: 18, max: 70 },
  height: { min: 140, max: 200 },
  weight: { min: 50, max: 170 },
  weightGoal: { min: 40, max: 150 },
};
export type NumberField = keyof typeof fieldRanges;

export const genders = ['female', 'male'] as const;
/** In the order of the assessment's levels. */
export const activities = ['sedentary', 'moderate', 'active'] as const;
export const skeletons = ['unknown', 'thin', 'medium', 'thick'] as const;
/**
 * The allowed values depend on the gender: `high` is valid for male only.
 */
export const musculatures = {
  female: ['medium', 'significant'],
  male: ['little', 'medium', 'high', 'significant'],
} as const;

type Answers = Omit<NutritionCheefDiagnosticBody, 'clubId'>;
/** What the member has answered so far, in either wizard. */
export type FormAnswers = { [field in keyof Answers]?: Answers[field] | null };

/**
 * The list is widened to `unknown` because `includes` on a literal tuple would accept only its own
 * members as an argument.
 */
const isOneOf = (values: readonly unknown[], value: unknown) => values.includes(value);

/**
 * Null and undefined fail the type check, and 170.5 fails as it is not whole.
 */
function isInRange(form: FormAnswers, field: NumberField): boolean {
  const value = form[field];
  const { min, max } = fieldRanges[field];
  return typeof value === 'number' && Number.isInteger(value) && value >= min && value <= max;
}

const stepRules = {
  gender: ({ gender }) => isOneOf(genders, gender),
  age: (form) => isInRange(form, 'age'),
  height: (form) => isInRange(form, 'height'),
  weight: (form) => isInRange(form, 'weight'),
  weightGoal: (form) => isInRange(form, 'weightGoal'),
  // A missing weight becomes 0 or NaN, and no goal in range is below either, so the step fails
  // without a check of its own.
  lowerWeightGoal: (form) =>
    isInRange(form, 'weightGoal') && Number(form.weightGoal) < Number(form.weight),
  activity: ({ activity }) => isOneOf(activities, activity),
  // Without a gender the list is empty, so no musculature is valid until that question is
  // answered.
  musculature: ({ gender, musculature }) =>
    isOneOf((gender && musculatures[gender]) || [], musculature),
  skeleton: ({ skeleton }) => isOneOf(skeletons, skeleton),
  names: ({ firstname }) => Boolean(firstname?.trim()),
  email: ({ email }) => !email || emailValidation(email),
  // The number may be left out; otherwise it needs a plus and 2 to 15 digits, the first not zero.
  phone: ({ phone }) => !phone || /^\+[1-9]\d{1,14}$/.test(phone),
} satisfies Record<string, (form: FormAnswers) => boolean>;

/**
 * Follows from the rules: a new rule is a new step. `satisfies` checks them without losing their
 * exact names.
 */
export type FormStep = keyof typeof stepRules;

/** Whether each step may be left forwards. */
export const checkValideForm = (form: FormAnswers, steps: readonly FormStep[]): boolean[] =>
  steps.map((step) => stepRules[step](form));

export const getDietSteps = (dietKey: DietKey): FormStep[] => [
  'gender',
  'age',
  'height',
  'weight',
  dietKey === 'dietWeightLoss' ? 'lowerWeightGoal' : 'weightGoal',
  'activity',
];

const stepsKnownFromDiet: FormStep[] = ['gender', 'age', 'height', 'activity'];

/** What the current diet holds is not asked again, except for the weights. */
export function getDiagnosticSteps(diet: FormAnswers | null): FormStep[] {
  const steps: FormStep[] = [
    ...getDietSteps('dietWeightLoss'),
    'musculature',
    'skeleton',
    'names',
    'email',
    'phone',
  ];
  // A step is dropped only if the diet holds a valid answer to it: an age of 30 is not asked
  // again, one of 17 or null is.
  return steps.filter(
    (step) => !(diet && stepsKnownFromDiet.includes(step) && stepRules[step](diet)),
  );
}

/**
 * Rounds first and then limits: a weight of 80.4 gives 80, one of 45 gives 50. A missing or
 * non-finite value gives null rather than the minimum, so it does not pass for an answer.
 */
export function clampField(field: NumberField, value: number | null | undefined): number | null {
  if (typeof value !== 'number' || !Number.isFinite(value)) return null;
  const { min, max } = fieldRanges[field];
  return Math.min(max, Math.max(min, Math.round(value)));
}

/**
 * Leaves out whatever else the object carries, such as a diet's key.
 */
export const pickBodyValues = ({
  gender,
  age,
  height,
  weight,
  weightGoal,
  activity,
}: FormAnswers): FormAnswers => ({ gender, age, height, weight, weightGoal, activity });
