import type { MiddlewareHandler } from 'hono';

const placeholder = 'http://demo-club.invalid';

/** The whole address of a path on this server, for data that is made before any request. */
export const ownAddress = (path: string): string => `${placeholder}/${path}`;

/** Points those addresses at the origin by which the client has reached the server. */
export const resolveOwnAddresses: MiddlewareHandler = async (c, next) => {
  await next();
  const resolve = (text: string) => text.replaceAll(placeholder, new URL(c.req.url).origin);
  const location = c.res.headers.get('Location');
  if (location) c.header('Location', resolve(location));
  if (c.res.body && /json|html/.test(c.res.headers.get('Content-Type') ?? '')) {
    c.res = new Response(resolve(await c.res.text()), c.res);
    c.res.headers.delete('Content-Length');
  }
};
