// What journeys look for and press. Names are whole ones, unless they are patterns.
import { expect, type Member } from './member.ts';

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

/** Presses a button of an embedded page. A click does not wait for the screen that slides in with it. */
export async function pressOnWebPage({ page }: Member, name: Name): Promise<void> {
  const frame = page.locator('iframe');
  await expect(frame).toBeInViewport({ ratio: 1 });
  await frame.contentFrame().getByRole('button', { name }).last().click();
}

export const openTab = ({ page }: Member, name: string) =>
  page.getByRole('tab', { name, exact: true }).click();

/** Presses the arrow in the header. */
export const goBack = ({ page }: Member) =>
  page.getByRole('link', { name: 'Back', exact: true }).click();

/** Stops the club's clock at `now`, and lets the page's run on from there. */
export async function setTime({ club, page }: Member, now: number): Promise<void> {
  club.world.now = () => now;
  await page.clock.setSystemTime(now);
}
