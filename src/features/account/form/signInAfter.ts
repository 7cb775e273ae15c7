import { isTemporaryFailure } from '@/app/http/QueryManager';
import { logInUser } from '@/stores/account/memberSession';

/**
 * For a request that was refused since an earlier try had done it, and only its response got lost.
 * Where the sign-in is refused as well, the first refusal stands.
 */
export const signInAfter = (refusal: unknown, email: string, password: string): Promise<void> =>
  logInUser(email, password).catch((error) => {
    throw isTemporaryFailure(error) ? error : refusal;
  });
