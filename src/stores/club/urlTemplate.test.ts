/*
 * Checks how placeholders between § signs in a club's link are filled from the club and the
 * athlete.
 */
import { expect, test } from 'vitest';
import { fillUrlTemplate } from './urlTemplate';

const subjects = {
  club: { id: '42', name: 'Gym & Co' },
  athlete: { id: '7', email: 'ana@club.test', firstname: 'Ana', lastname: '', clubs: [] },
};

// Values are percent-encoded, so the "&" in "Gym & Co" cannot split the query. Unknown or absent
// values become empty, and an unpaired § stays.
test.each([
  ['https://a.test/?x=§clubName§&y=§athleteId§', 'https://a.test/?x=Gym%20%26%20Co&y=7'],
  ['§unknown§§athletePhone§|§constructor§|§ alone', '||§ alone'],
  ['k=§MD5_athleteEmail§', 'k=a6e13fbb0a8efbd1d0bafa1552edeb43'],
  ['k=§MD5_clubId_athleteLastname_poivre§', 'k=106f676171a3bb08025efcdab633a9cb'],
])('a club’s link %j is filled', (template, expected) => {
  expect(fillUrlTemplate(template, subjects)).toBe(expected);
});
