import { test as base, type Page } from '@playwright/test';
import type { DemoClub } from '../demo/club.ts';
import { demoPassword } from '../demo/data/members.ts';
import { startServer } from '../demo/server.ts';
import { watchToasts } from '../test/watchToasts.ts';
import { type ClubName, fillStorage, storeSession } from './storeSession.ts';
import { shiftClock } from './touring/inPage.ts';
import { startTime } from './touring/openClub.ts';

/** Somebody with the app in a hand, and a demo club of their own. */
export type Member = {
  page: Page;
  club: DemoClub;
  open: (path?: string) => Promise<void>;
  /** Opens the app as a member who is signed in already: quicker than the form. */
  openAs: (email: string, mainClub?: ClubName, path?: string) => Promise<void>;
  signIn: (email: string, password?: string) => Promise<void>;
  press: (button: string | RegExp) => Promise<void>;
  /** The code of the latest mail. */
  readCode: () => string;
};

export const test = base.extend<{ member: Member }>({
  member: async ({ page }, use) => {
    const offset = startTime - Date.now();
    await page.context().addInitScript(shiftClock, offset);
    await page.context().addInitScript(watchToasts);
    const server = await startServer({
      now: () => Date.now() + offset,
      port: 0,
      webRoot: 'dist/web',
      hasControls: true,
      onMail: () => {},
    });
    const { club } = server;
    const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
    const problems: string[] = [];
    page.on('pageerror', (error) => problems.push(error.message));

    await use({
      page,
      club,
      press,
      open: async (path = '') => void (await page.goto(`${server.address}/${path}`)),
      async openAs(email, mainClub, path = '') {
        await page.addInitScript(fillStorage, await storeSession(club, email, mainClub));
        await page.goto(`${server.address}/${path}`);
      },
      async signIn(email, password = demoPassword) {
        await page.getByLabel('Email address').fill(email);
        await page.getByLabel('Password').fill(password);
        await press('Sign In');
      },
      readCode: () => club.mails.at(-1)?.code ?? 'no mail has come',
    });

    // The app restarts after an error in a screen, which a journey might not notice.
    const restarts = await page.evaluate(() => localStorage.getItem('vl-crash-restarts'));
    if (restarts) problems.push('A screen could not be rendered');
    await page.close();
    await server.close();
    base.expect(problems).toEqual([]);
  },
});

export { expect } from '@playwright/test';
