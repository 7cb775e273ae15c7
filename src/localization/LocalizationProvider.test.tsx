// @ownPage: it watches how the app starts.
import { act, cleanup, render, renderHook, screen } from '@testing-library/react';
import { useMemo } from 'react';
import { Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { cdp } from 'vitest/browser';
import { crashTrail } from '@/platform/crashTrail';
import { pushNotifications } from '@/platform/pushNotifications';
import { DateUtils } from './DateUtils';
import {
  getCurrentLanguage,
  getCurrentTranslations,
  LanguageBoundary,
  LocalizationProvider,
  setCurrentLocale,
  useLanguageSetting,
  useLocalizationContext,
  useTranslation,
} from './LocalizationProvider';

/** Keeps its date as compiled components do: for as long as the day is the same. */
function Course({ day }: { day: string }) {
  const { localText } = useTranslation('CoreTabNavigator');
  const date = useMemo(() => DateUtils.format(day, 'LL'), [day]);
  return <Text>{`${localText.homeTab}: ${date}`}</Text>;
}

const renderCourse = () =>
  render(
    <LocalizationProvider>
      <LanguageBoundary>
        <Course day="2026-03-04" />
      </LanguageBoundary>
    </LocalizationProvider>,
  );

afterEach(() => {
  vi.useRealTimers();
  cleanup();
  localStorage.clear();
});

test('the app starts in the language of the last run and shows no other before', async () => {
  localStorage.setItem('vl-prodlocale', '"es-ES"');
  const seen = new Set<string>();
  const observer = new MutationObserver(() => seen.add(document.body.textContent.trim()));
  observer.observe(document.body, { childList: true, subtree: true, characterData: true });
  renderCourse();
  await screen.findByText('Inicio: 4 de marzo de 2026');
  observer.disconnect();
  expect([...seen].filter(Boolean)).toEqual(['Inicio: 4 de marzo de 2026']);
});

test('a new language changes texts, dates and notification channels at once', async () => {
  const setChannel = vi.spyOn(pushNotifications, 'setChannel');
  renderCourse();
  await act(() => setCurrentLocale('en-GB'));
  screen.getByText('Home: 4 March 2026');
  expect(document.documentElement.lang).toBe('en-GB');
  expect(setChannel).toHaveBeenCalledWith('blogArticle', 'News');
});

test('a language chooser follows the choice, also when the language stays the same', async () => {
  const { result } = renderHook(useLanguageSetting);
  for (const setting of ['fr-FR', 'system'] as const) {
    await act(() => setCurrentLocale(setting));
    expect([result.current, getCurrentLanguage()]).toEqual([setting, 'fr-FR']);
  }
});

test('a section that no catalog holds is reported', async () => {
  await act(() => setCurrentLocale('en-GB'));
  vi.spyOn(console, 'warn').mockImplementationOnce(() => {});
  const { getFullTranslation } = renderHook(useLocalizationContext).result.current;
  const lookUp = getFullTranslation as (section?: string) => unknown;
  expect([lookUp('Menu'), lookUp()]).toEqual([undefined, getCurrentTranslations()]);
  expect(crashTrail.errors.at(-1)).toEqual(new Error('Menu not found in en-GB translation'));
});

test('a language that cannot be downloaded follows when the network is back', async () => {
  await act(() => setCurrentLocale('en-GB'));
  renderCourse();
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  await cdp().send('Network.enable');
  await cdp().send('Network.setBlockedURLs', { urls: ['*catalogs/pt-PT*'] });
  const change = setCurrentLocale('pt-PT');
  await vi.waitFor(() => expect(crashTrail.breadcrumbs.at(-1)?.message).toContain('E01'));
  screen.getByText('Home: 4 March 2026');

  await cdp().send('Network.setBlockedURLs', { urls: [] });
  await act(async () => {
    await vi.advanceTimersByTimeAsync(4000);
    await change;
  });
  screen.getByText('Início: 4 de março de 2026');
});
