/*
 * Checks that the browser's Back undoes one step of the app at a time and leaves the app when no
 * step remains. The loop runs the same journeys twice: by touch where the app is the page itself,
 * and by mouse where it is a frame. `reach` hides that difference, so a test looks through `app`
 * and presses through `use`. Journeys that return to their first screen end with
 * `expectBackToLeave`.
 */
import { pressBrowserBack } from './controls.ts';
import { expect, type Member, test } from './member.ts';

/** The app is a frame of the page in a wide window, else the page itself. */
function reach(member: Member, isWide: boolean) {
  const { page } = member;
  const app = isWide ? page.frameLocator('#phone') : page;
  const use = (role: 'button' | 'tab', name: string) => {
    const control = app.getByRole(role, { name });
    // A tap needs a touch context, which `wideWindow` switches off.
    return isWide ? control.click() : control.tap();
  };
  const back = () => pressBrowserBack(member);
  // Expects the sign-in screen to be open, and ends with the choice of a club.
  const enterClub = async () => {
    await app.getByLabel('Email address').fill('lea@club.test');
    await app.getByLabel('Password').fill('democlub');
    await use('button', 'Sign In');
    await use('button', 'Halle Vapeur');
  };
  return { app, use, back, enterClub };
}

/**
 * The tab began on `about:blank`. Reaching it with a single step shows that the app has left no
 * spare entries in the history.
 */
async function expectBackToLeave({ page, open }: Member) {
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('about:blank');
  await open(); // Every journey ends with a look at the app's storage.
}

const wideWindow = { viewport: { width: 1280, height: 900 }, isMobile: false, hasTouch: false };

test.describe('in a wide window', () => {
  test.use(wideWindow);

  test('a click beside the phone leaves the keys to the app', async ({ member }) => {
    const { app, use } = reach(member, true);
    await member.open();
    await use('button', 'Forgot password?');
    // This point lies on the outer page. The click could move the focus out of the frame, and
    // Escape would then miss the app.
    await member.page.mouse.click(20, 20);
    await member.page.keyboard.press('Escape');
    await expect(app.getByRole('button', { name: 'Sign In' })).toBeVisible();
  });
});

for (const isWide of [false, true]) {
  test.describe(isWide ? 'by mouse in a wide window' : 'by touch on a phone', () => {
    // Inside `describe`, so the window size applies to this round only.
    if (isWide) test.use(wideWindow);

    test('Back steps back in a wizard, pops its screen, and then leaves', async ({ member }) => {
      const { app, use, back } = reach(member, isWide);
      await member.open();
      await use('button', 'Create a new account');
      await app.getByRole('textbox', { name: 'Email' }).fill('ana@club.test');
      await app.getByRole('textbox', { name: 'Password' }).fill('secret');
      await use('button', 'Next');
      await expect(app.getByRole('textbox', { name: 'First name' })).toBeVisible();

      // The first Back stays within the wizard and keeps what was typed; the second closes the
      // wizard.
      await back();
      await expect(app.getByRole('textbox', { name: 'Email' })).toHaveValue('ana@club.test');
      await back();
      await expect(app.getByRole('button', { name: 'Sign In' })).toBeVisible();
      await expectBackToLeave(member);
    });

    test('after a reload Back closes a dialog, a tab and a screen in turn', async ({ member }) => {
      const { app, use, back, enterClub } = reach(member, isWide);
      await member.open();
      await enterClub();
      await expect(app.getByText('Hello Léa!')).toBeVisible();
      // A reload discards the app's memory but not the browser's history. The screen, tab and
      // dialog opened afterwards must still close in reverse order, one for each Back.
      await member.page.reload();
      await use('button', 'Access Card');
      await use('tab', 'Menu');
      await use('button', 'Dark mode');
      await expect(app.getByRole('dialog')).toBeVisible();

      await back();
      await expect(app.getByRole('button', { name: 'Dark mode' })).toBeVisible();
      await back();
      await expect(app.getByRole('heading', { name: 'Access card' })).toBeVisible();
      await back();
      await expect(app.getByRole('heading', { name: 'Hello Léa!' })).toBeVisible();
      await expectBackToLeave(member);
    });

    test('pages visited in a closed frame swallow no Back', async ({ member }) => {
      const { app, use, back } = reach(member, isWide);
      await member.open();
      // Runs in the document of the app, so in a wide window this is a frame within the frame. Its
      // first load adds no history entry, but later ones do, hence several addresses.
      await app.getByRole('button', { name: 'Sign In' }).evaluate(async () => {
        const frame = document.createElement('iframe');
        for (const path of ['/favicon.ico?1', '/favicon.ico?2', '/favicon.ico?3']) {
          const loaded = new Promise((resolve) => frame.addEventListener('load', resolve));
          frame.src = path;
          if (!frame.isConnected) document.body.append(frame);
          await loaded;
          // A navigation started while the load event is still being handled would replace the
          // history entry instead of adding one, so a timer lets the event finish first.
          await new Promise((resolve) => setTimeout(resolve));
        }
        frame.remove();
      });
      await use('button', 'Forgot password?');
      await back();
      await expect(app.getByRole('button', { name: 'Sign In' })).toBeVisible();
      await expectBackToLeave(member);
    });

    test.describe('in a browser whose language the app lacks', () => {
      test.use({ locale: 'en-US' });

      test('a link in the address opens once, at the start or later', async ({ member }) => {
        const { page, open } = member;
        const { app, back } = reach(member, isWide);
        const link = 'link=com.vireloft://passwordRecovery?email=noa@club.test&code=123456';
        const signIn = app.getByRole('button', { name: 'Sign In' });
        // First the link is in the query, when the app starts. After the reload it must not open
        // again.
        await open(`?${link}&language=en-GB`);
        await expect(app.getByLabel('New password')).toBeVisible();
        await page.reload();
        await expect(signIn).toBeVisible();

        // Now the link follows the `#`. A change of that part alone doesn't load a page anew, so a
        // running app has to notice it.
        await open(`?language=en-GB#${link}`);
        await expect(app.getByLabel('New password')).toBeVisible();
        // The link is taken out of the address once used, while the language stays.
        await expect(page).toHaveURL(/\/\?language=en-GB$/);
        await back();
        await expect(app.getByRole('textbox', { name: 'New password' })).toBeHidden();
      });
    });
  });
}
