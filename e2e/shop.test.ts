/*
 * Takes members through the club shop, from filling a cart to paying on the bank's page or leaving
 * it unpaid. Small helpers cover the steps that recur, and each expects to start on the right
 * screen: adding starts and ends on a list of products, while changing a quantity and checking out
 * start in the cart. One test also edits the products behind the app, to see how a cart that is
 * out of date is handled.
 */
import { clubIdOf } from '../demo/data/clubs.ts';
import { editProduct } from '../demo/subjects/shop/editProduct.ts';
import { button, expectToast, press, pressBrowserBack, pressOnWebPage, see } from './controls.ts';
import { expect, type Member, test } from './member.ts';

const bank = ({ page }: Member, name: string) =>
  page.frameLocator('iframe').getByRole('button', { name });

/**
 * Adding happens on the product's own screen, so the step back is needed before another product
 * can be added.
 */
async function add(member: Member, product: RegExp) {
  await press(member, product, 'Add to cart');
  await pressBrowserBack(member);
}

/**
 * The quantity is text because the field may also be left empty. Confirm closes the edit only; a
 * quantity of 0 brings up a second question that the caller has to answer.
 */
async function setQuantity(member: Member, product: string, number: string) {
  await press(member, `Edit ${product}`);
  await member.page.getByRole('textbox', { name: 'Modify quantity' }).fill(number);
  await press(member, 'Confirm');
}

/**
 * Payment stays disabled until the box is ticked. The page must hold a single checkbox, as a click
 * on a locator with several matches fails.
 */
async function checkOut(member: Member) {
  await press(member, 'Order');
  await expect(button(member, 'Payment')).toBeDisabled();
  await member.page.getByRole('checkbox').click();
  await press(member, 'Payment');
}

test('a member fills a cart, pays what it shows, and finds the order in the history', async ({
  member,
}) => {
  const { page } = member;
  await member.openAs('sam@club.test', 'harbourLane');
  await press(member, /Club Shop/);
  await add(member, /Insulated tumbler/);
  await press(member, 'View all products', 'Filter');
  await page.getByRole('checkbox', { name: 'Clothing' }).click();
  await press(member, 'Apply');
  await expect(button(member, /Protein bars/)).toBeHidden();
  // The second press must not add another cap: the toast says so, and the cart then counts 2, the
  // tumbler and the cap.
  await press(member, /Run club cap/, 'Add to cart', 'Add to cart');
  await expectToast(member, 'Already in your cart');

  // The cart has to survive a reload.
  await page.reload();
  await press(member, /Club Shop/, 'Cart 2');
  await setQuantity(member, 'Run club cap', '4');
  // One tumbler and four caps. The bank's button and the order in the history must show this same
  // sum.
  await see(member, '74.90');
  await checkOut(member);
  await pressOnWebPage(member, 'Pay €74.90');
  await see(member, 'Your order is validated');
  await see(member, 'Qty: 4');

  await press(member, 'Exit', /Club Shop/);
  await expect(button(member, 'Cart 0')).toBeVisible();
  await press(member, 'View my orders');
  await see(member, 'Paid order');
  await see(member, '74.90');
});

test('products that change before the order lead back to the cart, which says how', async ({
  member,
}) => {
  await member.openAs('sam@club.test', 'harbourLane');
  await press(member, /Club Shop/);
  for (const product of [/Club T-shirt/, /Boxing gloves/, /Protein bars/])
    await add(member, product);
  await press(member, 'Cart 3');
  await expect(button(member, 'Order')).toBeEnabled();

  const clubId = clubIdOf.harbourLane;
  // These edits go straight to the data of the demo, so the open cart knows nothing of them until
  // the order is sent. Prices are in cents: 2600 becomes the €26.00 on the bank's button.
  editProduct(member.club.world, { clubId, key: 'shirt', price: 2600 });
  editProduct(member.club.world, { clubId, key: 'gloves', quantity: 0 });
  editProduct(member.club.world, { clubId, key: 'bars', isDeleted: true });
  await checkOut(member);
  await see(member, 'A product has been updated');
  await press(member, 'Continue');
  await see(member, '"Protein bars, box of 12" no longer exists');
  await see(member, '(available: 0)');
  await see(member, '- "Club T-shirt"');
  // The order stays blocked while the cart holds a product that is gone or out of stock. The new
  // price alone doesn't block it, as the checkout further down shows.
  await expect(button(member, 'Order')).toBeDisabled();

  await setQuantity(member, 'Protein bars, box of 12', '0');
  await see(member, 'Remove item from cart');
  await press(member, 'Confirm');
  // An empty quantity takes the gloves out without the second question that 0 brings up. Only the
  // shirt is left to pay.
  await setQuantity(member, 'Boxing gloves, 12 oz', '');
  await checkOut(member);
  await expect(bank(member, 'Pay €26.00')).toBeVisible();
  await pressOnWebPage(member, 'Let the bank decline');
  await see(member, 'Your order is canceled');
});

test('an unpaid order is offered again, to be abandoned or paid', async ({ member }) => {
  // Starts in the shop with one product in the cart, goes as far as the bank's page and comes back
  // to the shop with the order still open.
  const leaveUnpaid = async () => {
    await press(member, 'Cart 1');
    await checkOut(member);
    await expect(bank(member, 'Pay €24.00')).toBeVisible();
    await pressBrowserBack(member);
    await press(member, /Club Shop/);
  };
  await member.openAs('sam@club.test', 'harbourLane');
  await press(member, /Club Shop/);
  await add(member, /Club T-shirt/);
  await leaveUnpaid();
  // Cancel only puts the question off: it returns when the shop is opened again. Abandoning the
  // order leaves the shirt in the cart, which the second run needs.
  await press(member, 'Cancel', /Club Shop/, 'Abandon the order');
  await leaveUnpaid();
  await press(member, 'Pay for the order');
  await pressOnWebPage(member, 'Pay €24.00');
  await see(member, 'Your order is validated');
  await press(member, 'Exit', /Club Shop/);
  await see(member, 'Featured products');
});

test('a catalogue has no cart', async ({ member }) => {
  await member.openAs('lea@club.test', 'atelierGaronne');
  await press(member, /Club Shop/, /Gobelet isotherme/);
  await see(member, 'Description');
  // The description is awaited first, since a button also counts as hidden on a page that hasn't
  // loaded. The pattern ignores case, so it covers both "Cart 0" and "Add to cart".
  await expect(button(member, /cart/i)).toBeHidden();
});

test('the shop opens from the restricted area', async ({ member }) => {
  await member.openAs('tom@club.test', 'canopee');
  // The filter is applied without any choice, and the product must still be listed afterwards.
  await press(member, /Club Shop/, 'View all products', 'Filter', 'Apply');
  await press(member, /Gobelet isotherme/, 'Add to cart', 'Cart 1');
  await expect(button(member, 'Order')).toBeEnabled();
});
