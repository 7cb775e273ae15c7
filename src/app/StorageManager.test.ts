/*
 * Checks the storage manager against the stores beneath it: what it writes is read back raw, and
 * raw values are planted for it to read. The tests share one manager and do not empty the storage
 * in between, so the first read of the locale must come before anything writes one.
 */
import { expect, test } from 'vitest';
import { crashTrail } from '@/platform/crashTrail';
import { secureStore } from '@/platform/secureStore';
import { initStorageManager } from './StorageManager';

const storage = initStorageManager();

test('values lie under the root key and their name, and tell "nothing stored" from "unreadable"', async () => {
  expect(await storage.getLocale()).toBeNull();
  await storage.setLocale('pt-PT');
  // The root key and the name are joined without a separator, and the value is JSON, hence the
  // quotes inside the text.
  expect(localStorage.getItem('vl-prodlocale')).toBe('"pt-PT"');
  await storage.setCart([{ id: 1 }], '42');
  expect(localStorage.getItem('vl-prodcart42')).toBe('[{"id":1}]');

  // Not valid JSON, so the read fails and gives undefined, where a missing value gives null.
  localStorage.setItem('vl-prodlocale', 'pt-');
  crashTrail.clear();
  expect(await storage.getLocale()).toBeUndefined();
  expect(crashTrail.breadcrumbs.map(({ message }) => message)).toContain('[StorageManager-E01] ');
});

test('a token of an earlier version moves to the secure store', async () => {
  localStorage.setItem('vl-prodloginUserToken', '"old"');
  expect(await storage.getLoginUserToken()).toBe('old');
  expect(localStorage.getItem('vl-prodloginUserToken')).toBeNull();
  expect(await secureStore.get('vl-prodloginUserToken')).toBe('old');
  // If the move had left the old copy behind, the next read would find the secure store empty and
  // bring the token back.
  await storage.setLoginUserToken(null);
  expect(await storage.getLoginUserToken()).toBeNull();
});

test('updates of one record started together all arrive', async () => {
  // Each update reads the whole record and writes it back. Without their queue all three could
  // start from the same empty record, and the last write would drop the others.
  await Promise.all(['a', 'b', 'c'].map((name) => storage.setSwitchMapKey(name, true)));
  expect(await storage.getSwitchMap()).toEqual({ a: true, b: true, c: true });

  // The first read finds nothing, so it stores the present time and returns it. The second must
  // find that same time.
  const seen = await storage.getBlogLastSeen('7');
  expect(await storage.getBlogLastSeen('7')).toBe(seen);
});

test('a record stored in place of a text counts as nothing', async () => {
  // Turning this object into a text would throw, so the check has to go by its type.
  await storage.setLocale({ toString: 1 } as never);
  await storage.setSelectedTheme({} as never);
  expect([await storage.getLocale(), await storage.getSelectedTheme()]).toEqual([null, null]);
});
