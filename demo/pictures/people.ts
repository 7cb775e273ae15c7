export const skinColors = ['#f6cfae', '#eab88f', '#d49a6a', '#a96f47', '#7d4c30'];
const hairColors = ['#2b2024', '#3d2a22', '#5b3823', '#8a4b26'];

/** Those that stand out against a skin colour. */
export const getHairColors = (skin: string): string[] =>
  skinColors.indexOf(skin) > 2 ? hairColors.slice(0, 1) : hairColors;
