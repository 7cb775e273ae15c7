/*
 * Feeds the link builders characters that would end a field or start another, and compares the
 * exact result.
 */
import { expect, test } from 'vitest';
import { emailLink, smsLink } from './messages';

test('a text message reaches the composer whole, and a number adds nothing to the link', () => {
  const text = 'Join me: https://store.test/?id=a&hl=fr #1 100%';
  const link = new URL(smsLink('+33 6 12\u00a034?body=x', text));
  expect(link.pathname).toBe('+3361234%3Fbody%3Dx');
  expect(link.searchParams.getAll('body')).toEqual([text]);
});

test.each([
  [{ to: 'desk@club.test' }, 'mailto:desk@club.test'],
  [{ to: 'a@club.test?bcc=spy@x.test' }, 'mailto:a@club.test%3Fbcc%3Dspy@x.test'],
  [
    { to: ['a@club.test', 'b@club.test'], cc: 'c@club.test', subject: 'Q & A', body: '\nHi' },
    'mailto:a@club.test,b@club.test?cc=c@club.test&subject=Q%20%26%20A&body=%0D%0AHi',
  ],
])('the link of the e-mail %j', (email, link) => {
  expect(emailLink(email)).toBe(link);
});
