/*
 * Drives a member's way from the first screen to a club: a new account, a search by distance, a
 * code that a club hands out, a reset password and an address still waiting for its code. Each
 * test receives a member fixture, opens the app through it and then works the page by its visible
 * texts and roles. typeCode fills the code fields in four of the five tests, and confirmAddress
 * builds on it wherever an address has to be confirmed.
 */
import { expectToast } from './controls.ts';
import { expect, type Member, test } from './member.ts';

/**
 * Only the field whose name ends in 1/6 is clicked; the keys go to whatever has the focus, so the
 * page itself must carry them on to the next fields. Clicking the first one again is what lets a
 * second code follow a refused one.
 */
async function typeCode({ page }: Member, code: string) {
  await page.getByRole('textbox', { name: /1\/6$/ }).click();
  await page.keyboard.type(code);
}

async function confirmAddress(member: Member) {
  const { page, press, readCode } = member;
  // The code may arrive after the page is shown. Polling until it has six digits makes sure that
  // the plain readCode calls below find one.
  await expect.poll(readCode).toMatch(/^\d{6}$/);
  // The wrong code must differ from the real one: for 123456 it is 654321, for anything else, say
  // 482913, it is 123456.
  await typeCode(member, readCode() === '123456' ? '654321' : '123456');
  await press('Confirm');
  await expect(page.getByText('Invalid code')).toBeVisible();
  await typeCode(member, readCode());
  await press('Confirm');
}

test('a new account, its code, and the first club found by its name', async ({ member }) => {
  const { page, open, press } = member;
  await open();
  await press('Create a new account');
  await page.getByRole('textbox', { name: 'Email' }).fill('ana@club.test');
  await page.keyboard.press('Enter');
  // Nothing clicks the password field, so this relies on Enter having moved the focus there.
  await page.keyboard.type('secret');
  await page.keyboard.press('Enter');
  for (const [name, text] of Object.entries({
    'First name': 'Ana',
    'Last name': 'Lopes',
    'Phone number': '0612345678',
  }))
    await page.getByRole('textbox', { name }).fill(text);
  await press('Next');
  await page.getByText('Female').click();
  await press('Confirm');

  await expect(page.getByText('ana@club.test')).toBeVisible();
  await confirmAddress(member);

  await page.getByText('Canopée').click();
  await expectToast(member, 'You need an active subscription to join this club');
  // Typed without its accent, the word still has to find "Le Préau". Waiting for another club to
  // vanish shows that the list has been narrowed before the click.
  await page.getByPlaceholder('Search').fill('preau');
  await expect(page.getByText('Halle Vapeur')).toBeHidden();
  await page.getByText('Le Préau').click();
  await expect(page.getByText('Hello Ana!')).toBeVisible();
});

test('the first club found by its distance', async ({ member }) => {
  const { page, open, signIn } = member;
  const context = page.context();
  const nearby = page.getByRole('checkbox', { name: 'Nearby' });
  await open();
  await signIn('ines@club.test');
  await nearby.check();
  await expectToast(member, 'Permission denied for geolocation');

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 45.75, longitude: 4.85 });
  // Playwright's check() does nothing on a box that is already ticked, so it is cleared first to
  // make the app ask for the position again.
  await nearby.uncheck();
  await nearby.check();
  await expect(page.getByText('Casa do Cais')).toBeHidden();
  await page.getByText('Halle Vapeur').click();
  await expect(page.getByText('Hello Inès!')).toBeVisible();
});

test('the first club by the code that it hands out', async ({ member }) => {
  const { page, open, signIn, press } = member;
  await open('?edition=com.vireloft.antenne');
  await signIn('ines@club.test');
  await typeCode(member, 'ZZZZZZ');
  await press('Validate');
  await expect(page.getByText('No club found with this code')).toBeVisible();
  await typeCode(member, 'ANTEN0');
  await press('Validate');
  await page.getByText('Antenne, le club à distance').click();
  await expect(page.getByText('Hello Inès!')).toBeVisible();
});

test('a forgotten password is set anew', async ({ member }) => {
  const { page, open, press, readCode } = member;
  await open();
  await page.getByLabel('Email address').fill('nobody@club.test');
  await press('Forgot password?');
  await press('Receive a reset code');
  await expect(page.getByText('Invalid email address')).toBeVisible();
  // The sign-in field may carry the same label, and fill() throws when several elements match, so
  // the last one in the page is taken.
  await page.getByLabel('Email address').last().fill('noa@club.test');
  await press('Receive a reset code');
  await expect(page.getByText('An email has been sent')).toBeVisible();
  // Read once, without polling, which is why the notice about the email is awaited first.
  await typeCode(member, readCode());
  await page.getByLabel('New password').fill('new secret');
  await press('Validate');
  await expect(page.getByText('Select a club')).toBeVisible();
});

test('an address that was never confirmed', async ({ member }) => {
  const { page, open, signIn } = member;
  await open();
  await signIn('hugo@club.test');
  await expect(page.getByText('hugo@club.test')).toBeVisible();
  await confirmAddress(member);
  await expect(page.getByText('Select a club')).toBeVisible();
});
