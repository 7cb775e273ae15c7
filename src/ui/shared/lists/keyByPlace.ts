/**
 * The `keyExtractor` of a FlashList that a filter narrows. Keyed by id, such a list can keep a
 * recycled row beyond its new end, and then throws while it renders.
 */
export const keyByPlace = (_item: unknown, place: number): string => String(place);
