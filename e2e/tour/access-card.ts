/*
 * Lists the tour's rounds around the access card: shown, refused to this phone, not owned, at a
 * door reader and without network. Stops of one round build on each other.
 */
import { back, type Round, refused } from '../touring/Round.ts';

const otherPhone = refused(403, { resource: { type: 'InstallationId' } });

/**
 * `other-phone` goes back before it sets the refusal, so that opening the card again asks for the
 * token again. The last round is offline from its start, so its card can only come from the
 * `secured` entry.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'card', go: ['Access Card'], shows: 'Access card' },
      {
        name: 'other-phone',
        go: [back, { answers: { 'GET accessCardTokenGet': otherPhone } }, 'Access Card'],
        shows: 'This phone is not authorized',
      },
    ],
  },
  {
    member: 'max@club.test',
    club: 'halleVapeur',
    stops: [{ name: 'no-card', go: ['Access Card'], shows: 'You do not have an access card' }],
  },
  {
    member: 'lea@club.test',
    club: 'quaiNeuf',
    onPhone: true,
    // A browser without a camera shows the way to allow one, a phone the camera.
    stops: [{ name: 'door-reader', go: ['Access Card'], shows: 'Access card' }],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    secured: { resamaniaIdentificator: { provider: 'sportigo', value: '4711' } },
    faults: { offline: true },
    onPhone: 'only',
    stops: [
      {
        name: 'offline-start',
        go: [{ waitInMs: 1000 }],
        shows: ['Access card', 'Trying to connect'],
      },
    ],
  },
];
