/** Browsers offer to translate a page, and read it aloud, by the language that it names. */
export function setPageLanguage(tag: string): void {
  if (globalThis.document) document.documentElement.lang = tag;
}
