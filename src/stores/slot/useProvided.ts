import { type Context, use } from 'react';

/** The value of a context that is of no use without its provider. */
export function useProvided<T>(context: Context<T | null>): T {
  const value = use(context);
  if (!value) throw new Error('The provider of this value is not among the parents');
  return value;
}
