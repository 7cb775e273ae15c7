/*
 * Checks which steps count as complete when one or two values of a complete form are replaced.
 */
import { expect, test } from 'vitest';
import { checkValideForm } from './accountDraft';

/**
 * The phone number has five characters, the fewest that pass. 'abcde' passes too, since length
 * alone counts, while '0612' fails.
 */
const complete = {
  email: 'ana@club.test',
  password: 'secret',
  firstname: 'Ana',
  lastname: 'Lopes',
  phone: '06123',
};

test.each([
  ['everything', {}, [true, true, true]],
  ['no password that keeps the rules', { password: null }, [false, true, true]],
  ['an address with a capital domain', { email: 'ana@Club.test' }, [false, true, true]],
  ['a blank and letters', { firstname: ' ', phone: 'abcde' }, [true, true, true]],
  ['a phone number of four', { phone: '0612' }, [true, false, true]],
  ['no last name', { lastname: '' }, [true, false, true]],
])('with %s', (_, part, steps) => {
  expect(checkValideForm({ ...complete, ...part })).toEqual(steps);
});
