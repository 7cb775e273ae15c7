/**
 * Returns a function for the successive responses of one list. A record that equals one of the last
 * response stays the same object, so its row does not render again.
 */
export function createKeepUnchanged<Item>(): (items: Item[]) => Item[] {
  let known = new Map<string, Item>();
  return (items) => {
    const entries = items.map((item): [string, Item] => {
      const content = JSON.stringify(item);
      return [content, known.get(content) ?? item];
    });
    known = new Map(entries);
    return [...known.values()];
  };
}
