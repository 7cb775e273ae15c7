/** The list with one item taken to another place. */
export function moveItem<Item>(items: readonly Item[], from: number, to: number): readonly Item[] {
  'worklet';
  const moved = items[from];
  if (from === to || moved === undefined) return items;
  const others = items.filter((_, index) => index !== from);
  return [...others.slice(0, to), moved, ...others.slice(to)];
}
