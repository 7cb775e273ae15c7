import type { ESTree } from 'vite';

/** What Hermes lacks although the types and browsers know it, by the object that would have it. */
export const missingInHermes: Record<string, string[]> = {
  globalThis: ['WebAssembly', 'SharedArrayBuffer', 'Atomics'],
  Array: ['fromAsync'],
  'Array.prototype': ['toSorted'],
  RegExp: ['escape'],
  Intl: [
    'PluralRules',
    'RelativeTimeFormat',
    'ListFormat',
    'Segmenter',
    'DisplayNames',
    'Locale',
    'DurationFormat',
    'supportedValuesOf',
  ],
};

/**
 * The form of a date that Hermes reads as a browser does. Of others it knows only a few, such as
 * "Tue, 10 Mar 2026 09:00:00 GMT". A month 13 or an hour 25 is a real date to it, not NaN.
 */
export const isoDate = /^\d{4}(-\d\d){0,2}([T ]\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?$/;

const nameOf = (node: ESTree.Node): string => {
  if (node.type === 'Identifier') return node.name;
  return node.type === 'MemberExpression' ? `${nameOf(node.object)}.${nameOf(node.property)}` : '';
};
const textOf = (node?: ESTree.Node) =>
  node?.type === 'Literal' && typeof node.value === 'string' ? node.value : undefined;

/** Why Hermes would fail on a node of the syntax tree, if so. */
export function checkForHermes(node: ESTree.Node): string | undefined {
  const noFlag = 'Hermes lacks the v flag';
  if (node.type === 'Literal' && 'regex' in node)
    return node.regex.flags.includes('v') ? noFlag : undefined;

  if (node.type === 'MemberExpression' && !node.computed) {
    const [owner, member] = [nameOf(node.object), nameOf(node.property)];
    const isMissing = Object.entries(missingInHermes).some(
      ([name, members]) =>
        (name === owner || name.endsWith('.prototype')) && members.includes(member),
    );
    return isMissing ? `Hermes lacks ${member}` : undefined;
  }

  if (node.type !== 'NewExpression' && node.type !== 'CallExpression') return undefined;
  const [first, second] = node.arguments.map(textOf);
  const callee = nameOf(node.callee);
  if (callee === 'RegExp' && second?.includes('v')) return noFlag;
  const isDate = callee === 'Date' || callee === 'Date.parse';
  return isDate && first && !isoDate.test(first)
    ? 'Hermes is sure to read only ISO dates'
    : undefined;
}
