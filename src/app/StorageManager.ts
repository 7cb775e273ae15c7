import { config } from '@/app/config/config';
import { inOrder } from '@/app/loading/inOrder';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { CrashReporter } from './CrashReporter';
import { isRecord } from './validation';

export type ThemeMode = 'system' | 'light' | 'dark';
export type ReviewScore = { launch: string[]; booking: number };
type Named = Record<string, unknown>;

/** The result of a read: the value, null when nothing is stored, undefined when it failed. */
type Stored<T> = T | null | undefined;

const fullKey = (name: string) => config.localStorageRootKey + name;

async function load<T>(name: string): Promise<Stored<T>> {
  CrashReporter.leaveBreadcrumb('[StorageManager-L01] loading ', { key: name });
  try {
    const text = await keyValueStore.get(fullKey(name));
    return text === null ? null : (JSON.parse(text) as T);
  } catch (error) {
    CrashReporter.leaveBreadcrumb('[StorageManager-E01] ', { error });
    return undefined;
  }
}

async function store(name: string, value: unknown): Promise<void> {
  CrashReporter.leaveBreadcrumb('[StorageManager-L02] store ', { key: name });
  try {
    await keyValueStore.set(fullKey(name), JSON.stringify(value));
  } catch (error) {
    CrashReporter.leaveBreadcrumb('[StorageManager-E02]', { error });
  }
}

async function remove(name: string): Promise<void> {
  try {
    await keyValueStore.remove(fullKey(name));
  } catch (error) {
    console.error('[StorageManager-E03] ', error);
  }
}

const loadRecord = async (name: string): Promise<Named> => {
  const record = await load(name);
  return isRecord(record) ? record : {};
};

/** Whatever else may have been stored under the name counts as nothing. */
const loadText = async <Text extends string>(name: string): Promise<Stored<Text>> => {
  const value = await load<Text>(name);
  return typeof value === 'string' || value === undefined ? value : null;
};

/** Earlier versions kept the token in clear text. Moves such a one to where it belongs. */
async function moveOldToken(): Promise<string | null> {
  const old = await loadText('loginUserToken');
  if (typeof old !== 'string') return null;
  await secureStore.set(fullKey('loginUserToken'), old);
  await remove('loginUserToken');
  return old;
}

