/*
 * Runs the app's start in a real page against a demo club whose `faults` object each test may
 * change while the page is open. Most tests first call `beMember`, so that a reload or a link
 * afterwards meets a member who has already got in. A fault is set before the load that must
 * suffer from it and is cleared only once its effect is on the screen. The expectations after that
 * wait for the app to recover within the same page.
 */
import { expectToast } from './controls.ts';
import { expect, type Member, test } from './member.ts';

async function beMember({ page, openAs }: Member) {
  await openAs('lea@club.test', 'halleVapeur');
  // Waiting for the greeting ends the first start, so a fault set next can only hit the load that
  // follows it.
  await expect(page.getByText('Hello Léa!')).toBeVisible();
}

test('without network the app waits, says so, and is there when the network is back', async ({
  member,
}) => {
  const { page, club } = member;
  await beMember(member);
  // Set before the reload, so that the start itself finds no network.
  club.faults.offline = true;
  await page.reload();
  await expectToast(member, 'No internet connection');
  // A hidden field would also pass on a page that is still blank, so this comes after the toast.
  // It shows that a lost network does not send the member back to signing in.
  await expect(page.getByLabel('Email address')).toBeHidden();
  // Nothing is pressed or reloaded from here on: the greeting has to come from the app trying
  // again by itself.
  club.faults.offline = false;
  await expect(page.getByText('Hello Léa!')).toBeVisible();
});

test('the access card opens the door before the app is ready', async ({ member }) => {
  const { page, club, press } = member;
  await beMember(member);
  await press('Access Card');
  const card = page.getByRole('button', { name: 'Access card' });
  await expect(card).toBeVisible();

  club.faults.offline = true;
  await page.reload();
  // The club is still offline here, so the card cannot depend on an answer from it.
  await expect(card).toBeVisible();
  club.faults.offline = false;
  await press('Access the application');
  await expect(page.getByText('Hello Léa!')).toBeVisible();
});

test('a club that answers garbage, then slowly, loses nobody', async ({ member }) => {
  const { page, club } = member;
  await beMember(member);
  Object.assign(club.faults, { garbled: true });
  await page.reload();
  await expectToast(member, 'No internet connection');
  // Both faults change in one step, so the next attempt gets readable answers, each 1.5 seconds
  // late.
  Object.assign(club.faults, { garbled: false, latencyInMs: 1500 });
  await expect(page.getByText('Hello Léa!')).toBeVisible();
});

test('a link opens its screen, whether the app runs or not', async ({ member }) => {
  const { page, open } = member;
  await beMember(member);
  const memberArea = page.getByRole('tab', { name: 'Member Area' });
  const home = page.getByRole('tab', { name: 'Home' });

  await open('?link=com.vireloft://memberArea');
  await expect(memberArea).toHaveAttribute('aria-selected', 'true');
  // Leaves the member area, as the next expectation would otherwise pass on the tab selected by
  // the first link.
  await home.click();
  await page.evaluate(() => {
    // Changing only the hash loads no new document, so the running app has to notice the link
    // itself, whereas `open` above goes through a start.
    location.hash = 'link=com.vireloft://memberArea';
  });
  await expect(memberArea).toHaveAttribute('aria-selected', 'true');
  await home.click();
  await page.reload();
  await expect(page.getByText('Hello Léa!')).toBeVisible();
});

test('a club that asks for a newer app gets the member to update', async ({ member }) => {
  const { page, club, open } = member;
  // There is no `beMember` here: the very first load must already meet this version.
  club.faults.acceptedVersion = '99.0.0';
  await open();
  await expect(page.getByText('An update is available!')).toBeVisible();
});

test('a script in whose place a portal has sent its page is fetched again', async ({ member }) => {
  member.page.removeAllListeners('pageerror'); // The page is a syntax error as a script.
  const portalPage = { contentType: 'text/html', body: '<h1>Welcome to our hotel</h1>' };
  // The first two matching requests get the HTML with a success status, and later ones reach the
  // real script. The route must stand before `beMember` opens the page.
  await member.page.route(/CoreApp.*\.js$/, (route) => route.fulfill(portalPage), { times: 2 });
  await beMember(member);
});
