import { clubIdOf } from '@demo/data/clubs';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { setMainClubId } from '@/app/session/session';

test("the title and the values are those of the main club's analyser", async () => {
  await openSignedIn(['InbodyScreen'], { mainClubId: clubIdOf.salaNorte });
  await screen.findByText('VisBody Report');
  await screen.findByText('Lean Mass');
  expect(screen.queryByText('Fat Mass')).toBeNull();

  await act(() => setMainClubId(clubIdOf.harbourLane));
  await screen.findByText('Inbody Report');
  await screen.findByText('Fat Mass');
});
