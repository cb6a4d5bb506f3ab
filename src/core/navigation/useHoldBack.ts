import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { withTimeout } from '../errors/withTimeout';
import { holdScreen, type WaysOn } from './heldScreens';

// The end of a flow, and the switch to another member.
const NOT_HELD_UP = ['POP_TO', 'REPLACE', 'RESET'];
const TIME_TO_SAVE = 3000;

/**
 * Holds up whoever is about to leave the screen around it by Back, by a tab or through `closeScreens`, until they have
 * said what they want. Where `save` keeps what they gave, they are asked only if it fails or takes long.
 */
export function useHoldBack(when: boolean, save?: () => Promise<unknown>) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [waysOn, setWaysOn] = useState<WaysOn>();
  const isSaving = useRef(false);

  async function holdUp(next: WaysOn) {
    if (!save) return setWaysOn(next);
    if (isSaving.current) return;
    isSaving.current = true;
    try {
      await withTimeout({ name: 'saving before a screen is left', timeout: TIME_TO_SAVE }, save);
      next.leave();
    } catch {
      setWaysOn(next);
    }
    isSaving.current = false;
  }

  usePreventRemove(when, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    if (NOT_HELD_UP.includes(action.type)) leave();
    else void holdUp({ leave });
  });
  const ask = useEffectEvent((next: WaysOn) => void holdUp(next));
  useEffect(() => (when ? holdScreen(key, (next) => ask(next)) : undefined), [key, when]);

  return {
    isCovered: !navigation.isFocused(),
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
