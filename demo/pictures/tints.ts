/** The hues of the pictures' grounds. */
export const tints = {
  rose: '#d9466b',
  coral: '#e2643c',
  amber: '#d9962b',
  lime: '#7fa83a',
  green: '#2f9a66',
  teal: '#1f9596',
  sky: '#2f8fd0',
  indigo: '#5562cf',
  violet: '#8a58c9',
  slate: '#5d7290',
} as const;

export type Tint = keyof typeof tints;
export const tintNames = Object.keys(tints) as Tint[];
