import { html } from 'hono/html';
import type { HtmlEscapedString } from 'hono/utils/html';

type Markup = HtmlEscapedString | Promise<HtmlEscapedString>;

/** A web page of the club, for a phone in light or dark mode. Write `content` with `html`. */
export const page = (
  title: string,
  content: Markup | Markup[],
  language = 'en',
): Markup => html`<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  :root { color-scheme: light dark; background: Canvas; font: 16px/1.55 system-ui, sans-serif }
  main { max-width: 38rem; margin: auto; padding: 0.5rem 0.75rem 2rem }
  h1 { font-size: 1.7rem; line-height: 1.2 }
  h2 { font-size: 1.1rem; margin: 1.8rem 0 -0.5rem }
  a { color: light-dark(#be123c, #fb7185) }
</style>
<main><h1>${title}</h1>${content}</main>
</html>`;
