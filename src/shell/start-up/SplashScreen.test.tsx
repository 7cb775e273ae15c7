/*
 * Renders the splash under a dark theme setting and checks that the computed ground is black, not
 * the light default.
 */
import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { SplashScreen } from './SplashScreen';

test('the splash shows in the mode that the member has chosen', async () => {
  renderInApp(<SplashScreen />, { theme: 'dark' });
  const splash = await screen.findByTestId('splash');
  expect(getComputedStyle(splash).backgroundColor).toBe('rgb(0, 0, 0)');
});
