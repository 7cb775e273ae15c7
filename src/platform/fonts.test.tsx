// @ownPage: it watches how the app starts.
import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { registerFonts } from './fonts';

const loadedFonts = () =>
  performance
    .getEntriesByType('resource')
    .flatMap(({ name }) => /(\w+)\.ttf$/.exec(name)?.[1] ?? [])
    .sort();

const always = ['FragmentMono_400Regular', 'MaterialCommunityIcons'];

test('fonts whose request fails once come with the next try', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const tried = new Set<string>();
  class UnsteadyFont extends FontFace {
    constructor(family: string, source: string, settings?: FontFaceDescriptors) {
      const isLost = source.startsWith('url') && !tried.has(family);
      super(family, isLost ? 'url("/lost.woff")' : source, settings);
      if (isLost) tried.add(family);
    }
  }
  vi.stubGlobal('FontFace', UnsteadyFont);
  registerFonts();
  render(<p style={{ fontFamily: 'Inter-Bold, material-community' }}>Planning</p>);
  const arrived = () =>
    [...document.fonts].filter(({ status }) => status === 'loaded').map(({ family }) => family);
  await vi.waitFor(() => {
    expect(arrived()).toContain('material-community');
    expect(loadedFonts()).toEqual([...always, 'Inter_700Bold'].sort());
  });
  vi.useRealTimers();
  vi.unstubAllGlobals();
  document.fonts.clear();
  performance.clearResourceTimings();
});

test('a browser loads the icons, the numbers of a workout and the weights that a text shows', async () => {
  registerFonts();
  render(<p style={{ fontFamily: 'Inter-Medium' }}>Planning</p>);
  await vi.waitFor(() => expect(loadedFonts()).toHaveLength(3));
  await document.fonts.ready;
  expect(loadedFonts()).toEqual([...always, 'Inter_500Medium'].sort());
});
