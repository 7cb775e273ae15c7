/** Clubs enter their colour with or without "#" in front. */
export const toClubColor = (color: string): string => (color.startsWith('#') ? color : `#${color}`);
