/*
 * Checks which screen and parameters a link into the app leads to, without any navigator. A link
 * is looked up in the table for members or in the one for visitors, where null means that it opens
 * nothing; the last test calls the parser alone.
 */
import { expect, test } from 'vitest';
import { findLinkRoute, memberLinks, parseDeepLinkUri, visitorLinks } from './linkRoutes';

/**
 * `URLSearchParams` reads the "+" as a blank, which the visitors' table turns back, while "%40"
 * becomes "@".
 */
const recovery = 'com.vireloft://passwordRecovery?email=ana+gym%40club.test&code=';
const shop = 'ShopResamaniaProductListScreen';

// Of two `workoutId` values the first wins, decoded from "a%2Fb" to "a/b". "constructor" must not
// reach the function that plain objects inherit, and "Planning" fails because hosts are matched by
// exact case.
test.each([
  ['planning', ['PlanningScreen']],
  ['workout?workoutId=a%2Fb&workoutId=c', ['WorkoutDetailScreen', { workoutId: 'a/b' }]],
  ['workout', null],
  ['workoutPack?workoutPackId=', null],
  [
    'customFormAnswer?customFormId=2&customFormAnswerId=1',
    ['CustomFormAnswerScreen', { customFormAnswerId: '1' }],
  ],
  ['customFormAnswer?customFormId=2', ['CustomFormAnswerScreen', { customFormId: '2' }]],
  ['memberArea', ['MemberAreaGate', {}]],
  ['MemberAreaDueScreen', ['MemberAreaGate', { nextRoute: 'MemberAreaDueScreen' }]],
  [
    'memberAreaShop?nextRoute=CartScreen&screen=PayLinePaymentScreen&state=x&type=counter&secret=s',
    ['MemberAreaGate', { nextRoute: shop, type: 'counter', secret: 's' }],
  ],
  ['here', null],
  ['constructor', null],
  ['Planning', null],
])('for a member com.vireloft://%s opens %j', (link, expected) => {
  // `toEqual` ignores undefined properties, so the `{ secret: undefined }` of "memberArea" matches
  // `{}`.
  expect(findLinkRoute(`com.vireloft://${link}`, memberLinks)).toEqual(expected);
});

test('a password is recovered by somebody who is signed out', () => {
  // An empty code is passed on; only a missing one would make the link lead nowhere.
  const params = { email: 'ana+gym@club.test', code: '', isNavigationForced: true };
  expect(findLinkRoute(recovery, visitorLinks)).toEqual(['PasswordRecoveryScreen', params]);
  expect(findLinkRoute(recovery, memberLinks)).toBeNull();
  expect(findLinkRoute('com.vireloft://passwordRecovery?code=1', visitorLinks)).toBeNull();
});

test('only links of the app are taken apart', () => {
  expect(parseDeepLinkUri('com.vireloft.harbour://blogArticle')).toEqual({
    host: 'blogArticle',
    params: {},
  });
  for (const other of ['https://club.test/?a=b', 'x com.vireloft://planning', '', null, 12]) {
    expect(parseDeepLinkUri(other)).toEqual({});
  }
});
