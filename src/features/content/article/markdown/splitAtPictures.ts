/*
 * Separates a paragraph's inline tokens into pictures and runs of other tokens, keeping their
 * order.
 */
import type { Token, Tokens } from 'marked';

type Picture = { source: string; description?: string; link?: string };

function toPicture(token: Tokens.Generic): Picture | undefined {
  if (token.type === 'image') return { source: token.href, description: token.text };
  // Only a token with exactly one child is unwrapped, so a link around a picture and a word stays
  // text.
  const [only, second] = token.tokens ?? [];
  const picture = only && !second ? toPicture(only) : undefined;
  return picture && token.type === 'link' ? { ...picture, link: token.href } : picture;
}

/** A paragraph as its runs of text and the pictures between them. */
export function splitAtPictures(tokens: Token[]): (Token[] | Picture)[] {
  const pieces: (Token[] | Picture)[] = [];
  for (const token of tokens) {
    const picture = toPicture(token);
    // Blank text right after a picture or at the start opens no run, but inside a run it is kept.
    const last = pieces.at(-1);
    if (picture) pieces.push(picture);
    else if (Array.isArray(last)) last.push(token);
    else if (token.raw.trim()) pieces.push([token]);
  }
  return pieces;
}
