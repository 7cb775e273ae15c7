/*
 * Pins down how `parseEntry` turns hand-typed template entries into a component name and props,
 * covering the text shorthands, the entries that ask for nothing and the clean-up of props.
 */
import { expect, test } from 'vitest';
import { parseEntry } from './parseEntry';

/**
 * Only `Tile` counts as registered, so other names fall through to the prefix checks.
 */
const parse = (entry: unknown) => parseEntry(entry, (name) => name === 'Tile');

test.each([
  ['Tile', 'Tile', {}],
  [{ name: 'Tile', props: 'wide' }, 'Tile', {}],
  ['https://a.example', 'ButtonLabelLink', { url: 'https://a.example' }],
  ['https://a.example ', 'ButtonLabelLink', { url: 'https://a.example', title: '' }],
  [
    'https://a.example Our  story',
    'ButtonLabelLink',
    { url: 'https://a.example', title: 'Our  story' },
  ],
  [
    { name: 'https://a.example', props: { title: 'Lost' } },
    'ButtonLabelLink',
    { url: 'https://a.example' },
  ],
  ['img a.png 1 0', 'ImageRatio', { imageUrl: 'a.png', hideShadow: true }],
  ['img a.png 0 3.1x', 'ImageRatio', { imageUrl: 'a.png', hideShadow: false, aspectRatio: 3.1 }],
  ['img  a.png', 'ImageRatio', { imageUrl: '', hideShadow: false }],
  [
    'txt Hi there',
    'Label',
    { children: 'Hi there', style: [{ fontWeight: 'bold', textAlign: 'left' }] },
  ],
])('%j asks for %s with %j', (entry, name, props) => {
  expect(parse(entry)).toEqual({ name, props });
});

// `txt` lacks the blank that belongs to its prefix, and names are matched by case, so `tile` isn't
// `Tile`.
test.each(['tile', 'txt', 7, null, {}, { name: 7 }])('%j asks for nothing', (entry) => {
  expect(parse(entry)).toBeNull();
});

// A category without a name is dropped whole, while a wrong `imageUrl` costs only that field.
test('props keep their meaning, and lose what has a wrong type or an unknown name', () => {
  const props = {
    title: 2026,
    subTitle: null,
    iconName: { name: 'timer' },
    aspectRatio: '1.5',
    style: { margin: 4 },
    categories: [null, { imageUrl: 'a.png' }, { name: 'Yoga', imageUrl: [] }],
    href: 'javascript:alert(1)',
  };
  expect(parse({ name: 'Tile', props })?.props).toEqual({
    title: '2026',
    subTitle: null,
    aspectRatio: 1.5,
    style: [{ margin: 4 }],
    categories: [{ name: 'Yoga' }],
  });
});
