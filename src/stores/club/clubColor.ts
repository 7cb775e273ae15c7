/** Clubs enter their colour with or without "#" in front. */
export function toClubColor(color: unknown): string | undefined {
  if (typeof color !== 'string' || !color) return undefined;
  return color.startsWith('#') ? color : `#${color}`;
}
