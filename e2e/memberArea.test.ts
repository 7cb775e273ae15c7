/*
 * Plays the shop and the contract pages of the member area against the demo club: tickets, a
 * subscription, an upgrade, a cancellation and unpaid dues. The tests enter by a link, fill a
 * cart, confirm the dialogs it raises and pay. Halle Vapeur pays in an embedded bank page, reached
 * with `pressOnWebPage`; the other purchases end in `payByCard`. Dates and amounts are fixed
 * because the fixture shifts the clock to a set start time.
 */
import {
  expectToast,
  press,
  pressBrowserBack,
  pressOnWebPage,
  scrollToRow,
  see,
} from './controls.ts';
import { expect, type Member, test } from './member.ts';
import type { ClubName } from './storeSession.ts';

const open = (member: Member, email: string, club: ClubName, link = 'memberArea') =>
  member.openAs(email, club, `?link=com.vireloft://${link}`);

/**
 * Clicks at once, so a second call would take the tick away again.
 */
const tick = ({ page }: Member, name: RegExp) => page.getByRole('checkbox', { name }).click();
const type = ({ page }: Member, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).fill(text);

async function confirm({ page }: Member, title: string) {
  // Looks only inside the dialog with this title and waits until it is gone. Two can follow each
  // other, and the Confirm of the first must not be taken for that of the second.
  const dialog = page.getByRole('dialog', { name: title });
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await expect(dialog).toBeHidden();
}

/** This club takes payments on the bank's web page. */
async function fillCartAtHalleVapeur(member: Member) {
  await open(member, 'lea@club.test', 'halleVapeur', 'memberAreaShop?type=regular');
  await tick(member, /^Bilan corporel/);
  await press(member, 'Add to cart');
}

/**
 * Expects the cart in front with its terms not yet accepted. "Pay" is matched as a whole name, so
 * it cannot hit "Payment".
 */
async function payByCard(member: Member) {
  await tick(member, /I have read and accept/);
  await press(member, 'Payment');
  await press(member, 'Pay');
  await expectToast(member, 'Your order is validated');
}

test('a refused booking leads over a new contact to tickets, which book the class', async ({
  member,
}) => {
  const { page } = member;
  await open(member, 'sam@club.test', 'harbourLane', 'planning');
  // A locator is looked up anew at each use, so the same one serves for the refused booking and
  // for the one after the purchase.
  const book = page.getByRole('button', { name: 'Book, Reformer Pilates' });
  await scrollToRow(member, book);
  await book.click();
  await page.getByRole('alertdialog').getByRole('button').last().click();

  await press(member, 'Continue');
  await member.press(/^Birth date/);
  await confirm(member, 'Birth date');
  await press(member, 'Next');
  await page.getByRole('radio', { name: 'Man', exact: true }).click();
  await press(member, 'Next');
  // Part of an address is enough: the member then picks the full one from the suggestions.
  await type(member, 'ex. 18 Rue Magenta', '6 Ropemaker');
  await member.press(/Ropemaker Lane/);
  await press(member, 'Confirm');

  await see(member, 'By direct debit');
  await scrollToRow(member, page.getByRole('checkbox', { name: /Book of 5 tickets/ }));
  await tick(member, /Book of 5 tickets/);
  await press(member, 'Add to cart');
  await confirm(member, 'Start date');
  await payByCard(member);
  // Tickets give no subscription, yet they are enough for the booking that was refused before.
  await see(member, 'No subscription plan');
  await see(member, '5 available tickets');

  await page.getByRole('tab', { name: 'Planning' }).click();
  await book.click();
  await expectToast(member, 'Your class is booked.');
});

test('a subscription is bought with a debit day, a promo code and a new mandate', async ({
  member,
}) => {
  await open(member, 'ben@club.test', 'summitWorks');
  await press(member, 'Choose my subscription');
  await tick(member, /^Off-peak/);
  await press(member, 'Add to cart');
  await confirm(member, 'Start date');
  await member.page.getByRole('radio', { name: 'Wednesday 15 April' }).click();
  await confirm(member, 'Debit day');
  await type(member, 'Enter a promo code', 'WELCOME10');
  await press(member, 'Use');
  await see(member, '€22.41');

  await press(member, 'Add a mandate');
  await type(member, 'First Name Last Name', 'Ben Ashworth');
  await type(member, 'IBAN', 'GB29 DEMO 6016 1331 9268 19');
  await type(member, 'BIC', 'DEMOGB2L');
  await press(member, 'Continue');
  await press(member, 'Receive a code by sms');
  // `readCode` takes the latest message as it is and does not wait, so the toast has to confirm
  // the sending first.
  await expectToast(member, 'Code sent successfully');
  await type(member, 'Code received by sms', member.readCode());
  await press(member, 'Sign the mandate');

  await payByCard(member);
  await press(member, 'Subscription Details');
  // The debit day chosen in the dialog has to reach the contract.
  await see(member, '15 April 2026');
  // The account number was typed into the form, but must not be left in the browser's storage.
  expect(await member.page.evaluate(() => JSON.stringify(localStorage))).not.toContain('GB29');
});

