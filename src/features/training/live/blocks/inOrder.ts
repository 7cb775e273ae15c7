/** The items in the order of `ids`. Those that it does not name follow at the end. */
export const inOrder = <Item extends { id: string }>(items: Item[], ids: string[]): Item[] => [
  ...ids.flatMap((id) => items.find((item) => item.id === id) ?? []),
  ...items.filter((item) => !ids.includes(item.id)),
];
