import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { appState } from '@platform/appState';

import type { useChatbotContext } from '../ChatbotContext';
import { handleBotInput } from '../utils/handleInput';

/** Adds the follow-up of a button or a directive once the member is back from where it led. */
export function useHiddenElement(context: ReturnType<typeof useChatbotContext>): void {
  const [activity, setActivity] = useState(() => appState.current());
  const isFocused = useIsFocused();
  useEffect(() => appState.onChange(setActivity), []);

  const onReturn = useEffectEvent(() => {
    const { setState, state } = context;
    const { hiddenElement } = state;
    if (!hiddenElement) return;
    setState({ hiddenElement: undefined });
    void handleBotInput({ hiddenElement }, context);
  });
  const isShown = isFocused && activity === 'active';
  // The element comes while the chat is still in view, so only a return counts.
  useEffect(() => {
    if (isShown) onReturn();
  }, [isShown]);
}
