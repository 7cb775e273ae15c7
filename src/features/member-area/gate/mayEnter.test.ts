/*
 * Checks who gets past the gate where a club has the area switched off, deriving the secret with
 * Node's own MD5 so that the function is not measured against its own hashing library.
 */
import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { mayEnter } from './mayEnter';

const md5 = (text: string) => createHash('md5').update(text).digest('hex');
/**
 * Club id, major and minor version, then salt: 10.12.7 still shortens to 10.12, while 10.13.0
 * gives another hash.
 */
const secret = md5('club10.12salt');

test.each([
  ['its own secret', { secret }, {}, true],
  ['a later patch', { secret }, { appVersion: '10.12.7' }, true],
  ['the next release', { secret }, { appVersion: '10.13.0' }, false],
  ['upper case', { secret: secret.toUpperCase() }, {}, false],
  ['another club', { secret, clubId: 'other' }, {}, false],
  ['a build without salt', { secret: md5('club10.12') }, { memberAreaSecret: '' }, false],
  ['a wrong secret where the area is on', { secret: 'x', isEnabled: true }, {}, true],
])('a link with %s', (_, visit, build, isAllowed) => {
  const settings = { appVersion: '10.12.0', memberAreaSecret: 'salt', ...build };
  expect(mayEnter({ isEnabled: false, clubId: 'club', ...visit }, settings)).toBe(isAllowed);
});
