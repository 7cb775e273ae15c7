/** One choice of a filter. Where it has a `key`, that is what the setting holds in place of the id. */
export type FilterChoice = { id: string | number; name: string; key?: string | number };

/** A free text, an on/off filter, or one that offers choices. */
export type FilterKind = 'SearchTextField' | 'boolean' | readonly FilterChoice[];

/** The filters that a list offers, in the order in which its bar shows them. */
export type FilterDataLists<Key extends string = string> = { [key in Key]: FilterKind };

export type FilterValue = boolean | string | readonly (string | number)[];

/** The active filters only: a key that is absent sets no condition. */
export type FilterSetting<Key extends string = string> = { [key in Key]?: FilterValue };
