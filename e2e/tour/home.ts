import { back, type Round } from '../touring/Round.ts';

export const rounds: Round[] = [
  {
    member: 'lea@club.test',
    club: 'halleVapeur',
    onPhone: true,
    stops: [
      { name: 'home', shows: 'Hello Léa!' },
      { name: 'menu', go: ['Menu'], shows: 'Logout' },
      { name: 'theme-choice', go: ['Dark mode'], shows: 'Activated' },
      { name: 'logout', go: [back, 'Logout'], shows: 'Cancel' },
    ],
  },
  {
    member: 'max@club.test',
    club: 'preau',
    stops: [{ name: 'home-long-name', shows: 'Maximilienne' }],
  },
  {
    member: 'tom@club.test',
    club: 'canopee',
    stops: [{ name: 'restricted', shows: 'Change club' }],
  },
];
