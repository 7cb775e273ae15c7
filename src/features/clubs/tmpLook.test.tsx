/*
 * Walks the club selection through its states in a real browser and saves a screenshot of each,
 * for four pairs of language and theme at two viewport sizes. One test covers the searchable list,
 * the other the entry of a join code. Both sign a demo member in against a fresh demo club and
 * render Entry, which follows the session. Beyond finding the elements they need, the tests assert
 * nothing; the pictures are their result.
 */
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { test, vi, afterEach } from 'vitest';
import { cdp, page, userEvent } from 'vitest/browser';
import { editionList } from '@/app/config/editions';
import { useContextSession } from '@/app/session/session';
import { logInUser, logOutUser } from '@/stores/memberSession';
import { createClub } from '../../../demo/club';
import { renderInApp } from '../../../test/renderInApp';
import { ClubSelectionScreen } from './ClubSelectionScreen';

const wait = (ms: number) => new Promise((r) => setTimeout(r, ms));
/**
 * Shows the selection only for a signed-in member without a main club; once a club has been
 * joined, its id appears instead.
 */
const Entry = () => {
  const { userToken, mainClubId } = useContextSession();
  if (!userToken) return <Text>signed out</Text>;
  return mainClubId ? <Text>{`in ${mainClubId}`}</Text> : <ClubSelectionScreen />;
};
const cases = [
  ['en-GB', 'light', 412, 860],
  ['fr-FR', 'dark', 360, 700],
  ['es-ES', 'light', 360, 700],
  ['pt-PT', 'dark', 412, 860],
] as const;
const edition = editionList['com.vireloft.demo']!;
// The edition object is shared by all cases, so its flags are reset here; otherwise the code mode
// would carry over into the next test. Signing out keeps the session from doing the same.
afterEach(async () => { await logOutUser(); edition.clubSelectionJoinCodeMode = false; edition.clubSelectionShowAllClubsWithSearch = false; await page.viewport(412, 860); });

test.each(cases)('look %s %s %i', async (language, theme, width, height) => {
  await page.viewport(width, height);
  // The wait before each picture gives requests and animations time to finish.
  const shot = async (name: string, ms = 500) => { await wait(ms); await page.screenshot({ path: `tmpShots/clubs-${name}-${language}-${theme}.png` }); };
  const club = createClub();
  const dom = renderInApp(<Entry />, { club, language, theme });
  await act(() => logInUser('ines@club.test', 'democlub'));
  await screen.findByText('Halle Vapeur');
  await shot('list');
  const field = screen.getAllByRole('textbox')[0]!;
  await userEvent.type(field, 'zzz');
  await shot('empty', 1000);
  await userEvent.clear(field);
  // Typed without the accent, while the row clicked next is named 'Canopée'.
  await userEvent.type(field, 'canopee');
  await shot('found', 1000);
  await userEvent.click(screen.getByText('Canopée'));
  await shot('refused', 800);
  await userEvent.clear(field);
  await wait(700);
  const c = cdp();
  // A browser that rejects these commands only logs the error, and the run goes on without the set
  // position.
  try { await c.send('Browser.grantPermissions' as any, { permissions: ['geolocation'] } as any); await c.send('Emulation.setGeolocationOverride' as any, { latitude: 45.76, longitude: 4.85, accuracy: 10 } as any);} catch (e) { console.log('cdp', String(e)); }
  // The text pattern is the fallback if no element has aria-pressed; it covers the wording of all
  // four languages.
  const near = document.querySelector('[aria-pressed]') ?? screen.getByText(/Nearby|proximité|Cerca|perto|próxim/i);
  await userEvent.click(near as Element);
  await shot('near', 1500);
  await userEvent.click(document.querySelectorAll('[role=button]')[0] as Element);
  await shot('account', 900);
  dom.unmount();
  // Set after the first tree is gone and before the second is rendered, so the new screen has to
  // load its clubs offline with the member still signed in.
  club.faults.offline = true;
  renderInApp(<Entry />, { club, language, theme });
  await shot('offline', 1500);
});
test.each(cases)('code %s %s %i', async (language, theme, width, height) => {
  // Has to be set before rendering, so that the screen starts in code mode.
  edition.clubSelectionJoinCodeMode = true;
  await page.viewport(width, height);
  const shot = async (name: string, ms = 500) => { await wait(ms); await page.screenshot({ path: `tmpShots/clubs-code-${name}-${language}-${theme}.png` }); };
  const club = createClub();
  renderInApp(<Entry />, { club, language, theme });
  await act(() => logInUser('ines@club.test', 'democlub'));
  await wait(800);
  await shot('start');
  const boxes = screen.getAllByRole('textbox');
  await userEvent.click(boxes[0]!);
  await userEvent.keyboard('vap');
  const buttons = document.querySelectorAll('[role=button]');
  // The node is fetched once and clicked three times, so it must stay mounted between the
  // searches.
  const submit = buttons[1]!;
  await userEvent.click(submit);
  await shot('short');
  // Typing goes on in the fourth box: 'vap' and 'eur' together make the six letters 'vapeur'.
  await userEvent.click(boxes[3]!);
  await userEvent.keyboard('eur');
  await userEvent.click(submit);
  await shot('found', 800);
  await userEvent.click(boxes[0]!);
  await userEvent.keyboard('zzzzzz');
  await userEvent.click(submit);
  await shot('none', 800);
});
