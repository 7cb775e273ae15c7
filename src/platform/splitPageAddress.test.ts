/*
 * Checks how an address is divided into the link it carries and the page's own part.
 */
import { expect, test } from 'vitest';
import { splitPageAddress } from './splitPageAddress';

// In the third row `&language=es-ES` leaves the link and, now first, begins with "?".
test.each([
  ['/?language=en-GB', null, '/?language=en-GB'],
  ['/?link=app://reset?email=a&code=1', 'app://reset?email=a&code=1', '/'],
  ['/?link=app://reset?a=1&language=es-ES&b=2', 'app://reset?a=1&b=2', '/?language=es-ES'],
  ['/?edition=x&link=app%3A%2F%2Fshop&language=es-ES', 'app://shop', '/?edition=x&language=es-ES'],
  ['/?edition=x#link=app://shop', 'app://shop', '/?edition=x'],
])('%s carries the link %s', (href, link, address) => {
  expect(splitPageAddress(href)).toEqual({ link, address });
});
