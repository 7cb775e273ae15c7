/*
 * Parses short snippets and compares the tree with a compact notation or with plain objects. The
 * cases cover tags left open, stray closing tags, entities, hidden elements, deep nesting and
 * attributes.
 */
import { expect, test } from 'vitest';
import { type HtmlNode, parseHtml } from './parseHtml';

/** Writes the tree in short: p(one b(two)). */
const outline = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) => (typeof node === 'string' ? node : `${node.tag}(${outline(node.children)})`))
    .join('');

// Empty brackets mean an element without children: `br()` is a line break, and a stray `</p>`
// yields `p()`. An unknown entity such as `&what;` stays as written.
test.each([
  ['<p>One <B>two</B><br/>three</p>', 'p(One b(two)br()three)'],
  ['<p>One<p>Two<ul><li>a<ul><li>b</ul><li>c</ul>', 'p(One)p(Two)ul(li(aul(li(b)))li(c))'],
  ['<table><tr><td>1<td>2<tr><td>3</table>', 'table(tr(td(1)td(2))tr(td(3)))'],
  ['<b>bold</i> still</b></p> end', 'b(bold still)p() end'],
  [
    'Abonnement &eacute;t&eacute;&nbsp;: 20&#8239;&euro; &lt;b&gt; &what;',
    'Abonnement été\u00a0: 20\u202f€ <b> &what;',
  ],
  ['<svg/>after <svg><text>no</text></svg>&hearts;&frac13;', 'after ♥⅓'],
  ['a < b &amp; c', 'a < b & c'],
  ['<!-- <p>no --><script>if (a < b) alert("x")</script>ok<SCRIPT src="//x">', 'ok'],
  ['<!DOCTYPE html><style>p { color: red }</style >ok', 'ok'],
])('reads %s', (html, expected) => {
  expect(outline(parseHtml(html))).toBe(expected);
});

test('a text of tags that never end keeps its words and can be drawn', () => {
  // This calls itself once per level, so it relies on the parser's limit of 100: beyond it, each
  // further `<b>` becomes an empty sibling and the text joins the deepest list.
  const words = (nodes: HtmlNode[]): string =>
    nodes.map((node) => (typeof node === 'string' ? node : words(node.children))).join('');
  expect(words(parseHtml(`Offer ${'<b>'.repeat(50_000)}ends <b>today`))).toBe('Offer ends today');
});

test('an attribute keeps the marks of tags in its value', () => {
  expect(parseHtml(`<a title="1 > 0" HREF='https://club.example/?a=1&amp;b=2'>x</a>`)).toEqual([
    {
      tag: 'a',
      attributes: { title: '1 > 0', href: 'https://club.example/?a=1&b=2' },
      children: ['x'],
    },
  ]);
});
