/*
 * Carries out the navigation directives that arrive with state updates. A directive whose tag may
 * be followed starts a timer of `directiveBasedNavigationDelay`; when it runs out, the hidden
 * element, if there is one, goes over the event bus into the chat's state, and then the navigation
 * begins.
 */
import { useCallback, useEffect, useRef } from 'react';

import { ChatbotEvent, eventBus } from '@core/events';
import { useEventBus } from '@core/hooks';
import { Chat } from '@core/models';

import type { ChatbotContextValue } from '../../ChatbotContext';
import type { StateUpdate } from '../../contract';

/** Takes the member where the bot leads, once there was time to read why. */
export function useDirectiveNavigation({ canFollowTag, setState, state, tagNavigation }: ChatbotContextValue): void {
  const { directiveBasedNavigationDelay } = state;
  const departure = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Unmounting cancels a departure that is still pending.
  useEffect(() => () => clearTimeout(departure.current), []);

  useEventBus(
    ChatbotEvent.HIDDEN_ELEMENT,
    useCallback((hiddenElement) => setState({ hiddenElement }), [setState]),
  );

  useEventBus(
    ChatbotEvent.STATE_UPDATE,
    useCallback(
      ({ newDirective }: StateUpdate) => {
        if (newDirective?.type !== Chat.BlockKitDirective.NAVIGATION || !canFollowTag(newDirective.tag)) return;
        const { appUrlParams, hiddenElement, tag } = newDirective;
        // A newer directive replaces the one still waiting, so two in quick succession lead to one
        // departure, the later one.
        clearTimeout(departure.current);
        departure.current = setTimeout(() => {
          if (hiddenElement) eventBus.emit(ChatbotEvent.HIDDEN_ELEMENT, hiddenElement);
          void tagNavigation(tag, appUrlParams);
        }, directiveBasedNavigationDelay);
      },
      [canFollowTag, directiveBasedNavigationDelay, tagNavigation],
    ),
  );
}
