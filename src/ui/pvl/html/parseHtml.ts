import { Parser } from 'htmlparser2';

export type HtmlElement = { tag: string; attributes: Record<string, string>; children: HtmlNode[] };
export type HtmlNode = string | HtmlElement;

/** Elements whose content is no text for the reader. */
const hiddenTags = new Set(['script', 'style', 'title', 'iframe', 'noscript', 'template', 'svg']);
/** More than any page needs, and few enough for a phone to render inside of one another. */
const maxDepth = 100;

/** Reads HTML as forgivingly as a browser does. Scripts and styles are left out. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlNode[] = [];
  /** Where the content of each open element goes. */
  const open: HtmlNode[][] = [];
  const current = () => open.at(-1) ?? root;

  const parser = new Parser({
    onopentag(tag, attributes) {
      const element: HtmlElement = { tag, attributes, children: [] };
      const isHidden = hiddenTags.has(tag);
      if (!isHidden) current().push(element);
      open.push(isHidden || open.length < maxDepth ? element.children : current());
    },
    onclosetag: () => open.pop(),
    ontext(text) {
      // The parser reports each entity as a text of its own.
      const nodes = current();
      if (typeof nodes.at(-1) === 'string') nodes[nodes.length - 1] += text;
      else nodes.push(text);
    },
  });
  parser.end(html);
  return root;
}
