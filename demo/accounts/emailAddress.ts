import { z } from 'zod';
import { refuse } from '../http/refusal.ts';

/** Members type their address with capitals and spaces around it; it stays the same address. */
export const tidyEmail = (email: string): string => email.trim().toLowerCase();

const pattern = /^[^\s@]{1,64}@([a-z0-9-]{1,63}\.)+[a-z]{2,22}$/;

/** A wrong address has a refusal code of its own, by which the app marks the field. */
export const emailAddress = z.unknown().transform((value) => {
  const email = typeof value === 'string' && value.length <= 254 ? tidyEmail(value) : '';
  return pattern.test(email) ? email : refuse(422, { restCode: 'emailInvalid' });
});
