import { type Context, use } from 'react';

/** The value of a context whose provider must lie above. Without one it throws `refusal`. */
export function useRequiredContext<T>(context: Context<T | undefined>, refusal: string): T {
  const value = use(context);
  if (!value) throw new Error(refusal);
  return value;
}