/** Everything that the app keeps on the device between two runs, each value under its own name. */
const storageManager = {
  getLoginUserToken: (): Promise<string | null> =>
    inOrder(
      'loginUserToken',
      async () => (await secureStore.get(fullKey('loginUserToken'))) ?? moveOldToken(),
    ),
  setLoginUserToken: (token: string | null): Promise<void> =>
    inOrder('loginUserToken', () =>
      token === null
        ? secureStore.reset(fullKey('loginUserToken'))
        : secureStore.set(fullKey('loginUserToken'), token),
    ),
  /** In a browser the other tabs share the session. */
  followLoginUserToken: (listener: () => void): (() => void) =>
    secureStore.followOthers(fullKey('loginUserToken'), listener),

  getLoginUserEmail: () => loadText('loginUserEmail'),
  setLoginUserEmail: (email: string) => store('loginUserEmail', email),
  resetLoginUserEmail: () => remove('loginUserEmail'),

  getMainUserClubId: () => loadText('mainUserClubId'),
  setMainUserClubId: (id: string | null) => store('mainUserClubId', id),

  getLastMainClubLogin: () => load<{ id: string }>('lastMainClubLogin'),
  setLastMainClubLogin: (club: { id: string }) => store('lastMainClubLogin', club),
  resetLastMainClubLogin: () => remove('lastMainClubLogin'),

  getSwitchMap: () => loadRecord('switchMap'),
  setSwitchMapKey: (name: string, value: unknown) =>
    inOrder('switchMap', async () =>
      store('switchMap', { ...(await loadRecord('switchMap')), [name]: value }),
    ),

  getInstallationId: () => loadText('installationId'),
  setInstallationId: (id: string) => store('installationId', id),
  getNotificationToken: () => loadText('notificationToken'),
  setNotificationToken: (token: string | null) => store('notificationToken', token),
  setNotificationTokenType: (type: string) => store('notificationTokenType', type),

  getLocale: () => loadText('locale'),
  setLocale: (locale: string) => store('locale', locale),

  getSelectedTheme: () => loadText<ThemeMode>('themeMode'),
  setSelectedTheme: (mode: ThemeMode) => store('themeMode', mode),

  getCalendarFilterSetting: () => load<Named>('calendarFilterSetting'),
  setCalendarFilterSetting: (record: Named) => store('calendarFilterSetting', record),
  resetCalendarFilterSetting: () => remove('calendarFilterSetting'),

  getReviewScore: async (): Promise<ReviewScore> =>
    (await load<ReviewScore>('reviewScore')) ?? { launch: [], booking: 0 },
  setReviewScore: (score: ReviewScore) => store('reviewScore', score),

  getBlogLastSeen: async (clubId: string): Promise<string> => {
    const seen = (await loadRecord('blogLastSeen'))[clubId];
    return typeof seen === 'string' ? seen : storageManager.setBlogLastSeen(clubId);
  },
  /** Notes that the member has just looked at the club's blog, and resolves with that time. */
  setBlogLastSeen: (clubId: string): Promise<string> =>
    inOrder('blogLastSeen', async () => {
      const now = new Date().toISOString();
      await store('blogLastSeen', { ...(await loadRecord('blogLastSeen')), [clubId]: now });
      return now;
    }),
  resetBlogLastSeen: () => inOrder('blogLastSeen', () => remove('blogLastSeen')),

  getCartResamania: (clubId: string) => loadText(`cartResamania${clubId}`),
  setCartResamania: (cartId: string, clubId: string) => store(`cartResamania${clubId}`, cartId),
  deleteCartResamania: (clubId: string) => remove(`cartResamania${clubId}`),

  getCart: (clubId: string) => load<unknown[]>(`cart${clubId}`),
  setCart: (lines: unknown[], clubId: string) => store(`cart${clubId}`, lines),
  /** The id of the last order that was made of the cart, as long as the cart has not changed. */
  getCartOrder: (clubId: string) => loadText(`cartOrder${clubId}`),
  setCartOrder: (id: string, clubId: string) => store(`cartOrder${clubId}`, id),
  deleteCartOrder: (clubId: string) => remove(`cartOrder${clubId}`),

  /** Empties the carts of every club, those of the member area and those of the shop. */
  resetCarts: async (): Promise<void> => {
    const names = await keyValueStore.getNames().catch(() => []);
    const carts = names.filter((name) => name.startsWith(fullKey('cart')));
    await Promise.all(carts.map((name) => remove(name.slice(fullKey('').length))));
  },

  getTimerData: () => load<{ timeStamp: unknown; laps: unknown }>('timerData'),
  setTimerData: (data: { timeStamp: unknown; laps: unknown }) => store('timerData', data),
  resetTimerData: () => remove('timerData'),

  getTimeBezierLineChartLastZoomDays: () => load<number>('timeBezierLineChartLastZoomDays'),
  setTimeBezierLineChartLastZoomDays: (days: number) =>
    store('timeBezierLineChartLastZoomDays', days),

  /** The raw text of the member's door identifier. Its owner, the access card, decodes it. */
  getResamaniaIdentificator: () => secureStore.get(fullKey('resamaniaIdentificator')),
  setResamaniaIdentificator: (text: string) =>
    inOrder('resamaniaIdentificator', () =>
      secureStore.set(fullKey('resamaniaIdentificator'), text),
    ),
  deleteResamaniaIdentificator: () =>
    inOrder('resamaniaIdentificator', () => secureStore.reset(fullKey('resamaniaIdentificator'))),
};

type StorageManager = typeof storageManager;
export const initStorageManager = (): StorageManager => storageManager;
