/** Page and API come from one server. */
export const getHomeServer = (): string =>
  `${globalThis.location?.origin ?? 'http://localhost:4000'}/`;
