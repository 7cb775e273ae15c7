export type OptionId = string | number;

/** The options whose name contains the search text, sorted by name unless they keep their order. */
export function searchOptions<Option extends { name: string }>(
  options: readonly Option[],
  search: string,
  keepsOrder: boolean,
): Option[] {
  const found = options.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));
  return keepsOrder ? found : found.sort((one, other) => one.name.localeCompare(other.name));
}

export function toggleOption<Id extends OptionId>(
  selection: readonly Id[],
  id: Id,
  limit?: number,
): readonly Id[] {
  if (selection.includes(id)) return selection.filter((other) => other !== id);
  return limit !== undefined && selection.length >= limit ? selection : [...selection, id];
}
