export type DaySection<Item> = { title: string; data: Item[] };

/** Items with the same title form a section. Sections and items keep the order of the list. */
export function toDaySections<Item>(
  items: readonly Item[],
  titleOf: (item: Item) => string,
): DaySection<Item>[] {
  const sections = new Map<string, DaySection<Item>>();
  for (const item of items) {
    const title = titleOf(item);
    const section = sections.get(title) ?? { title, data: [] };
    section.data.push(item);
    sections.set(title, section);
  }
  return [...sections.values()];
}
