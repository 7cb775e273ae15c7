import { type HtmlStyle, htmlStyle } from './htmlStyle';
import type { HtmlElement, HtmlNode } from './parseHtml';

type HtmlTextPiece = { text: string; style: HtmlStyle; address?: string };

const blockTags =
  /^(address|article|blockquote|center|dd|div|dl|dt|figure|footer|h[1-6]|header|hr|img|li|ol|p|pre|section|table|tbody|td|tfoot|th|thead|tr|ul)$/;

const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (blockTags.test(node.tag) || node.children.some(isBlock));

/** Puts what runs on in one line together. Each block stands by itself. */
export function htmlLines(nodes: HtmlNode[]): (HtmlElement | HtmlNode[])[] {
  const lines: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes) {
    const last = lines.at(-1);
    if (isBlock(node)) lines.push(node);
    else if (Array.isArray(last)) last.push(node);
    else lines.push([node]);
  }
  return lines;
}

/** A link of a text from outside may open a page, a letter or a call, and run nothing. */
const safeAddress = (address = ''): string | undefined =>
  /^(https?:\/\/|mailto:|tel:)/i.test(address.trim()) ? address.trim() : undefined;

const piecesOf = (nodes: HtmlNode[], style: HtmlStyle, address?: string): HtmlTextPiece[] =>
  nodes.flatMap((node) => {
    if (typeof node === 'string') {
      return { text: node.replace(/[ \t\r\n\f]+/g, ' '), style, address };
    }
    if (node.tag === 'br') return { text: '\n', style };
    return piecesOf(
      node.children,
      { ...style, ...htmlStyle(node) },
      safeAddress(node.attributes.href) ?? address,
    );
  });

/** The pieces of one running text. Blanks count once, and not at all at the ends of a line. */
export function htmlText(nodes: HtmlNode[], inherited: HtmlStyle = {}): HtmlTextPiece[] {
  const pieces: HtmlTextPiece[] = [];
  for (const piece of piecesOf(nodes, inherited)) {
    const before = pieces.at(-1)?.text ?? '\n';
    const text = /[ \n]$/.test(before) ? piece.text.replace(/^ /, '') : piece.text;
    if (text) pieces.push({ ...piece, text });
  }
  while (pieces.at(-1)?.text.trim() === '') pieces.pop();
  return pieces;
}
