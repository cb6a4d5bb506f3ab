import { type TavrinContextValue, useTavrinContext } from '../state';

/** The app context, for a wrapper that cannot run without a member. */
export function useSignedInContext(refusal: string): TavrinContextValue {
  const appContext = useTavrinContext();
  if (!appContext.appState.loggedIn) throw new Error(refusal);
  return appContext;
}
