/*
 * Takes screenshots of the login screen in both themes and of two pictures side by side, for a
 * person to look at. Nothing compares the images.
 */
import { screen } from '@testing-library/react';
import { test } from 'vitest';
import { page } from 'vitest/browser';
import { AppNavigator } from '@/app/shell/AppNavigator';
import { createClub } from '../../../demo/club';
import { renderInApp } from '../../../test/renderInApp';

const wait = (ms: number) => new Promise((r) => setTimeout(r, ms));
test.each(['light', 'dark'] as const)('login %s', async (theme) => {
  const club = createClub();
  renderInApp(<AppNavigator />, { club, theme });
  await screen.findByText('Sign In');
  // The text can be found before the pictures are drawn, so the shot waits another half second.
  await wait(500);
  await page.screenshot({ path: `/tmp/shots/entry-login-${theme}.png` });
});
test('pictures', async () => {
  await page.viewport(1100, 1080);
  document.body.innerHTML = '<div style="display:flex;gap:10px"><img src="/assets/images/Login/login.jpeg"/><img src="/assets/images/Login/createAccount.jpeg"/></div>';
  await wait(800);
  await page.screenshot({ path: `/tmp/shots/entry-pictures.png` });
  // Leaves a narrow viewport behind instead of the wide one set above.
  await page.viewport(412, 860);
});
