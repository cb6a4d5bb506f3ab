import { useEffect } from 'react';

import { useClaimsContext } from '../ClaimsContext';
import { Screen } from '../contract';

/** A link can open the way in above the steps of a claim that was left. Going back must not reopen them. */
export function useFreshSubmission(): void {
  const { navigation } = useClaimsContext();
  useEffect(() => {
    const state = navigation.getState();
    const { index, routes } = state;
    const kept = routes.filter(({ name }, position) => position === index || name === Screen.LANDING);
    if (kept.length < routes.length) navigation.reset({ ...state, index: kept.length - 1, routes: kept });
  }, [navigation]);
}
