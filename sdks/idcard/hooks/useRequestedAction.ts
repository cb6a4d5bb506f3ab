import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { IDCardParamList, Screen } from '../contract';
import { useIDCardContext } from '../IDCardContext';

/** Carries out, once, what a link has asked for along with the cards. What the card doesn't offer is left out. */
export function useRequestedAction(actions: Partial<Record<string, () => void>>): void {
  const { navigation } = useIDCardContext();
  const { params } = useRoute<RouteProp<IDCardParamList, Screen.LANDING_NAV>>();
  const { action = '' } = params ?? {};
  // A link can say anything, also what every record has.
  const run = Object.hasOwn(actions, action) ? actions[action] : undefined;

  const onRequest = useEffectEvent(() => {
    navigation.setParams({ action: undefined });
    run?.();
  });
  const isRequested = run !== undefined;
  useEffect(() => {
    if (isRequested) onRequest();
  }, [isRequested]);
}
