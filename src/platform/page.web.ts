/** Lets what the browser draws itself follow the app: scroll bars, the address bar, the margins. */
export function setPageColors(mode: 'light' | 'dark', surface: string): void {
  const { style } = document.documentElement;
  style.colorScheme = mode;
  style.backgroundColor = surface;
  getThemeColorTag().content = surface;
}

function getThemeColorTag(): HTMLMetaElement {
  const present = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  if (present) return present;
  const tag = document.head.appendChild(document.createElement('meta'));
  tag.name = 'theme-color';
  return tag;
}

/** Browsers offer to translate a page, and read it aloud, by the language that it names. */
export function setPageLanguage(tag: string): void {
  if (globalThis.document) document.documentElement.lang = tag;
}
