// @ownPage: it watches how the app starts.
import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { registerFonts } from './fonts';

const loadedFonts = () =>
  performance
    .getEntriesByType('resource')
    .flatMap(({ name }) => /(\w+)\.ttf$/.exec(name)?.[1] ?? [])
    .sort();

test('a browser loads the icons and the weights that a text shows, no others', async () => {
  registerFonts();
  render(<p style={{ fontFamily: 'Inter-Medium' }}>Planning</p>);
  await vi.waitFor(() => expect(loadedFonts()).toHaveLength(2));
  await document.fonts.ready;
  expect(loadedFonts()).toEqual(['Inter_500Medium', 'MaterialCommunityIcons']);
});
