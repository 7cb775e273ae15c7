/*
 * Describes the tour's ways into and out of an account as data: signing in, recovering a password,
 * registering, choosing a club and signing out. Each round starts afresh, and its stops run in
 * order, each going on from the screen the one before has left.
 */
import type { Round } from '../touring/Round.ts';

/**
 * Rounds without a `member` begin signed out. The recovery stops type no address, so they rely on
 * the one typed in `login-refused`. Ines has a member but no `club`, which leads to the choice of
 * clubs, or to a code when the edition is `com.vireloft.antenne`. `signed-out` needs the session
 * that `signed-in` has just opened. The link round brings the address and the code along, so it
 * skips the form that asks for them.
 */
export const rounds: Round[] = [
  {
    onPhone: true,
    stops: [
      { name: 'login', shows: 'Sign In' },
      {
        name: 'login-refused',
        go: [
          { type: 'lea@club.test', into: 'Email address' },
          { type: 'wrong', into: 'Password' },
          'Sign In',
        ],
        shows: 'Invalid authentication',
      },
      { name: 'recovery', go: ['Forgot password?'], shows: 'Receive a reset code' },
      { name: 'recovery-code', go: ['Receive a reset code'], shows: 'New password' },
    ],
  },
  {
    onPhone: true,
    stops: [
      { name: 'new-account', go: ['Create a new account'], shows: 'Next' },
      {
        name: 'new-account-identity',
        go: [
          { type: 'ana@club.test', into: 'Email' },
          { type: 'secret', into: 'Password' },
          'Next',
        ],
        shows: 'First name',
      },
    ],
  },
  {
    onPhone: true,
    stops: [
      {
        name: 'address-unconfirmed',
        go: [
          { type: 'hugo@club.test', into: 'Email address' },
          { type: 'democlub', into: 'Password' },
          'Sign In',
        ],
        shows: ['hugo@club.test', 'Confirm'],
      },
    ],
  },
  {
    member: 'ines@club.test',
    onPhone: true,
    stops: [
      { name: 'club-choice', shows: 'Halle Vapeur' },
      { name: 'club-refused', go: ['Canopée'], shows: 'You need an active subscription' },
    ],
  },
  {
    member: 'ines@club.test',
    edition: 'com.vireloft.antenne',
    onPhone: true,
    stops: [{ name: 'club-code', shows: 'Validate' }],
  },
  {
    onPhone: true,
    stops: [
      {
        name: 'signed-in',
        go: [
          { type: 'lea@club.test', into: 'Email address' },
          { type: 'democlub', into: 'Password' },
          'Sign In',
          'Harbour Lane',
        ],
        shows: 'Hello Léa!',
      },
      {
        name: 'signed-out',
        go: ['Menu', 'View my profile', 'Logout', 'Confirm'],
        shows: 'Sign In',
      },
    ],
  },
  {
    onPhone: true,
    stops: [
      {
        name: 'recovery-by-link',
        go: [{ link: 'passwordRecovery?email=lea@club.test&code=123456' }],
        shows: 'New password',
      },
    ],
  },
  {
    faults: { acceptedVersion: '99.0.0' },
    onPhone: true,
    stops: [{ name: 'update-required', shows: 'An update is available!' }],
  },
];
