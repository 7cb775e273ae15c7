/*
 * Runs through the screens of a visitor and of a signed-in member, and checks on each where the
 * focus lands and whether axe finds faults. The focus is mostly checked first, which also makes
 * sure that the new screen is there before axe looks at it. Both tests share one helper for the
 * axe run.
 */
import axe from 'axe-core';
import { openMenu } from './controls.ts';
import { expect, type Member, test } from './member.ts';

/** Checks names, headings and landmarks of what is shown. Colours are the clubs' own. */
async function expectReadable({ page }: Member) {
  // Defines axe as a global of the current document. This is done at each call, since a newly
  // loaded page wouldn't have it.
  await page.evaluate(axe.source);
  const findFaults = () =>
    page.evaluate(async () => {
      const { violations } = await (window as unknown as { axe: typeof axe }).axe.run({
        rules: {
          'color-contrast': { enabled: false },
          // It joins the lines of a control without a blank, and then misses them in its name.
          'label-content-name-mismatch': { enabled: false },
        },
      });
      // Gives one line for each faulty element, so a failing test names the rule and shows the
      // markup.
      return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
    });
  // Repeats the run until nothing is found, so a fault during a transition may pass, but one that
  // stays fails the test.
  await expect.poll(findFaults).toEqual([]);
}

test('the focus follows a visitor, and every control has a name', async ({ member }) => {
  const { page, open, press } = member;
  const signIn = page.getByRole('button', { name: 'Sign In' });
  await open();
  await page.getByLabel('Email address').fill('lea@club.test');
  await page.getByLabel('Password').fill('not hers');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Invalid authentication')).toBeVisible();
  await expect(page.getByLabel('Password')).toBeFocused();
  await expectReadable(member);

  const forgotten = page.getByRole('button', { name: 'Forgot password?' });
  await forgotten.press('Enter');
  await expect(page.getByRole('heading', { level: 1 })).toBeFocused();
  await expectReadable(member);
  await page.keyboard.press('Escape');
  await expect(signIn).toBeVisible();
  // Closing the screen must give the focus back to the button that opened it, so a keyboard user
  // goes on from the same place.
  await expect(forgotten).toBeFocused();

  await press('Create a new account');
  await page.getByRole('textbox', { name: 'Email' }).fill('ana@club.test');
  await page.getByRole('textbox', { name: 'Password' }).fill('secret');
  await page.getByRole('button', { name: 'Next' }).press('Enter');
  // The focus is on an element around the field, not on the field itself: the text box is searched
  // for inside whatever has the focus.
  await expect(page.locator(':focus').getByRole('textbox', { name: 'First name' })).toBeVisible();
  await expectReadable(member);
});

test('the focus follows a member, and every control has a name', async ({ member }) => {
  const { page, open, signIn, press } = member;
  const title = (name: string) => page.getByRole('heading', { name, level: 1 });
  await open();
  await signIn('lea@club.test');
  await expect(title('Select a club')).toBeFocused();
  await expectReadable(member);
  await press('Halle Vapeur');
  await expect(title('Hello Léa!')).toBeFocused();
  await expectReadable(member);

  await press('Access Card');
  await expect(title('Access card')).toBeFocused();
  await expectReadable(member);
  // The smaller side of the button counts, and must be at least 44 pixels. Rounding lets 43.6
  // pass, while a button without a box counts as 0 and fails.
  const arrow = await page.getByLabel('Back').boundingBox();
  expect(Math.round(Math.min(arrow?.width ?? 0, arrow?.height ?? 0))).toBeGreaterThanOrEqual(44);

  await openMenu(member);
  await expectReadable(member);
  await press('Language');
  await expect(page.getByRole('dialog')).toBeFocused();
  await expectReadable(member);
});
