/*
 * Walks members through the nutrition pages: the gate for those without a subscription, the whole
 * life of a programme, the recipe filter and the order of delivered meals. Three of the tests come
 * in through the same helper, which signs in and opens Nutrition; the gate test does both steps
 * itself, with another account and club. The long forms are passed by counted presses on Next, so
 * a step added to a form or taken out of it changes those counts.
 */
import { button, shown } from './controls.ts';
import { expect, type Member, test } from './member.ts';

async function openNutrition(member: Member) {
  await member.openAs('lea@club.test', 'harbourLane');
  await button(member, /^Nutrition/).click();
}

/**
 * Each press is awaited before the next one, because Next has to be found again on the step that
 * the last press opened.
 */
async function pressNext({ press }: Member, times: number) {
  for (let step = 0; step < times; step++) await press('Next');
}

test('a member without the subscription is turned back at the gate', async ({ member }) => {
  await member.openAs('max@club.test', 'halleVapeur');
  await button(member, /^Nutrition/).click();
  await expect(shown(member, 'You do not have a subscription')).toBeVisible();
  await member.press('Back');
  await expect(member.page.getByText('You do not have a subscription')).toHaveCount(0);
});

test('a member starts each programme, changes one, restarts and ends it', async ({ member }) => {
  test.slow(); // Five forms, each with its waiting view.
  const { page, press } = member;
  await openNutrition(member);
  // A pass starts at "See More", so "Access my program" at the end of the pass must lead back to a
  // page that offers it. No programme is deleted in between: the next one replaces it, and Cutting
  // is the one left after the loop.
  for (const name of ['Bulking', 'Endurance', 'Weight Loss', 'Cutting']) {
    await press('See More');
    await press(new RegExp(`^${name}.*Recipes`));
    await press('See the program');
    await press('Start the program');
    await pressNext(member, 2);
    await expect(page.getByRole('slider')).toHaveAttribute('aria-valuetext', '168 cm');
    await pressNext(member, 2);
    // Only Weight Loss insists on a goal. Next stays disabled until the slider has moved, here by
    // the PageUp key, while the other programmes can skip the step.
    if (name === 'Weight Loss') {
      await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
      await page.getByRole('slider').press('PageUp');
      await press('Next');
    } else await press('I have no weight goal');
    await press('Confirm');
    await expect(shown(member, 'Léa, Your program is ready!')).toBeInViewport();
    await expect(
      shown(member, name === 'Weight Loss' ? 'Why three phases?' : 'My daily goal'),
    ).toBeVisible();
    await press('Access my program');
    await expect(
      page.getByRole('button', { name: new RegExp(`^Your program ?${name}`) }),
    ).toBeVisible();
  }

  await press(/^Your program/);
  await expect(page.getByRole('button', { name: 'My gender' })).toBeVisible();
  // This locator is looked up again at each use, so it also serves after the change and after the
  // restart. `before` is plain text and keeps the first value.
  const goal = shown(member, /\d kcal\/day/);
  const before = await goal.innerText();
  await press('My gender');
  // Without `exact`, "Male" would also match "Female", since names are compared by part and
  // without regard to case.
  await page.getByRole('radio', { name: 'Male', exact: true }).click();
  await press('Confirm');
  // `before` was read as inner text, so the comparison must read the same way. Otherwise a mere
  // difference in hidden text could pass for a new goal.
  await expect(goal).not.toHaveText(before, { useInnerText: true });

  // A restart takes the values of the account again.
  await press('Restart the program');
  // Next alone is enough this time: five presses, where the first run took four and then the
  // button for no weight goal.
  await pressNext(member, 5);
  await press('Confirm');
  await press('Access my program');
  await press(/^Your program/);
  await expect(goal).toHaveText(before, { useInnerText: true });

  await press('Delete the program');
  await press('Confirm');
  await expect(page.getByRole('button', { name: 'Select a program' })).toBeVisible();
});

test('a member filters the recipes and cooks one in their own portions', async ({ member }) => {
  const { page, press } = member;
  await openNutrition(member);
  await press('See All, Lunch & Dinner');
  await press('Ingredients');
  await page
    .getByRole('checkbox', { name: /^Salmon/ })
    .first()
    .click();
  await press('Apply');
  // Waits until the filter has taken effect, so that the next press works on the filtered list.
  await expect(page.getByRole('button', { name: 'Coconut dal' })).toHaveCount(0);
  await press('Sticky salmon bowl');
  // `exact` keeps this from matching a longer text such as "Lunch & Dinner".
  await page.getByText('Lunch', { exact: true }).click();
  // The same ingredient weighs 130 g at lunch and 95 g at dinner. The anchors stop a longer
  // figure, such as 1130 g, from matching.
  await expect(shown(member, /^130 g$/)).toBeVisible();
  await page.getByText('Dinner', { exact: true }).click();
  await expect(shown(member, /^95 g$/)).toBeVisible();
});

test("a member sends the diagnostic and reaches the partner's page", async ({ member }) => {
  const { page, press } = member;
  await openNutrition(member);
  await press('Start delivery with Cheef');
  await pressNext(member, 2);
  await page.getByRole('radio', { name: 'Important' }).click();
  await press('Next');
  await page.getByRole('radio', { name: 'Thin' }).click();
  await pressNext(member, 3);
  // Both waits start before Confirm is pressed, as a request or a tab that came before its
  // listener would be missed.
  const request = page.waitForRequest(
    (sent) => sent.method() === 'POST' && sent.url().includes('Diagnostic'),
  );
  const partner = page.context().waitForEvent('page');
  await press('Confirm');
  expect((await request).postDataJSON()).toMatchObject({ age: 35, phone: '+33639981427' });
  await expect((await partner).getByText('Your meals, Léa')).toBeVisible();

  // The first wait is already settled, so the second tab needs a new one. No form is filled in
  // this time: the button leads straight to the partner's page.
  const again = page.context().waitForEvent('page');
  await press('Start delivery with Cheef');
  await expect((await again).getByText('Your meals, Léa')).toBeVisible();
});
