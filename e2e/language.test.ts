/*
 * Switches the app to Spanish while it runs, then reloads to see that the choice was kept.
 */
import { openFromMenu } from './controls.ts';
import { expect, test } from './member.ts';

test('a new language changes the whole app while it is used', async ({ member }) => {
  const { page, openAs, press } = member;
  await openAs('lea@club.test', 'halleVapeur');
  await press('Access Card');
  await openFromMenu(member, 'Language');
  await page.getByText('Español').click();

  await expect(page.getByText('Idioma')).toBeVisible();
  await page.getByRole('tab', { name: 'Inicio' }).click();
  // The card was opened in English before the switch, so its screen has to be translated in place.
  await expect(page.getByRole('heading', { name: 'Tarjeta de acceso' })).toBeVisible();
  await page.reload();
  await expect(page.getByText('¡Hola, Léa')).toBeVisible();
});
