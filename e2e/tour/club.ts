/*
 * Tours the club's page with its offers, coaches, prices and partners, first for a club with full
 * data, then for a small one, and last with gifts or the network missing.
 */
import { answered, back, type Round, refused } from '../touring/Round.ts';

/**
 * `no-gifts` and `gifts-refused` keep an empty list apart from a failed request, since each has
 * its own text. In `partners-offline` the network goes only after the club page is loaded and
 * scrolled, so the failure belongs to the list of partners alone.
 */
export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'harbourLane',
    onPhone: true,
    stops: [
      { name: 'page', go: ['My Club'], shows: ['PRACTICAL INFO', 'Ropemaker Lane'] },
      { name: 'invite', go: ['Invite'], shows: 'your next month is on us' },
      { name: 'hours', go: [back, { scroll: 440 }, 'Coaches'], shows: '5pm - 9pm' },
      { name: 'pricing', go: [{ scroll: 2000 }], shows: ['Pricing', 'Harbour swims'] },
      { name: 'partners', go: ['See all partners'], shows: 'The Green Bowl' },
      { name: 'partner', go: ['Second Wind Running'], shows: 'Facebook' },
      {
        name: 'partner-plain',
        go: [back, { scroll: 2000 }, 'Saturday market'],
        shows: 'a handful for the road',
      },
    ],
  },
  {
    member: 'max@club.test',
    club: 'preau',
    stops: [{ name: 'small-club', go: ['My Club', 'Coaches'], shows: 'Missing information' }],
  },
  {
    member: 'sam@club.test',
    club: 'harbourLane',
    answers: { 'GET gift': answered([]) },
    stops: [
      { name: 'no-gifts', go: ['My Club', 'Invite'], shows: 'Invite a friend' },
      {
        name: 'gifts-refused',
        go: [back, { answers: { 'GET gift': refused(500) } }, 'Invite'],
        shows: 'An error has occurred.',
      },
      {
        name: 'partners-offline',
        go: [back, { scroll: 2000 }, { faults: { offline: true } }, 'See all partners'],
        shows: 'No internet connection',
      },
    ],
  },
];
