import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { holdScreen, type WaysOn } from './heldScreens';

// The end of a flow, and the switch to another member.
const NOT_HELD_UP = ['POP_TO', 'REPLACE', 'RESET'];

/**
 * Holds up whoever is about to leave the screen around it by Back, by a tab or through `closeScreens`, until they have
 * said what they want.
 */
export function useHoldBack(when: boolean) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [waysOn, setWaysOn] = useState<WaysOn>();

  usePreventRemove(when, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    if (NOT_HELD_UP.includes(action.type)) leave();
    else setWaysOn({ leave });
  });
  useEffect(() => (when ? holdScreen(key, setWaysOn) : undefined), [key, when]);

  return {
    isLeaving: waysOn !== undefined,
    leave() {
      setWaysOn(undefined);
      waysOn?.leave();
    },
    stay() {
      setWaysOn(undefined);
      waysOn?.stay?.();
    },
  };
}
