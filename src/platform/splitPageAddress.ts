const linkPart = /([?#&])link=(.*)$/;
/** The page's own parameters. Any other that follows a link belongs to that link. */
const pageParameter = /&(?:edition|language)=[^&#]*/g;

/**
 * A page has no links of the app's own scheme, so its address carries them, encoded or as they are:
 * "/?link=com.vireloft://planning" for the start, "#link=com.vireloft://planning" at any time.
 * Returns the link, and the address without it.
 */
export function splitPageAddress(href: string): { link: string | null; address: string } {
  const [, separator, tail] = linkPart.exec(href) ?? [];
  if (!tail) return { link: null, address: href };

  const start = href.replace(linkPart, '');
  const kept = separator === '#' ? '' : (tail.match(pageParameter) ?? []).join('');
  const text = kept ? tail.replace(pageParameter, '') : tail;
  return {
    link: /^[\w+.-]+:\/\//.test(text) ? text : new URLSearchParams(`link=${text}`).get('link'),
    address: start + kept.replace('&', separator ?? '&'),
  };
}
