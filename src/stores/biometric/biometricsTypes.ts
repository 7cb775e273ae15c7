/** What a member can log. Screens take the label and the unit that they show from the catalog. */
const biometricsTypes = [
  { name: 'TYPE_WEIGHT', unit: 'kg' },
  { name: 'TYPE_WATER', unit: '%' },
  { name: 'TYPE_MEASURE_THIGH_LEFT', unit: 'cm' },
  { name: 'TYPE_MEASURE_THIGH_RIGHT', unit: 'cm' },
  { name: 'TYPE_MEASURE_BICEPS_LEFT', unit: 'cm' },
  { name: 'TYPE_MEASURE_BICEPS_RIGHT', unit: 'cm' },
  { name: 'TYPE_MEASURE_CHEST', unit: 'cm' },
  { name: 'TYPE_MUSCLE', unit: '%' },
  { name: 'TYPE_MEASURE_BELLY', unit: 'cm' },
  { name: 'TYPE_FAT', unit: '%' },
  { name: 'TYPE_MEASURE_WAIST', unit: 'cm' },
  { name: 'TYPE_MEASURE_SHOULDERS', unit: 'cm' },
  { name: 'TYPE_FCM', unit: 'pulsation/min' },
] as const;

export type BiometricType = (typeof biometricsTypes)[number]['name'];
export type MeasureType = Extract<BiometricType, `TYPE_MEASURE_${string}`>;

/** The types that are taken with a tape measure. */
export const measureTypes = biometricsTypes
  .map(({ name }) => name)
  .filter((name): name is MeasureType => name.startsWith('TYPE_MEASURE_'));
