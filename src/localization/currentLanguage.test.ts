/*
 * Runs the language module against a stubbed device and local storage, and checks what it shows,
 * stores and sends. Each test gets fresh modules, because the language module keeps its setting
 * and loaded texts in module state.
 */
import dayjs from 'dayjs';
import { beforeEach, expect, test, vi } from 'vitest';

const stored = () => localStorage.getItem('vl-prodlocale');

/** Starts the app's language as a new run does, on a device with these language tags. */
async function start(...languages: string[]) {
  vi.stubGlobal('navigator', { language: languages[0], languages });
  // Imported here and not at the top, so that it loads after the stubs and the module reset.
  const language = await import('./currentLanguage');
  await language.restoreLanguage();
  return language;
}

beforeEach(() => {
  // Without this, `restoreLanguage` would find the setting of the test before and return early.
  vi.resetModules();
  vi.unstubAllEnvs();
});

// For "en-US" no exact tag matches, so the texts are French, but the dates still follow the
// device. A stored "de-DE" also falls back to French, and its dates with it, as the setting is not
// "system".
test.each([
  // stored before, device → language, dates, setting, stored after
  [null, 'en-GB', 'en-GB', 'en-gb', 'system', '"system"'],
  [null, 'en-US', 'fr-FR', 'en', 'system', '"system"'],
  [null, 'pt-BR', 'fr-FR', 'pt', 'system', '"system"'],
  [null, 'de-DE', 'fr-FR', 'fr', 'system', '"system"'],
  ['"pt-PT"', 'fr-FR', 'pt-PT', 'pt', 'pt-PT', '"pt-PT"'],
  ['"de-DE"', 'en-GB', 'fr-FR', 'fr', 'de-DE', '"de-DE"'],
  // A failed read costs nobody the chosen language.
  ['"pt-P', 'en-GB', 'en-GB', 'en-gb', 'system', '"pt-P'],
])('with %s stored, a device in %s shows %s', async (before, device, ...shown) => {
  if (before) localStorage.setItem('vl-prodlocale', before);
  const language = await start(device);
  expect([
    language.getCurrentLanguage(),
    dayjs.locale(),
    language.getCurrentLocale(),
    stored(),
  ]).toEqual(shown);
});

test('a choice is stored, and the server hears of it', async () => {
  const language = await start('fr-FR');
  const fetch = vi.fn(async () => new Response());
  vi.stubGlobal('fetch', fetch);
  await language.setCurrentLocale('es-ES');
  // Imported after `start`, this is the same instance whose header the language module has set.
  const { initQueryManager } = await import('@/app/http/QueryManager');
  await initQueryManager().query('club?')[0];
  expect(fetch).toHaveBeenCalledWith(
    expect.anything(),
    expect.objectContaining({ headers: expect.objectContaining({ Locale: 'es-ES' }) }),
  );
  expect(stored()).toBe('"es-ES"');
  expect(language.getCurrentTranslations().Session.toastLogout).toContain('sesión');
});

test('an edition lays its own texts over those of each language that it names', async () => {
  // Set before the import, so modules that read it while loading see it too.
  vi.stubEnv('EXPO_PUBLIC_APPLICATION_ID', 'com.vireloft.harbour');
  const language = await start('en-GB');
  const tabs = () => language.getCurrentTranslations().CoreTabNavigator;
  expect([tabs().trainingTab, tabs().menuTab]).toEqual(['My sessions', 'Menu']);
  await language.setCurrentLocale('pt-PT');
  expect(tabs().trainingTab).toBe('Treino');
});
