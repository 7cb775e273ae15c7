/** Completes the selection with `ids`, or takes them all out when none of them is missing. */
export function toggleMuscles(selection: readonly string[], ids: readonly string[]): string[] {
  const missing = ids.filter((id) => !selection.includes(id));
  return missing.length > 0
    ? [...selection, ...missing]
    : selection.filter((id) => !ids.includes(id));
}
