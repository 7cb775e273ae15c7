export type HtmlElement = { tag: string; attributes: Record<string, string>; children: HtmlNode[] };
export type HtmlNode = string | HtmlElement;

/** Comments, elements whose content is no text, tags, and the text between them. */
const tokens =
  /<!--[\s\S]*?(?:-->|$)|<(script|style|title|iframe|noscript|template|svg)\b[\s\S]*?(?:<\/\1\s*>|$)|<[!?][^>]*>|<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^'"<>])*)>|[^<]+|</gi;
const attribute = /([a-z-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'<>]+))/gi;

const emptyTags = new Set(['br', 'hr', 'img', 'input', 'meta', 'link', 'wbr', 'col']);
/** What an opening tag ends when the text leaves its closing tag out. */
const ends: Record<string, string[]> = {
  li: ['li', 'p'],
  td: ['td', 'th', 'p'],
  th: ['td', 'th', 'p'],
  tr: ['td', 'th', 'tr', 'p'],
};
const endsParagraph = /^(p|div|ul|ol|table|blockquote|hr|h[1-6])$/;
/** Far below what a page needs, and what a phone can draw inside of one another. */
const deepestLevel = 100;
const holdsItems = new Set(['ul', 'ol', 'table']);

/** The letters and signs from U+00A0 on, by their names in HTML. */
const latinNames =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute thorn yuml';
const characters = new Map<string, string>([
  ...latinNames.split(' ').map((name, place) => [name, String.fromCodePoint(160 + place)] as const),
  ...Object.entries({ amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", euro: '€', oelig: 'œ' }),
  ...Object.entries({ OElig: 'Œ', hellip: '…', bull: '•', ndash: '–', mdash: '—', trade: '™' }),
  ...Object.entries({ lsquo: '‘', rsquo: '’', ldquo: '“', rdquo: '”', rarr: '→', check: '✓' }),
]);

function decode(text: string): string {
  return text.replace(/&(?:#(\d+)|#x([0-9a-f]+)|(\w+));/gi, (whole, decimal, hex, name) => {
    if (name) return characters.get(name) ?? whole;
    const code = decimal ? Number(decimal) : Number.parseInt(hex, 16);
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : '';
  });
}

const parseAttributes = (text: string): Record<string, string> =>
  Object.fromEntries(
    Array.from(text.matchAll(attribute), ([, name = '', double, single, bare]) => [
      name.toLowerCase(),
      decode(double ?? single ?? bare ?? ''),
    ]),
  );

/** Reads a text in HTML as forgivingly as a browser does. Scripts and styles are left out. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', attributes: {}, children: [] };
  const open = [root];
  const parent = () => open.at(-1) ?? root;
  const closeTo = (place: number) => place > 0 && open.splice(place);

  for (const [token, skipped, slash, name, attributes = ''] of html.matchAll(tokens)) {
    if (skipped || /^<[!?]/.test(token)) continue;
    const tag = name?.toLowerCase();
    if (!tag) {
      parent().children.push(decode(token));
      continue;
    }
    if (slash) {
      closeTo(open.findLastIndex((element) => element.tag === tag));
      continue;
    }
    const ended = ends[tag] ?? (endsParagraph.test(tag) ? ['p'] : []);
    const list = open.findLastIndex((element) => holdsItems.has(element.tag));
    closeTo(open.findIndex((element, place) => place > list && ended.includes(element.tag)));
    const element: HtmlElement = { tag, attributes: parseAttributes(attributes), children: [] };
    parent().children.push(element);
    if (!emptyTags.has(tag) && open.length < deepestLevel) open.push(element);
  }
  return root.children;
}
