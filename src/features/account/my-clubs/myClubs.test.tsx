/*
 * Drives the club screens in a signed-in app against a demo server, whose member starts with five
 * clubs. The tests replace single responses, hold them back or lose them, and then check the list,
 * the count and the session's main club. Several of them let a slow join or removal overlap with
 * opening another club, since the late answer must not undo the member's later choice.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { refusal, type Server, withResponses } from '@test/connectTo';
import { expectToast } from '@test/expectToast';
import { press } from '@test/press';
import { openSignedIn } from '@test/renderSignedIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { config } from '@/app/config/config';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import { getSession } from '@/app/session';
import { getApplicationId } from '@/platform/device';
import { clearToasts } from '@/ui/shared/toast/toast';

const currentRoute = () => navigationRef.getCurrentRoute()?.name;

// The limit of 50 includes the main club, so 49 leaves room for one more and 50 does not.
test.each([
  [49, 'AccountAddClubScreen', /No results for this search/],
  [50, 'AccountClubSelectionScreen', /You have reached the limit/],
])('with %i clubs, "Add" leads to %s', async (count, route, text) => {
  // The first entry takes the id of the main club. Without it all the entries would count as other
  // clubs, and the header would show one more than the given count.
  const clubs = Array.from({ length: count }, (_, place) => ({
    id: place === 0 ? clubIdOf.harbourLane : `club${place}`,
    name: `Club ${place}`,
  }));
  const demo = createClub();
  // Only the club list and the member are made up here. Requests below club/ still go to the demo.
  const club = withResponses(demo, {
    'GET club/': demo.fetch,
    'GET club': () => Response.json(clubs),
    'GET athlete/me': () => Response.json({ id: 'me', email: 'lea@club.test', clubs }),
  });
  await openSignedIn(['AccountClubSelectionScreen'], { club });
  await screen.findByText(`${count}/50`);
  // The search for the text starts before the press, so a toast that shows only for a while is not
  // missed.
  await Promise.all([screen.findByText(text), press('Add')]);
  expect(currentRoute()).toBe(route);
});

test('a club stays when its removal is declined or refused', async () => {
  const club = withResponses(createClub(), { 'DELETE client': () => refusal(500) });
  const { sent } = await openSignedIn(['AccountClubDeletionScreen'], { club });
  const removals = () => sent.filter((line) => line.startsWith('DELETE'));
  await press('Quai Neuf');
  await press('Cancel');
  await press('Sala Norte');
  await press('Confirm');
  await expectToast('An error has occurred');
  // Cancelling the first removal sent nothing. The only request is the confirmed one, which the
  // server refused.
  expect(removals()).toEqual([`DELETE client?clubId=${clubIdOf.salaNorte}`]);
  // The question comes up again, so the club is still in the list and can still be pressed.
  await press('Sala Norte');
  await screen.findByText('Remove "Sala Norte" from your list?');
  screen.getByText('5/50');
});

test('a club leaves the list although the response to its removal was lost', async () => {
  const network = unsteadyNetwork(createClub());
  // Only the removal loses its response. Other requests are answered, so the app can still find
  // out what became of it.
  network.decide = ({ method }) => (method === 'DELETE' ? 'unanswered' : 'answered');
  await openSignedIn(['AccountClubDeletionScreen'], { club: network });
  await press('Sala Norte');
  await press('Confirm');
  await screen.findByText('4/50');
  expect(screen.queryByText('Sala Norte')).toBeNull();
});

test('a club that is still being joined leaves the one alone that is opened meanwhile', async () => {
  const demo = createClub();
  // Keeps the join pending until the test resolves it, which leaves time to go back and open
  // another club.
  const joining = Promise.withResolvers<void>();
  const club = withResponses(demo, {
    'POST client': (request) => joining.promise.then(() => demo.fetch(request)),
  });
  await openSignedIn(['AccountClubSelectionScreen'], { club });
  await press('Add');
  await press('Le Préau');
  act(() => navigationRef.goBack());
  await press('Quai Neuf');
  // The other club must be open before the join is let through, or the test would not show which
  // of the two wins.
  await waitFor(() => expect(getSession().mainClubId).toBe(clubIdOf.quaiNeuf));
  joining.resolve();
  // The late join still adds its club, 5 becoming 6, but must not replace the main club that was
  // chosen in the meantime.
  await screen.findByText('6/50');
  await screen.findByText('Le Préau');
  expect(getSession().mainClubId).toBe(clubIdOf.quaiNeuf);
});

test('a club that is opened while it is being removed asks for another one', async () => {
  const demo = createClub();
  // Holds the removal back, so that the same club can be opened before the server has dropped it.
  const leaving = Promise.withResolvers<void>();
  const club = withResponses(demo, {
    'DELETE client': (request) => leaving.promise.then(() => demo.fetch(request)),
  });
  await openSignedIn(['AccountClubSelectionScreen'], { club });
  await press('Modify');
  await press('Quai Neuf');
  await press('Confirm');
  act(() => navigationRef.goBack());
  await press('Quai Neuf');
  // Wait for this state first: the null checked below then comes from the removal and not from the
  // opening.
  await waitFor(() => expect(getSession().mainClubId).toBe(clubIdOf.quaiNeuf));
  leaving.resolve();
  await waitFor(() => expect(getSession().mainClubId).toBeNull());
});

test('a club that the member leaves also leaves the planning’s filter', async () => {
  const { harbourLane, quaiNeuf } = clubIdOf;
  const { sent } = await openSignedIn(['PlanningScreen']);
  await press(/^Club$/);
  await userEvent.click(await screen.findByRole('checkbox', { name: 'Quai Neuf' }));
  await press('Apply');
  // Each change of the filter sends a new request, so only the latest one tells which clubs are in
  // force.
  const lastDay = () => sent.findLast((line) => line.startsWith('GET seance?'));
  await waitFor(() => expect(lastDay()).toContain(quaiNeuf));

  act(() => openRoute('AccountClubDeletionScreen'));
  await press(/^Quai Neuf$/);
  await press('Confirm');
  await screen.findByText('4/50');
  act(() => openRoute('PlanningScreen'));
  // The "&" right after the id shows that no second club is left in the parameter.
  await waitFor(() => expect(lastDay()).toContain(`clubs=${harbourLane}&`));
});

async function openCodeInput(club: Server) {
  const edition = config.bundleConfig[getApplicationId()] ?? {};
  // The configuration object outlives the test. The flag is taken out again at the end, or later
  // tests would get the code input too. The cleanup is registered before signing in, so it also
  // runs when that step fails.
  edition.clubSelectionJoinCodeMode = true;
  onTestFinished(() => void delete edition.clubSelectionJoinCodeMode);
  await openSignedIn(['AccountClubSelectionScreen'], { club });
  await press('Add');
}

async function submitCode(code: string) {
  // Only the first of the six boxes is clicked. The rest of the code relies on the focus moving on
  // while typing.
  await userEvent.click(await screen.findByRole('textbox', { name: '1/6' }));
  await userEvent.keyboard(code);
  await press('Validate');
}

test('a code adds its club; a refused join names the limit and changes nothing', async () => {
  const club = createClub();
  await openCodeInput(club);
  await submitCode('ARBRE5');
  await press('Canopée');
  await expectToast(/You have reached the limit/);
  // Removes the first refusal's toast, so that it cannot be mistaken for a later message.
  act(clearToasts);
  expect(getSession().mainClubId).toBe(clubIdOf.harbourLane);

  // The second code finds a club that can be joined. Its first join fails offline, and the retry
  // presses the same result without entering the code again.
  await submitCode('PREAU2');
  club.faults.offline = true;
  await press('Le Préau');
  await expectToast('No internet connection');
  club.faults.offline = false;
  await press('Le Préau');
  await screen.findByText('6/50');
  await waitFor(() => expect(currentRoute()).toBe('AccountClubSelectionScreen'));
  // Unlike the refused joins, the accepted one also makes its club the main club.
  expect(getSession().mainClubId).toBe(clubIdOf.preau);
});

test('of two clubs that a code finds, the one pressed last is opened', async () => {
  const demo = createClub();
  const joining = Promise.withResolvers<void>();
  const club = withResponses(demo, {
    'GET club?joinCode': () =>
      Response.json([
        { id: clubIdOf.preau, name: 'Le Préau' },
        { id: clubIdOf.quaiNeuf, name: 'Quai Neuf' },
      ]),
    'POST client': async (request) => {
      // Only the join of this club waits; the other goes straight through. The body is read from a
      // clone because it can be read only once and the demo still needs it.
      if ((await request.clone().text()).includes(clubIdOf.preau)) await joining.promise;
      return demo.fetch(request);
    },
  });
  await openCodeInput(club);
  await submitCode('PREAU2');
  await press('Le Préau');
  await press('Quai Neuf');
  await waitFor(() => expect(getSession().mainClubId).toBe(clubIdOf.quaiNeuf));
  joining.resolve();
  // Quai Neuf was already among the five clubs, so the two joins add just one. Seeing 6 proves
  // that the held join has finished before the main club is checked.
  await screen.findByText('6/50');
  expect(getSession().mainClubId).toBe(clubIdOf.quaiNeuf);
});
