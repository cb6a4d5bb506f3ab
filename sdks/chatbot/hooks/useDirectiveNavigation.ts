/*
 * Connects the event bus with the chat in two ways. Hidden elements from the bus go into the
 * state, and a state update with a navigation directive starts a timer that follows its tag.
 * Updates are heard only while the screen has focus, and losing it clears the timer.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';

import { ChatbotEvent, eventBus } from '@core/events';
import { useEventBus } from '@core/hooks';
import { Chat } from '@core/models';

import type { ChatbotContextValue } from '../ChatbotContext';
import type { StateUpdate } from '../contract';

/** Takes the member where the bot leads, once there was time to read why. Whoever leaves the chat meanwhile stays away. */
export function useDirectiveNavigation({ canFollowTag, setState, state, tagNavigation }: ChatbotContextValue): void {
  useEventBus(
    ChatbotEvent.HIDDEN_ELEMENT,
    useCallback((hiddenElement) => setState({ hiddenElement }), [setState]),
  );

  const planDeparture = useEffectEvent(({ newDirective }: StateUpdate) => {
    if (newDirective?.type !== Chat.BlockKitDirective.NAVIGATION || !canFollowTag(newDirective.tag)) return undefined;
    const { appUrlParams, hiddenElement, tag } = newDirective;
    return setTimeout(() => {
      // Sent before the navigation, so that the listener above can store it for useHiddenElement
      // to use on return.
      if (hiddenElement) eventBus.emit(ChatbotEvent.HIDDEN_ELEMENT, hiddenElement);
      void tagNavigation(tag, appUrlParams);
    }, state.directiveBasedNavigationDelay);
  });
  const isOpen = useIsFocused();
  useEffect(() => {
    if (!isOpen) return undefined;
    let departure: ReturnType<typeof setTimeout> | undefined;
    const subscription = eventBus.on(ChatbotEvent.STATE_UPDATE, (update) => {
      const next = planDeparture(update);
      // An update that leads nowhere leaves a planned departure standing, while a new directive
      // replaces it, so at most one timer is pending.
      if (!next) return;
      clearTimeout(departure);
      departure = next;
    });
    return () => {
      subscription.remove();
      clearTimeout(departure);
    };
  }, [isOpen]);
}
