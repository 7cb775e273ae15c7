import type { FilterKind, FilterSetting, FilterValue } from '@/ui/pvl/filter/filterVocabulary';

/** Choosing nothing, or every choice, sets no condition. */
function isActive(value: FilterValue | null | undefined, kind: FilterKind): boolean {
  if (!Array.isArray(value)) return Boolean(value);
  return value.length > 0 && !(Array.isArray(kind) && value.length === kind.length);
}

/** The setting with one filter changed. An inactive filter is absent, or as `inactive` has it. */
export function withFilterValue<Setting extends FilterSetting>(
  setting: Setting,
  key: string,
  value: FilterValue | null | undefined,
  kind: FilterKind,
  inactive: FilterSetting = {},
): Setting {
  const next: FilterSetting = { ...setting };
  next[key] = isActive(value, kind) ? (value as FilterValue) : inactive[key];
  if (next[key] === undefined) delete next[key];
  return next as Setting;
}
