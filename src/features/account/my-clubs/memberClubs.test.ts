/*
 * Checks which clubs the two list functions keep and in what order.
 */
import { expect, test } from 'vitest';
import type { Club } from '@/stores/club/clubApi';
import { getOfferedClubs, getOtherClubs } from './memberClubs';

const directory = [
  { id: 'nameless' },
  { id: 'zenith', name: 'Zenith' },
  { id: 'main', name: 'Main' },
  { id: 'forge', name: 'forge' },
  { id: 'elan', name: 'Élan' },
] as Club[];
const memberOf = (...ids: string[]) => ({ id: 'me', email: '', clubs: ids.map((id) => ({ id })) });

test('the other clubs are those joined and still listed, without the main club, by name', () => {
  // "closed" is joined but not in the directory, and "main" is the main club, so both drop out.
  const clubs = getOtherClubs(memberOf('zenith', 'main', 'closed', 'elan'), directory, 'main');
  expect(clubs.map(({ id }) => id)).toEqual(['elan', 'zenith']);
});

test('clubs not yet joined are offered whatever their case and accents, a nameless one last', () => {
  // A plain string comparison would put the empty name first and "Élan" after "Zenith".
  const clubs = getOfferedClubs(memberOf('main'), directory);
  expect(clubs.map(({ name }) => name)).toEqual(['Élan', 'forge', 'Zenith', '']);
});
