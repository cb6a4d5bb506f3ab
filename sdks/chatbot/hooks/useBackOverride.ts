import { useCallback, useEffect, useRef } from 'react';

import { ChatbotEvent } from '@core/events';
import { useEventBus } from '@core/hooks';

import type { useChatbotContext } from '../ChatbotContext';

const BACK_ACTIONS = new Set(['GO_BACK', 'POP']);

/** Lets whoever has opened the chat decide where its back button leads. */
export function useBackOverride({ navigation, navigationHandler }: ReturnType<typeof useChatbotContext>): void {
  const destination = useRef<string>(undefined);
  useEventBus(
    ChatbotEvent.OVERRIDE_BACK,
    useCallback(({ backOverride }) => {
      destination.current = backOverride;
    }, []),
  );
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        const action = destination.current;
        destination.current = undefined;
        // Only once the chat has gone, or it would lie above the destination.
        if (action && BACK_ACTIONS.has(data.action.type)) setTimeout(() => navigationHandler.linkTo({ action }));
      }),
    [navigation, navigationHandler],
  );
}
