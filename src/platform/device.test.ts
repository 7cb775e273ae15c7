import { getLocales } from 'expo-localization';
import { expect, test, vi } from 'vitest';
import { getDecimalSeparator, getLocaleTagList } from './device.ts';

const { followers, phone } = vi.hoisted(() => ({
  followers: [] as ((isActive: boolean) => void)[],
  phone: { locales: [{ languageTag: 'en-GB-u-fw-mon-mu-celsius', decimalSeparator: '.' }] },
}));
vi.mock('expo-application', () => ({}));
vi.mock('expo-localization', () => ({ getLocales: vi.fn(() => phone.locales) }));
vi.mock('./appState', () => ({
  followAppState: (follower: (isActive: boolean) => void) => followers.push(follower),
}));

test('the phone is asked for its language once, and again when the app comes back', () => {
  expect([getLocaleTagList(), getDecimalSeparator()]).toEqual([['en-GB'], '.']);
  expect(getLocales).toHaveBeenCalledOnce();

  phone.locales = [{ languageTag: 'fr-FR', decimalSeparator: ',' }];
  for (const follow of followers) follow(true);
  expect([getLocaleTagList(), getDecimalSeparator()]).toEqual([['fr-FR'], ',']);
});
