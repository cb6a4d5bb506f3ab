import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';

import { closeScreens, isAnyHeld } from './heldScreens';

/**
 * For the first step of a form. A link can open it above the steps of one that was left, and going back must not reopen
 * these. Whoever would lose answers with them is asked first, and may go back to them. Gives whether the new form can begin.
 */
export function useFreshStart(isStep: (screenName: string) => boolean): boolean {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const findOld = () => {
    const { index, routes } = navigation.getState();
    return routes.slice(0, index).filter(({ name }) => isStep(name));
  };
  const [isFresh, setIsFresh] = useState(() => !isAnyHeld(findOld()));

  const start = useEffectEvent(() => {
    const old = findOld();
    const last = old.at(-1);
    if (!last) return;
    // A further link may open a screen while the question is asked, so each answer looks at the stack anew.
    closeScreens(old, {
      leave() {
        const { routes, ...state } = navigation.getState();
        const kept = routes.filter(({ key }) => old.every((step) => step.key !== key));
        navigation.reset({ ...state, index: kept.length - 1, routes: kept });
        setIsFresh(true);
      },
      stay() {
        const { index, routes } = navigation.getState();
        navigation.pop(index - routes.findIndex(({ key }) => key === last.key));
      },
    });
  });
  useEffect(() => start(), []);
  return isFresh;
}
