import { useEffect, useState } from 'react';

import { closeScreens, isAnyHeld } from '@core/navigation';

import { useClaimsContext } from '../ClaimsContext';
import { Screen } from '../contract';

function splitStack({ navigation }: Pick<ReturnType<typeof useClaimsContext>, 'navigation'>) {
  const state = navigation.getState();
  const isKept = ({ key, name }: (typeof state.routes)[number]) =>
    key === state.routes[state.index]?.key || name === Screen.LANDING;
  return { kept: state.routes.filter(isKept), old: state.routes.filter((route) => !isKept(route)), state };
}

/**
 * A link can open the way in above the steps of a claim that was left. Going back must not reopen them. Whoever would lose
 * answers with them is asked first, and may go back to them. Gives whether another claim can begin.
 */
export function useFreshSubmission(): boolean {
  const { navigation } = useClaimsContext();
  const [isFresh, setIsFresh] = useState(() => !isAnyHeld(splitStack({ navigation }).old));

  useEffect(() => {
    const { kept, old, state } = splitStack({ navigation });
    if (old.length === 0) return;
    closeScreens(old, {
      leave() {
        navigation.reset({ ...state, index: kept.length - 1, routes: kept });
        setIsFresh(true);
      },
      stay: () => navigation.goBack(),
    });
  }, [navigation]);
  return isFresh;
}
