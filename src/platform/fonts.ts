/** On a phone the fonts come with the build. */
export function registerFonts(): void {}
