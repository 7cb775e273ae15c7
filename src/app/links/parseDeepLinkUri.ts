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
