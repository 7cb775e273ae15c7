/*
 * Acts as a member who edits a profile, changes clubs, invites a friend and deletes the account.
 * Results are checked on the page and, where the page alone would prove too little, in the demo
 * club's world or by a request sent straight to the club. Events and requests are awaited from
 * before the press that causes them, so that a quick one isn't missed.
 */
import { writeFile } from 'node:fs/promises';
import { demoPassword } from '../demo/data/members.ts';
import { invitationsOf } from '../demo/subjects/planning/planningSubject.ts';
import { findByEmail } from '../demo/world.ts';
import { openFromMenu } from './controls.ts';
import { expect, test } from './member.ts';
import { waitForText } from './touring/inPage.ts';

const email = 'lea@club.test';

test('a member changes each field of the profile, and the photo', async ({ member }) => {
  const { page, press, club } = member;
  await member.openAs(email, 'harbourLane');
  await openFromMenu(member, 'View my profile');

  for (const [label, text] of [
    ['First name', 'Lou'],
    ['Last name', 'Perrin'],
    ['Phone', '07700 900123'],
  ]) {
    // Only the start is matched, because the button's name goes on with the current value.
    await press(new RegExp(`^${label}`));
    await page.getByRole('dialog').getByRole('textbox').fill(text);
    await press('Validate');
    await expect(page.getByRole('button', { name: `${label} ${text}` })).toBeVisible();
  }
  await press(/^Sex/);
  // Without `exact`, "Male" would match "Female" as well, since names are compared as substrings
  // and without regard to case.
  await page.getByRole('radio', { name: 'Male', exact: true }).click();
  await press('Confirm');
  await expect(page.getByRole('button', { name: 'Sex Male' })).toBeVisible();
  await press(/^Birth date/);
  await page.getByLabel('Year', { exact: true }).press('ArrowDown');
  await press('Confirm');
  // One arrow key moves the year by one. The pattern takes both neighbours of 1991, so the
  // direction of the list doesn't matter.
  await expect(page.getByRole('button', { name: /^Birth date 12 April 199[02]/ })).toBeVisible();

  // The length in the file name keeps the two photos apart: the 18 bytes of text become
  // `photo-18.png`.
  const choosePhoto = async (content: Buffer) => {
    const file = test.info().outputPath(`photo-${content.length}.png`);
    await writeFile(file, content);
    await press('Change profile photo');
    const chooser = page.waitForEvent('filechooser');
    await press('Select a photo from my library');
    await (await chooser).setFiles(file);
  };
  // Text under a picture's file name. The next choice follows at once, so this one must leave the
  // profile usable.
  await choosePhoto(Buffer.from('This is no picture'));
  // Twice what the club accepts in one request: only the cropped picture is sent.
  await choosePhoto(Buffer.concat([await page.screenshot(), Buffer.alloc(20 * 1024 * 1024)]));
  // The anchors keep this from matching "Select a photo from my library".
  await press(/^Select$/);
  const photo = page.getByRole('button', { name: 'Change profile photo' }).locator('img');
  await expect(photo).toHaveJSProperty('naturalWidth', 512);

  await press('Change profile photo');
  await press('Delete Avatar');
  // Polled, because the club may handle the deletion after the press has returned. A missing
  // athlete would give undefined, which isn't null and fails too.
  await expect.poll(() => findByEmail(club.world, email)?.avatarURL).toBeNull();
  await expect(photo).toHaveCount(0);
});

test('a member adds a club, switches back and removes it', async ({ member }) => {
  const { page, press } = member;
  const mainClub = (name: string) => page.getByRole('button', { name: `My Club ${name}` });
  await member.openAs('sam@club.test', 'harbourLane');
  await openFromMenu(member, 'Change Club');
  await press(/^Add$/);
  await page.getByRole('textbox', { name: 'Search' }).fill('preau');
  await press('Le Préau');
  await expect(mainClub('Le Préau')).toBeVisible();

  // Anchored, since the button of the main club also contains the club's name, after "My Club".
  await press(/^Harbour Lane$/);
  await expect(mainClub('Harbour Lane')).toBeVisible();
  await press('Modify');
  await expect(page.getByRole('heading', { name: 'Remove clubs' })).toBeVisible();
  await press(/^Le Préau$/);
  await press('Confirm');
  await expect(page.getByText('No clubs to display')).toBeVisible();
});

test('a member invites a friend from the club’s page', async ({ member }) => {
  const { page, press, club } = member;
  await member.openAs(email, 'harbourLane');
  await press('My Club');
  await press(/^Invite$/);
  await expect(page.getByText('When they join, your next month is on us')).toBeVisible();
  await press(/^Invite$/);
  await page.getByLabel('Phone number').fill('07700 900123');
  const message = page.waitForRequest(/^sms:/);
  await press(/^Select$/);

  const body = encodeURIComponent('Come and train with me at Harbour Lane!');
  // The address drops the space of the typed number, while the invitation stored in the world
  // keeps it.
  expect((await message).url()).toBe(`sms:07700900123?body=${body}`);
  const lea = findByEmail(club.world, email);
  // If the member weren't found, `lea` would be undefined and the match would fail.
  expect(lea && invitationsOf(club.world, lea)).toMatchObject([
    { user: { phone: '07700 900123' } },
  ]);
});

test('a deleted account is refused, by its token and by its password', async ({ member }) => {
  const { page, press, club } = member;
  await member.openAs(email, 'harbourLane');
  await openFromMenu(member, 'View my profile');
  await press('Delete Account');
  await expect(page.getByText('You will be removed from 5 clubs')).toBeVisible();
  await press('Continue');
  await page.getByRole('dialog').getByRole('textbox').fill(email);
  const deletion = page.waitForRequest((request) => request.method() === 'DELETE');
  // The farewell passes by.
  await Promise.all([page.evaluate(waitForText, 'Account deleted'), press('Validate')]);

  // The app's own deletion request supplies the address and the token for a second request, sent
  // after the account is gone.
  const request = await deletion;
  const headers = { Authorization: request.headers().authorization };
  // Without this check a missing token could cause the 401 below, and the test would prove nothing
  // about the deleted account.
  expect(headers.Authorization).toMatch(/^Bearer /);
  expect((await club.fetch(new Request(request.url(), { headers }))).status).toBe(401);

  await expect(page.getByLabel('Email address')).toHaveValue('');
  // Both conditions are needed to pick out the sign-in among the other requests of the page.
  const answer = page.waitForResponse(
    (response) => response.request().method() === 'POST' && response.url().endsWith('/session'),
  );
  await member.signIn(email, demoPassword);
  expect((await answer).ok()).toBe(false);
});
