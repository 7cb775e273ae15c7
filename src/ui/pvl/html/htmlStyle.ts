import normalizeColor from '@react-native/normalize-colors';
import { colorMerge, isGrey } from '@/ui/theme/colors';
import { contrastRatio } from '@/ui/theme/contrast';
import type { HtmlElement } from './parseHtml';

/** What an element hands down to the text inside of it. */
export type HtmlStyle = {
  color?: string;
  fontWeight?: '400' | '700';
  fontStyle?: 'normal' | 'italic';
  textDecorationLine?: 'none' | 'underline' | 'line-through';
  textAlign?: 'left' | 'center' | 'right' | 'justify';
};

const tagStyles = new Map<string, HtmlStyle>([
  ['b', { fontWeight: '700' }],
  ['strong', { fontWeight: '700' }],
  ['i', { fontStyle: 'italic' }],
  ['em', { fontStyle: 'italic' }],
  ['u', { textDecorationLine: 'underline' }],
  ['s', { textDecorationLine: 'line-through' }],
  ['del', { textDecorationLine: 'line-through' }],
  ['center', { textAlign: 'center' }],
]);

/** The first of `choices` that is a word of `value`. */
const oneOf = <T extends string>(value: string, ...choices: T[]) =>
  choices.find((choice) => value.split(' ').includes(choice));

function readWeight(value: string): HtmlStyle['fontWeight'] {
  if (/^(bold|bolder|[6-9]00)$/.test(value)) return '700';
  return /^(normal|lighter|[1-5]00)$/.test(value) ? '400' : undefined;
}

function readProperty(name: string, value: string): HtmlStyle {
  switch (name) {
    case 'color':
      return { color: normalizeColor(value) ? value : undefined };
    case 'font-weight':
      return { fontWeight: readWeight(value) };
    case 'font-style':
      return { fontStyle: oneOf(value, 'normal', 'italic') };
    case 'text-decoration':
      return { textDecorationLine: oneOf(value, 'none', 'underline', 'line-through') };
    case 'text-align':
      return { textAlign: oneOf(value, 'left', 'center', 'right', 'justify') };
    default:
      return {};
  }
}

/** The element's own style, from its tag and its attributes. What is not understood is left out. */
export function htmlStyle({ tag, attributes }: HtmlElement): HtmlStyle {
  const { color = '', align = '', style = '' } = attributes;
  const declarations = `color:${color};text-align:${align};${style}`.toLowerCase().split(';');
  const entries = declarations.flatMap((declaration) => {
    const [name = '', value = ''] = declaration.replace('!important', '').split(':');
    return Object.entries(readProperty(name.trim(), value.trim()));
  });
  return { ...tagStyles.get(tag), ...Object.fromEntries(entries.filter(([, value]) => value)) };
}

const minContrast = 4.5;

/**
 * An author chooses colours for a white page. One that cannot be read on `surface` moves towards
 * the surface's own text colour until it can; black, white or grey becomes that colour.
 */
export function legibleColor(color: string, surface: { raw: string; on: string }): string {
  const shares = isGrey(color) ? [1] : [1, 0.85, 0.7, 0.55, 0.4, 0.25];
  const mixes = shares.map((share) => colorMerge(color, surface.on, share));
  return mixes.find((mix) => contrastRatio(mix, surface.raw) >= minContrast) ?? surface.on;
}
