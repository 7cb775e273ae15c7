/*
 * Runs the assessment screen against a demo club to check two things: what remains after a failed
 * save, and how a date without a time is displayed.
 */
import { createClub } from '@demo/club';
import { refusal, withResponses } from '@test/connectTo';
import { inTimeZone } from '@test/inTimeZone';
import { openSignedIn } from '@test/renderSignedIn';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';

test('a height that could not be saved is not shown, and waits in its editor', async () => {
  const club = withResponses(createClub(), { 'PATCH formReport': () => refusal(500) });
  await openSignedIn(['FormReportScreen'], { club });
  fireEvent.click(await screen.findByText('168 cm'));
  fireEvent.change(await screen.findByDisplayValue('168'), { target: { value: '171' } });
  fireEvent.click(screen.getByText('Save'));
  await screen.findByText(/An error/);
  // The editor has to be closed before it is opened again, or the last check could find the old
  // field.
  await waitFor(() => expect(screen.queryByDisplayValue('171')).toBeNull());

  // The line still reads 168 cm, the saved height, while the reopened editor holds the 171 that
  // was typed.
  fireEvent.click(screen.getByText('168 cm'));
  await screen.findByDisplayValue('171');
});

test('a birthday without a time is the same day west of Greenwich', async () => {
  // Read as midnight UTC, 1991-04-12 would be 20:00 on 11 April in Martinique, four hours behind,
  // and the wrong day would show.
  await inTimeZone('America/Martinique');
  const club = createClub();
  for (const athlete of club.world.athletes.values()) athlete.birthdate = '1991-04-12';
  await openSignedIn(['FormReportScreen'], { club });
  await screen.findByText('12 April 1991');
});
