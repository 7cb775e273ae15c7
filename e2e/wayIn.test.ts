import { expect, test } from './member.ts';

test('from a new account to the own club', async ({ member }) => {
  const { page, open, press, readCode } = member;
  await open();
  await press('Create a new account');
  await page.screenshot({ path: '/tmp/shots/create1.png' });
});
