/*
 * Serves the privacy policy and the membership terms as HTML pages in French or English.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { page } from '../../http/page.ts';
import { inLanguage, type Translated } from '../../kit/language.ts';
import type { Subject } from '../../subject.ts';
import { type LegalText, membershipTerms, privacyPolicy } from './legalTexts.ts';

const show = (texts: Translated<LegalText>) => (c: Context) => {
  // Only the start of the header counts: fr-FR,en gives French, while en,fr and a missing header
  // give English.
  const language = c.req.header('Accept-Language')?.startsWith('fr') ? 'fr' : 'en';
  const { title, sections } = inLanguage({ language }, texts);
  // The html tag escapes the texts, so markup in them would show as characters.
  const content = sections.map(([heading, text]) => html`<h2>${heading}</h2><p>${text}</p>`);
  return c.html(page(title, content, language));
};

export const legalSubject: Subject = {
  pages: {
    mentions: () => new Hono().get('/', show(privacyPolicy)).get('/terms', show(membershipTerms)),
  },
};
