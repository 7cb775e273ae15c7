/** A demo club, or a function in front of one that refuses or alters some of its responses. */
export type Server = { fetch: (request: Request) => Promise<Response> };

const describe = (request: Request) =>
  `${request.method} ${request.url.replace(/^.*?\/api\/mobile\//, '')}`;

/** Sends the app's requests to `server`. Returns the list of them, which grows: "GET booking". */
export function connectTo(server: Server): string[] {
  const sent: string[] = [];
  globalThis.fetch = (input, init) =>
    new Promise((resolve, reject) => {
      const request = new Request(input, init);
      sent.push(describe(request));
      const abort = () => reject(request.signal.reason);
      if (request.signal.aborted) abort();
      request.signal.addEventListener('abort', abort);
      server.fetch(request).then(resolve, reject);
    });
  return sent;
}

type Respond = (request: Request) => Response | Promise<Response>;

/** `server`, except for the requests whose method and path begin like one of the keys. */
export const withResponses = (server: Server, responses: Record<string, Respond>): Server => ({
  async fetch(request) {
    const key = Object.keys(responses).find((start) => describe(request).startsWith(start));
    return key ? responses[key](request) : server.fetch(request);
  },
});

export const refusal = (statusCode: number, fields: object = {}): Response =>
  Response.json({ statusCode, ...fields }, { status: statusCode });
