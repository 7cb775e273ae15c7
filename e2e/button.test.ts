/*
 * Compares the sign-in button's background before a refused sign-in and after it, polling at the
 * end because the color may take a moment to return once the error shows.
 */
import { expect, test } from './member.ts';

test('a button that was busy looks as it did before', async ({ member: { page, open } }) => {
  await open();
  await page.getByLabel('Email address').fill('lea@club.test');
  await page.getByLabel('Password').fill('wrong');
  const signIn = page.getByRole('button', { name: 'Sign In' });
  const color = () => signIn.evaluate((button) => getComputedStyle(button).backgroundColor);
  const before = await color();
  await signIn.click({ delay: 200 });
  await expect(page.getByText('Invalid authentication')).toBeVisible();
  await expect.poll(color).toBe(before);
});
