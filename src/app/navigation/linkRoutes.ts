import type { RouteCall } from './routes';

type Params = Record<string, string | undefined>;
/** Where a link leads, by its host. Without what it needs, a link leads nowhere. */
export type LinkTable = Record<string, (params: Params) => RouteCall | false>;

const openDues = (): RouteCall => ['MemberAreaGate', { nextRoute: 'MemberAreaDueScreen' }];

export const memberLinks: LinkTable = {
  planning: () => ['PlanningScreen'],
  workout: ({ workoutId }) => !!workoutId && ['WorkoutDetailScreen', { workoutId }],
  workoutPack: ({ workoutPackId }) =>
    !!workoutPackId && ['WorkoutPackDetailScreen', { workoutPackId }],
  blogArticle: ({ blogArticleId }) => !!blogArticleId && ['BlogArticleScreen', { blogArticleId }],
  notification: () => ['NotificationScreen'],
  customFormAnswer: ({ customFormAnswerId, customFormId }) =>
    customFormAnswerId
      ? ['CustomFormAnswerScreen', { customFormAnswerId }]
      : !!customFormId && ['CustomFormAnswerScreen', { customFormId }],
  memberArea: ({ secret }) => ['MemberAreaGate', { secret }],
  memberAreaDueScreen: openDues,
  MemberAreaDueScreen: openDues,
  // A link chooses the offer, never the screen, which `screen` and `state` would tell a navigator.
  memberAreaShop: ({ screen: _screen, state: _state, ...params }) => [
    'MemberAreaGate',
    { ...params, nextRoute: 'ShopResamaniaProductListScreen' },
  ],
};

/** For somebody who has yet to sign in. */
export const visitorLinks: LinkTable = {
  passwordRecovery: ({ email, code }) =>
    email !== undefined &&
    code !== undefined && [
      'PasswordRecoveryScreen',
      // A blank in an address was a plus that the mail has not encoded.
      { email: email.replaceAll(' ', '+'), code, isNavigationForced: true },
    ],
};

export function findLinkRoute(url: string, table: LinkTable): RouteCall | null {
  const { host = '', params = {} } = parseDeepLinkUri(url);
  // A link may name anything, "constructor" as well.
  return (Object.hasOwn(table, host) && table[host]?.(params)) || null;
}

/** A link into the app, such as "com.vireloft://workout?workoutId=12". */
type DeepLink = { host: string; params: Record<string, string> };

const appLink = /^com\.vireloft[^:/?#]*:\/\/([^/?#]*)[^?#]*\??([^#]*)/;

/** Takes a link into the app apart. Any other text gives an empty record. */
export function parseDeepLinkUri(uri: unknown): Partial<DeepLink> {
  const [, host, query] = (typeof uri === 'string' && appLink.exec(uri)) || [];
  if (host === undefined) return {};
  // Of a parameter that is given twice, the first value counts.
  const fields = [...new URLSearchParams(query)].reverse();
  return { host, params: Object.fromEntries(fields) };
}
