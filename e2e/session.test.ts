/*
 * Checks what the app keeps and what it drops when it is reloaded, when the club changes and when
 * a member signs out. Each test signs in through the form and picks a club, then changes one of
 * these conditions and looks at what is shown. Two of them use the storage of the browser: one
 * reads its keys after a logout, the other relies on two tabs sharing it.
 */
import { openFromMenu } from './controls.ts';
import { expect, test } from './member.ts';

test('a member who opens the app again is still signed in', async ({ member }) => {
  const { page, open, signIn } = member;
  await open();
  // The second argument replaces the password that `signIn` uses by itself. The form must still
  // work after the refusal.
  await signIn('lea@club.test', 'wrong');
  await expect(page.getByText('Invalid authentication')).toBeVisible();
  await signIn('lea@club.test');
  await page.getByText('Halle Vapeur').click();
  await expect(page.getByText('Hello Léa!')).toBeVisible();

  await page.reload();
  await expect(page.getByText('Hello Léa!')).toBeVisible();
});

test('colours, tabs, home and menu follow the club', async ({ member }) => {
  const { page, open, signIn, press } = member;
  await open();
  await signIn('lea@club.test');
  await page.getByText('Halle Vapeur').click();
  const tab = (name: string) => page.getByRole('tab', { name });
  // Reads the colour that the browser has worked out for the label, at the moment of the call, so
  // it can be called again after the change of club.
  const homeColor = () =>
    tab('Home')
      .getByText('Home', { exact: true })
      .evaluate((label) => getComputedStyle(label).color);
  await expect(tab('Member Area')).toBeVisible();
  const before = await homeColor();

  await tab('Menu').click();
  await expect(page.getByRole('button', { name: 'Chrono' })).toBeVisible();
  await press('Change Club');
  await press('Quai Neuf');
  await page.getByLabel('Back').click();
  await expect(tab('Member Area')).toBeHidden();
  await tab('Home').click();
  // The colour is polled because the new club's style may arrive a little after the tab has
  // opened.
  await expect.poll(homeColor).not.toBe(before);
  await expect(page.getByRole('button', { name: 'Réserver' })).toBeVisible();
  await tab('Menu').click();
  await expect(page.getByRole('button', { name: 'Timer' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Questionnaire' })).toBeHidden();
});

test('the next member finds nothing of the last one', async ({ member }) => {
  const { page, open, signIn, press } = member;
  await open();
  await signIn('lea@club.test');
  await page.getByText('Halle Vapeur').click();
  await press('Access Card');
  await expect(page.getByRole('button', { name: 'Access card' })).toBeVisible();

  await openFromMenu(member, 'View my profile');
  await page.getByText('Logout').click();
  await press('Confirm');
  // The address is meant to stay in the form after a logout, so finding it there is no failure.
  // What has to be gone are the stored entries with "secret" in their names.
  await expect(page.getByLabel('Email address')).toHaveValue('lea@club.test');
  const secrets = await page.evaluate(() =>
    Object.keys(localStorage).filter((name) => name.includes('secret')),
  );
  expect(secrets).toEqual([]);

  await signIn('max@club.test');
  // Being asked for a club shows that the choice of the last member isn't carried over to this
  // one.
  await expect(page.getByText('Select a club')).toBeVisible();
});

test('who signs out in one tab is signed out in every other', async ({ member }) => {
  const { page, open, signIn, press } = member;
  await open();
  await signIn('lea@club.test');
  await page.getByText('Halle Vapeur').click();
  // A page in the same context shares its storage and cookies, so the second tab is signed in
  // without the form.
  const otherTab = await page.context().newPage();
  await otherTab.goto(page.url());
  await expect(otherTab.getByText('Hello Léa!')).toBeVisible();
  await expect(page.getByText('Hello Léa!')).toBeVisible();

  await openFromMenu(member, 'View my profile');
  await page.getByText('Logout').click();
  await press('Confirm');
  // Nothing is pressed or reloaded in the other tab; it has to notice the logout by itself.
  await expect(otherTab.getByLabel('Email address')).toBeVisible();
});