test('an upgrade is credited for the old subscription, invoiced, and then cancelled', async ({
  member,
}) => {
  const { page } = member;
  await open(member, 'lea@club.test', 'harbourLane');
  await press(member, 'Change my subscription');
  await tick(member, /^Premium/);
  await press(member, 'Add to cart');
  await confirm(member, 'Start date');
  await confirm(member, 'Debit day');
  // 21 of March's 31 days are left of 39.90.
  await see(member, '-€27.03');
  await payByCard(member);

  // Replaces `window.open` to note the address in the page instead of opening a tab. It returns a
  // window, so the caller sees a successful opening. A reload would undo this.
  await page.evaluate(() => {
    window.open = (address) => {
      document.body.dataset.opened = String(address);
      return window;
    };
  });
  // The invoice is for the rest after the credit: 32.87 + 27.03 = 59.90.
  await member.press(/€32.87\s*Premium/);
  await expect(page.locator('body')).toHaveAttribute('data-opened', /^blob:/);
  // A blob address can be read only from within the browser, so the page fetches the file itself.
  // A PDF starts with "%PDF".
  const file = page.evaluate(async () => (await fetch(document.body.dataset.opened ?? '')).text());
  expect(await file).toMatch(/^%PDF/);

  await press(member, 'Subscription Details');
  await press(member, 'Cancel my subscription');
  await see(member, 'Your subscription Premium will expire on 10 March 2027');
  await press(member, 'Proceed with the termination');
  await page.getByRole('radio', { name: 'I am moving away' }).click();
  await press(member, 'Confirm to continue');
  await see(member, 'Are you sure?');
  await press(member, 'Cancel my subscription');
  await see(member, 'Your subscription is cancelled');
  await pressBrowserBack(member);
  await see(member, 'Will be cancelled on 10 March 2027');
});

test('dues are paid on the web page at the second try, and the cart is left alone', async ({
  member,
}) => {
  const { page } = member;
  await fillCartAtHalleVapeur(member);
  await see(member, 'Summary');
  // Changing the hash follows the link inside the running app, with the cart already filled.
  await page.evaluate(() => {
    location.hash = 'link=com.vireloft://memberAreaDueScreen';
  });

  await press(member, 'Confirm payment');
  await pressOnWebPage(member, 'Simuler un refus');
  await expectToast(member, 'Payment failed');
  // The refused page has to be gone before the next try, or its buttons could be taken for those
  // of the new one.
  await expect(page.locator('iframe')).toBeHidden();
  await press(member, 'Confirm payment');
  await pressOnWebPage(member, /Payer 63,90/);
  await expectToast(member, /^The request is being processed/);
  await expect(page.getByRole('button', { name: 'View unpaid invoices' })).toBeHidden();

  await press(member, 'View the shop');
  // Paying the dues must not touch the item put in the cart before.
  await expect(page.getByRole('button', { name: 'My Cart 1' })).toBeVisible();
});

test('a cart that is paid on the web page is emptied, and a declined one is kept', async ({
  member,
}) => {
  const { page } = member;
  await fillCartAtHalleVapeur(member);
  await tick(member, /I have read and accept/);
  await press(member, 'Payment');
  await pressOnWebPage(member, 'Simuler un refus');
  await expectToast(member, 'Payment failed');
  await expect(page.locator('iframe')).toBeHidden();

  // Pays again without refilling the cart or accepting the terms anew, which works only if the
  // refusal left both as they were.
  await press(member, 'Payment');
  await pressOnWebPage(member, /Payer/);
  await expectToast(member, /^The request is being processed/);
  await press(member, 'View the shop');
  await expect(page.getByRole('button', { name: 'My Cart 0' })).toBeVisible();
});
