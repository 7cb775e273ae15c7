import type { Name } from './Round.ts';

/** Patterns for what a name reads on the screen, the closest first. */
export type Spell = (name: Name) => string[];

const listTexts = (value: unknown): string[] =>
  typeof value === 'string' ? [value.trim()] : Object.values(value as object).flatMap(listTexts);

const escapeText = (text: string) =>
  text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&').replace(/\s+/g, '\\s*');
const toPattern = (text: string) => text.split('§').map(escapeText).join('.*');

export const spellInEnglish: Spell = (name) => [`^${escapeText(name)}$`, escapeText(name)];

/** Finds a name by the catalog's texts that read so in English. The club's own words stay. */
export function spellTranslated(english: object, translated: object): Spell {
  const others = listTexts(translated);
  const pairs = listTexts(english).map((text, place) => ({ text, other: others[place] }));
  return (name) => {
    const translate = (isMeant: (text: string) => boolean) =>
      pairs
        .filter(({ text, other }) => isMeant(text) && /\p{L}\.?\p{L}/u.test(other))
        .map(({ other }) => toPattern(other));
    const spellPart = (part: string) =>
      `(?:${[escapeText(part), ...translate((text) => text === part)].join('|')})`;
    // A label may be put together: "Actions, Bench press" is a text and the club's own word.
    const literal = [spellPart(name), name.split(', ').map(spellPart).join(', ')].join('|');
    const filled = translate(
      (text) => text.includes('§') && RegExp(`^${toPattern(text)}$`).test(name),
    );
    const same = [literal, ...filled].join('|');
    // The name is a part of a text, or is put together from several.
    const near = translate(
      (text) => text.includes(name) || (text.length > 3 && name.includes(text)),
    );
    return [
      `^${escapeText(name)}$`,
      `^(?:${literal})$`,
      `^(?:${same})$`,
      same,
      near.join('|'),
    ].filter(Boolean);
  };
}
