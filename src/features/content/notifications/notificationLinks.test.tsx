// @ownPage: it follows links through the app as a whole.

import { createClub } from '@demo/club';
import { withResponses } from '@test/connectTo';
import { openSignedIn } from '@test/renderSignedIn';
import { fireEvent, screen } from '@testing-library/react';
import { test } from 'vitest';
import type { ClubNotification } from '@/stores/content/notificationApi';

test.each([
  ['newWorkout', /Your coach has picked a new workout/, /Squat, press and pull/],
  ['newCustomFormAnswer', /How is your training going/, /How are we doing/],
])('a %s notification opens what it speaks of', async (type, alert, content) => {
  const club = createClub();
  // A long list renders its later rows only when the browser is idle.
  const onlyOfType = async (request: Request) => {
    const all: ClubNotification[] = await (await club.fetch(request)).json();
    return Response.json(all.filter((notification) => notification.type === type));
  };
  await openSignedIn(['NotificationScreen'], {
    club: withResponses(club, { 'GET notification': onlyOfType }),
  });
  fireEvent.click(await screen.findByText(alert));
  await screen.findAllByText(content);
});
