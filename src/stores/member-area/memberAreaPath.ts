import { apiPath } from '@/app/http/apiPath';

/** The path of a resource that the server relays from the club's management service. */
export const memberAreaPath: typeof apiPath = (...parts) => `apiMemberArea/${apiPath(...parts)}`;
