import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';

// The end of a flow, and the switch to another member.
const NOT_HELD_UP = ['POP_TO', 'REPLACE', 'RESET'];

/** Holds up whoever is about to leave the screen around it by Back or by a tab, until they have said what they want. */
export function useHoldBack(when: boolean) {
  const navigation = useNavigation();
  const [leaving, setLeaving] = useState<NavigationAction>();

  usePreventRemove(when, ({ data: { action } }) => {
    if (NOT_HELD_UP.includes(action.type)) navigation.dispatch(action);
    else setLeaving(action);
  });

  return {
    isLeaving: leaving !== undefined,
    leave() {
      setLeaving(undefined);
      if (leaving) navigation.dispatch(leaving);
    },
    stay: () => setLeaving(undefined),
  };
}
