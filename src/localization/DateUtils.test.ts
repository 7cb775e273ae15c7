import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DateUtils, setDateLocale, sortDate } from './DateUtils';
import { languageList, loadTranslations } from './loadTranslations';

const start = '2026-03-04T18:30:00';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(start) });
  setDateLocale('en-GB');
});

afterEach(() => {
  vi.useRealTimers();
});

test('dates are written in the language of the app, also those made before it changed', async () => {
  const day = DateUtils.date(start);
  const inTwoDays = day.add(2, 'day');
  const written = await Promise.all(
    languageList.map(async (language) => {
      const { CourseDetailInformation } = await loadTranslations(language);
      return { language, pattern: CourseDetailInformation.dateFormat };
    }),
  );
  expect(
    written.map(({ language, pattern }) => {
      setDateLocale(language);
      return [
        DateUtils.format(day, 'LL'),
        DateUtils.format(start, pattern),
        DateUtils.getTimeAgo(inTwoDays),
        DateUtils.date.weekdaysMin(true)[0],
      ];
    }),
  ).toEqual([
    ['4 mars 2026', 'mercredi 4 mars', 'dans 2 jours', 'lu'],
    ['4 March 2026', 'Wednesday 4 March', 'in 2 days', 'Mo'],
    ['4 de marzo de 2026', 'miércoles 4 marzo', 'en 2 días', 'lu'],
    ['4 de março de 2026', 'quarta-feira 4 de março', 'em 2 dias', '2ª'],
  ]);
});

test.each([
  ['2026-02-28T22:30', '2026-03-02T00:00', 'in 2 days'],
  ['2026-03-01T20:00', '2026-03-02T00:00', 'in a day'],
  ['2026-03-01T00:10', '2026-03-02T19:00', 'in a day'],
  ['2026-03-28T12:00', '2026-03-30T00:00', 'in 2 days'],
])('on %s what is planned for %s is %s', (now, planned, words) => {
  expect(DateUtils.getDaysAgo(planned, new Date(now))).toBe(words);
});

test('what is no date is written as nothing, a value left out as now', () => {
  expect(DateUtils.format(undefined, 'LT')).toBe('18:30');
  expect([DateUtils.format(null, 'LL'), DateUtils.format('soon', 'LL')]).toEqual(['', '']);
  expect([null, undefined, 'soon', start, 0].map(DateUtils.isDate)).toEqual([
    false,
    false,
    false,
    true,
    true,
  ]);
  expect(DateUtils.isInFuture(Date.now())).toBe(false);
});

test.each([
  ['05/04/2020', 'DD/MM/YYYY', '2020-04-05'],
  ['04/05/2020', 'MM/DD/YYYY', '2020-04-05'],
  ['5/4/2020', 'DD/MM/YYYY', '2020-04-05'],
  ['12/02/', 'DD/MM/YYYY', '2026-02-12'],
  ['12', 'DD/MM/YYYY', '2026-03-12'],
  ['5 April 2020', 'D MMMM YYYY', '2020-04-05'],
  ['20200405103000', 'YYYYMMDDHHmmss', '2020-04-05'],
  ['31/02/2020', 'DD/MM/YYYY', ''],
  ['05/04/20', 'DD/MM/YYYY', ''],
  ['05/04/2020/1', 'DD/MM/YYYY', ''],
  ['', 'DD/MM/YYYY', ''],
  ['tomorrow', 'DD/MM/YYYY', ''],
])('"%s" typed as %s is the date "%s"', (text, pattern, day) => {
  expect(DateUtils.format(DateUtils.parse(text, pattern), 'YYYY-MM-DD')).toBe(day);
});

test.each([
  [DateUtils.checkAutoFormatDay, { '': '', 3: '3', 4: '04', '00': '1', 45: '31', 31: '31' }],
  [DateUtils.checkAutoFormatMonth, { 1: '1', 2: '02', 13: '12' }],
  [
    DateUtils.checkAutoFormatYear,
    { 199: '199', 1995: '1995', 300: '1900', '0000': '1900', 2027: '2026' },
  ],
])('a part of a typed date is completed and kept in its bounds', (check, parts) => {
  for (const [typed, shown] of Object.entries(parts)) expect(check(typed)).toBe(shown);
});

test('a part that is left unfinished keeps its width', () => {
  expect(['', '3', '4'].map((day) => DateUtils.checkAutoFormatDay(day, true))).toEqual([
    '  ',
    '3 ',
    '04',
  ]);
});

test('the latest comes first', () => {
  const days = ['2026-01-02', '2026-03-01', '2026-01-02', '2025-12-31'];
  const latestFirst = ['2026-03-01', '2026-01-02', '2026-01-02', '2025-12-31'];
  expect(days.toSorted(sortDate)).toEqual(latestFirst);
  const dates = days.map((day) => DateUtils.date(day)).toSorted(sortDate);
  expect(dates.map((date) => date.format('YYYY-MM-DD'))).toEqual(latestFirst);
});

test.each([undefined, null, Number.NaN])('a duration of %s is 0', (seconds) => {
  expect(DateUtils.date.duration(seconds as number, 'seconds').asMinutes()).toBe(0);
});
