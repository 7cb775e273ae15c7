/*
 * Checks what a member can do with the reports of past workouts: find one, change it, share it as
 * a picture and scroll through a very long history. The tests on a single report reach it by the
 * same search. Shared pictures are caught as downloads, then sent back into the browser, which
 * decodes them and reads their size and corner pixels.
 */
import { readFile } from 'node:fs/promises';
import { button, openTab, press, pressBrowserBack } from './controls.ts';
import { expect, type Member, test } from './member.ts';

async function openHistory(member: Member) {
  await openTab(member, 'Training');
  await press(member, /Previous workouts/);
}

async function openHotelReport(member: Member) {
  const { page } = member;
  await openHistory(member);
  // The blank, the capitals and the accent are deliberate: the search has to find "Hotel gym" in
  // spite of them. The single result is awaited before the press, so the list is already filtered.
  await page.getByPlaceholder('Search').fill(' HÔTEL');
  await expect(page.getByText('1 result')).toBeVisible();
  await press(member, /Hotel gym/);
}

test('a report is found, commented, given a cover, edited and copied', async ({ member }) => {
  const { page } = member;
  await member.openAs('lea@club.test', 'harbourLane');
  await openHotelReport(member);

  await press(member, 'Comment');
  await page.getByRole('textbox', { name: 'Hotel gym' }).fill('Tiny room, great view');
  await press(member, 'Validate', 'Change the cover', 'Delete photo', 'Add a cover');
  const chooser = page.waitForEvent('filechooser');
  // A screenshot serves as the photo, so the test needs no image file of its own.
  const buffer = await page.screenshot();
  await press(member, 'Select a photo from my library');
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
  await press(member, 'Select');
  const cover = button(member, 'Change the cover').locator('img');
  // Measures the image itself and not the space it takes on the page, so it also waits until the
  // picture has loaded.
  await expect(cover).toHaveJSProperty('naturalWidth', 1080);

  // Coming back from the live workout reloads the report.
  const totalLoad = page
    .getByText(/^[\d,.]+\skg$/)
    .filter({ visible: true })
    .first();
  const before = await totalLoad.innerText();
  await press(member, 'Edit', /kg.*12 reps/);
  await page.getByRole('button', { name: '+5' }).first().click();
  // Starts listening before Confirm, as the response could otherwise arrive unnoticed.
  const saved = page.waitForResponse(/exerciseReport\//);
  await press(member, 'Confirm');
  // The change must have been answered before the test goes back, because the report is loaded
  // again there and could still bring the old total.
  await saved;
  await expect(page.getByRole('dialog')).toBeHidden();
  await pressBrowserBack(member);
  await expect(button(member, 'Copy to my sessions')).toBeVisible();
  await expect(totalLoad).not.toHaveText(before);
  await expect(page.getByText('Tiny room, great view')).toBeVisible();
  // After the reload the cover comes from a web address, and no longer from data held in the page.
  await expect(cover).toHaveAttribute('src', /^http/);

  await press(member, 'Copy to my sessions', 'Show session');
  await expect(button(member, 'Start')).toBeVisible();

  // The report outlives its source.
  await press(member, 'More', 'Delete the session', 'Delete', 'Show session');
  await expect(page.getByText('The workout is no longer available')).toBeVisible();
});

// The picture must be 1080 pixels wide in both windows, though 320 × 1 gives 320 device pixels and
// 412 × 2.625 gives 1081.5. A plain capture at the window's own scale would miss the size in
// either case.
for (const [width, deviceScaleFactor] of [
  [320, 1],
  [412, 2.625],
]) {
  test.describe(`in a window of ${width} at ${deviceScaleFactor}x`, () => {
    test.use({ viewport: { width, height: 860 }, deviceScaleFactor });

    test('the shared picture has the exact size, and fills it', async ({ member }) => {
      const { page } = member;
      await member.openAs('lea@club.test', 'harbourLane');
      await openHotelReport(member);
      await press(member, 'Share');

      for (const [format, height] of [
        ['Square', 1080],
        ['Story', 1920],
      ] as const) {
        await page.getByRole('tab', { name: format }).click();
        const download = page.waitForEvent('download');
        await press(member, 'Share');
        const file = await download;
        expect(file.suggestedFilename()).toMatch(/^workout_\d{13}\.png$/);
        // Arguments for the page have to be serialisable, so the file travels as base64 text and
        // is turned back into bytes there.
        const png = (await readFile(await file.path())).toString('base64');
        const { size, corners } = await page.evaluate(measurePicture, png);
        expect(size).toEqual([1080, height]);
        // The dark bands reach all four corners: no frame and no gap.
        for (const [red, green, blue, alpha] of corners) {
          // Both checks are needed: an empty pixel reads 0, 0, 0, 0, which would pass as dark, and
          // only its alpha gives it away.
          expect(Math.max(red, green, blue)).toBeLessThan(50);
          expect(alpha).toBe(255);
        }
      }
    });
  });
}

/**
 * Runs inside the page, so it can use browser features but nothing else from this module. The last
 * pixel lies at width - 1 and height - 1: for 1080 × 1920 the corners are (0, 0), (0, 1919),
 * (1079, 0) and (1079, 1919), each returned as red, green, blue and alpha.
 */
async function measurePicture(png: string) {
  const bytes = Uint8Array.from(atob(png), (letter) => letter.charCodeAt(0));
  const picture = await createImageBitmap(new Blob([bytes]));
  const { width, height } = picture;
  const context = new OffscreenCanvas(width, height).getContext('2d');
  if (!context) throw new Error('No canvas');
  context.drawImage(picture, 0, 0);
  const corners = [0, width - 1].flatMap((x) =>
    [0, height - 1].map((y) => [...context.getImageData(x, y, 1, 1).data]),
  );
  return { size: [width, height], corners };
}

test('a history of a thousand reports has rows wherever it is scrolled', async ({ member }) => {
  const { page } = member;
  await member.openAs('ben@club.test', 'summitWorks');
  await openHistory(member);
  const rows = page.getByRole('button', { name: /\d{4} • / });
  // The wheel scrolls whatever is under the mouse, so the pointer must first be over the list.
  await rows.first().hover();
  const rowAt = (y: number) =>
    page.evaluate((top) => document.elementFromPoint(200, top)?.closest('button')?.textContent, y);

  // Two jumps down and one back up, each far more than a window high, so none of the rows drawn
  // before can still fill the view.
  for (const distance of [20_000, 40_000, -30_000]) {
    const before = await rowAt(400);
    await page.mouse.wheel(0, distance);
    // Waits for the scroll to take effect. Without this, the old rows would satisfy the checks
    // that follow.
    await expect.poll(() => rowAt(400)).not.toBe(before);
    for (const y of [200, 400, 700]) await expect.poll(() => rowAt(y)).toMatch(/\d{4} • /);
  }
  expect(await rows.count()).toBeLessThan(100);
});
