/*
 * Renders a template through `CustomComponentList` with a registry of two components, then
 * measures the boxes on the page to show that a bad entry fails alone and that nested rows split
 * their width evenly.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { CustomComponentList, TemplateRegistryContext } from './CustomComponentList';

const registry = {
  Tile: ({ title }: { title?: string }) => <Text>{title}</Text>,
  Broken: () => {
    throw new Error('A broken widget');
  },
};
const tile = (title: string) => ({ name: 'Tile', props: { title } });

test('an unknown or broken entry leaves its cell empty and the others alone', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  onTestFinished(() => report.mockRestore());
  // Plain objects inherit `constructor`, so that name stays unknown only because the lookup uses
  // `Object.hasOwn`.
  const components = [
    'constructor',
    'Broken',
    tile('whole'),
    [[tile('quarter'), null], tile('half')],
    ['NoSuchTile', tile('right')],
  ];
  renderInApp(
    <TemplateRegistryContext value={registry}>
      <CustomComponentList components={components} />
    </TemplateRegistryContext>,
  );
  const boxOf = (text: string) => screen.getByText(text).getBoundingClientRect();
  await screen.findByText('whole');
  // Two cells share a row with a gap of 16: a row of 416 gives (416 - 16) / 2 = 200 for each, and
  // a row nested in such a cell gives (200 - 16) / 2 = 92.
  expect(boxOf('half').width).toBeCloseTo((boxOf('whole').width - 16) / 2, 0);
  expect(boxOf('quarter').width).toBeCloseTo((boxOf('half').width - 16) / 2, 0);
  expect(boxOf('right').left).toBe(boxOf('half').left);
});
