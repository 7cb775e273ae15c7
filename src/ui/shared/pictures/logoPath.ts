/** The lines of the app's mark, in a square of 100. */
export const logoPath = {
  d: 'M14 22 50 82 86 22M39 22 50 41 61 22',
  strokeWidth: 13,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  fill: 'none',
} as const;
