/*
 * Tours the member's profile and list of clubs: editing fields, adding and removing clubs, logging
 * out and deleting the account. Two short paths from the menu are shared by the rounds. Steps that
 * can't be undone, such as the completed deletion, stand at the end of a round, since the stops of
 * a round live with what the earlier ones changed.
 */
import { back, type Round, refused } from '../touring/Round.ts';

/**
 * Serves both as a whole `go` and spread into a longer one. Rounds share this one array, so it
 * must not be changed in place.
 */
const profile = ['Menu', 'View my profile'];
/**
 * Spread it when steps follow, as in `[...clubs, 'Add']`: an array inside `go` is no step.
 */
const clubs = ['Menu', 'Change Club'];

/**
 * The counter proves the removal: '5/50' before, '4/50' after 'Confirm'. To delete an account the
 * member's address is typed into a field that is itself found by that address, so both strings
 * change together. `deletion-refused` puts its 500 in place before 'Continue', ahead of the final
 * 'Validate'.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'profile', go: profile, shows: ['lea@club.test', 'Female'] },
      { name: 'photo', go: ['Change profile photo'], shows: 'Take a photo' },
      { name: 'first-name', go: [back, 'First name'], shows: 'Validate' },
      { name: 'sex', go: ['Validate', 'Sex'], shows: 'Not specified' },
      {
        name: 'birth-date',
        go: [back, 'Birth date'],
        shows: 'Cancel',
        except: { 'scrollable-region-focusable': 'the slider around each wheel takes the focus' },
      },
      { name: 'logout', go: [back, 'Logout'], shows: 'Log out?' },
      { name: 'deletion', go: [back, 'Delete Account'], shows: 'Upcoming reservations' },
      { name: 'deletion-confirm', go: ['Continue'], shows: 'Delete my account permanently' },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'clubs', go: clubs, shows: ['Other clubs', '5/50'] },
      { name: 'remove-clubs', go: ['Modify'], shows: 'Remove clubs' },
      { name: 'remove-club', go: ['Quai Neuf'], shows: 'Remove the club' },
      { name: 'club-removed', go: ['Confirm'], shows: '4/50' },
      { name: 'add-club', go: [back, 'Add'], shows: 'Casa do Cais' },
      {
        name: 'add-club-refused',
        go: ['Canopée'],
        shows: 'You have reached the limit of the number of clubs',
      },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    stops: [
      { name: 'one-club', go: clubs, shows: 'My clubs' },
      {
        name: 'deletion-refused',
        go: [
          back,
          'View my profile',
          'Delete Account',
          { answers: { 'DELETE athlete': refused(500) } },
          'Continue',
          { type: 'sam@club.test', into: 'sam@club.test' },
          'Validate',
        ],
        shows: 'An error has occurred',
      },
    ],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      {
        name: 'deleted',
        go: [
          ...profile,
          'Delete Account',
          'Continue',
          { type: 'sam@club.test', into: 'sam@club.test' },
          'Validate',
        ],
        shows: 'Account deleted',
      },
    ],
  },
  {
    member: 'max@club.test',
    club: 'preau',
    stops: [
      { name: 'long-name', go: profile, shows: 'max@club.test' },
      {
        name: 'no-other-club',
        go: [back, 'Change Club', 'Modify', 'Halle Vapeur', 'Confirm'],
        shows: 'No clubs to display',
      },
    ],
  },
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    edition: 'com.vireloft.antenne',
    onPhone: true,
    stops: [
      {
        name: 'add-club-by-code',
        go: [...clubs, 'Add'],
        shows: 'The club will appear here once the code is validated',
      },
    ],
  },
];
