// What journeys look for and press. Names are whole ones, unless they are patterns.
import type { Locator } from '@playwright/test';
import { takeToast } from '../test/watchToasts.ts';
import { expect, type Member } from './member.ts';
import { scrollList, shiftClock, waitForRest } from './touring/inPage.ts';

type Name = string | RegExp;

export const button = ({ page }: Member, name: Name) =>
  page.getByRole('button', { name, exact: true }).first();

export async function press(member: Member, ...names: Name[]): Promise<void> {
  for (const name of names) await button(member, name).click();
}

/** A text, or a part of one, on the screen in front: that screen comes last in the page. */
export const shown = ({ page }: Member, text: Name) =>
  page.getByText(text).filter({ visible: true }).last();

export const see = (member: Member, text: Name) => expect(shown(member, text)).toBeVisible();

/** Waits until a toast has shown this, even if it has gone again by now. */
export const expectToast = ({ page }: Member, text: Name) =>
  expect
    .poll(() => page.evaluate(takeToast, text), { message: `a toast that says ${text}` })
    .toBe(true);

/**
 * Presses a button of an embedded page. A click there does not wait for the screen that slides in
 * with the page, nor for the loader over it, which takes every press until it has faded.
 */
export async function pressOnWebPage({ page }: Member, name: Name): Promise<void> {
  const frame = page.locator('iframe');
  const control = frame.contentFrame().getByRole('button', { name }).last();
  await expect(control).toBeVisible();
  await expect(frame).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await control.click();
}

export const openTab = ({ page }: Member, name: string) =>
  page.getByRole('tab', { name, exact: true }).click();

/** Opens the menu of a club with videos. Their tile comes last, and moves what stands below it. */
export async function openMenu(member: Member): Promise<void> {
  await openTab(member, 'Menu');
  await expect(button(member, 'Videos')).toBeVisible();
}

export async function openFromMenu(member: Member, entry: Name): Promise<void> {
  await openMenu(member);
  await member.press(entry);
}

/** Presses the arrow in the header. */
export const goBack = ({ page }: Member) =>
  page.getByRole('link', { name: 'Back', exact: true }).click();

/**
 * Presses the browser's Back. The app responds by returning to its last history entry: a second
 * press before then would leave the page.
 */
export const pressBrowserBack = ({ page }: Member) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const { guardId } = history.state;
        addEventListener('popstate', ({ state }) => state?.guardId === guardId && resolve());
        history.back();
      }),
  );

/** A dialog that is closing still takes the browser's Back, and ignores it. */
export const expectNoDialog = ({ page }: Member) =>
  expect(page.locator('[aria-modal=true]')).toHaveCount(0);

/** Scrolls until a long list has mounted the row. A row that loads late is met on the next lap. */
export async function scrollToRow({ page }: Member, row: Locator): Promise<void> {
  const lookOrScroll = async () => {
    await page.evaluate(waitForRest);
    if (await row.isVisible()) return true;
    if (!(await page.evaluate(scrollList, 400))) await page.evaluate(scrollList, -1e6);
    return false;
  };
  await expect.poll(lookOrScroll, { intervals: [0], timeout: 60_000 }).toBe(true);
}

/** Stops the club's clock at `now`, and lets that of the pages opened next run on from there. */
export async function setTime({ club, page }: Member, now: number): Promise<void> {
  await page.context().addInitScript(shiftClock, now - club.world.now());
  club.world.now = () => now;
}
