/** Android's red, green and blue follow the opacity. */
export const toColour = (value: unknown) => {
  if (typeof value !== 'number') return 'none';
  return `#${(((value << 8) | (value >>> 24)) >>> 0).toString(16).padStart(8, '0')}`;
};
