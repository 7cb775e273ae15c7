/*
 * Signs in, picks a club, opens the card and sets the theme with keys alone. `pressOn` focuses a
 * control itself before it sends the key, so it proves that the control answers to that key, not
 * that Tab leads there. The order of focus is tested where keys go to `page.keyboard`, which types
 * into whatever has the focus.
 */
import { expect, test } from './member.ts';

test('a member gets through the app without touching it', async ({ member }) => {
  const { page, open } = member;
  const pressOn = async (
    role: 'button' | 'checkbox' | 'radio' | 'tab',
    name: string,
    key: string,
  ) => page.getByRole(role, { name }).press(key);
  await open();
  await page.getByLabel('Email address').fill('lea@club.test');
  // Enter has to move the focus to the password, since the next line types without looking for a
  // field.
  await page.keyboard.press('Enter');
  await page.keyboard.type('democlub');
  await page.keyboard.press('Enter');

  await pressOn('checkbox', 'Nearby', 'Space');
  await expect(page.getByRole('checkbox', { name: 'Nearby' })).toBeChecked();
  await pressOn('checkbox', 'Nearby', 'Space');
  await pressOn('button', 'Halle Vapeur', 'Enter');

  await pressOn('button', 'Access Card', 'Enter');
  const card = page.getByRole('button', { name: 'Access card' });
  await card.focus();
  // The next stop is in sight, not on one of the screens behind.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Hello Léa!' })).toBeVisible();

  await pressOn('tab', 'Menu', 'Enter');
  await pressOn('button', 'Dark mode', 'Enter');
  await pressOn('button', 'Activated', 'Space');
  // Once the choice is made, the focus must return to the button that opened it; the Enter below
  // relies on that to open it again.
  await expect(page.getByRole('button', { name: 'Dark mode' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Activated', pressed: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Dark mode' })).toBeFocused();
});
