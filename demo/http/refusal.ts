import type { ContentfulStatusCode } from 'hono/utils/http-status';

type RefusalFields = {
  /** Upper-case code of the refusal. */
  reason?: string;
  /** Camel-case code of the refusal. */
  restCode?: string;
  /** May be shown to the member as it is. */
  userMsg?: string;
  detail?: Record<string, unknown>;
  /** The resource at fault. */
  resource?: { type: string };
  error?: string;
  message?: string;
  /** The refusal of an outside service, passed on. */
  gateway?: object;
};

export class Refusal extends Error {
  readonly answer: Response;

  constructor(status: ContentfulStatusCode, fields: RefusalFields, headers: HeadersInit) {
    super(`Refused with ${status}`);
    this.answer = Response.json({ statusCode: status, ...fields }, { status, headers });
  }
}

/** Ends the request: the app reads the status from the body too. */
export function refuse(
  status: ContentfulStatusCode,
  fields: RefusalFields = {},
  headers: HeadersInit = {},
): never {
  throw new Refusal(status, fields, headers);
}
