/*
 * Offers the member a chat with a live agent, prompted either by the route they are on or by a
 * directive from the bot. Route changes are matched against `interventionRules`, which ask for a
 * number of visits or a time spent in one place; a directive in a state update leads to an offer
 * at once. Both ways end in `useOfferChat`, which picks the form of the offer. What is remembered
 * between routes lives in refs, so it outlasts renders without causing any.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { ChatbotEvent, eventBus, type RouteChange, RouteEvent, routeEmitter } from '@core/events';
import { AppUrl, Chat } from '@core/models';
import { appState } from '@platform/appState';

import type { ChatbotContextValue } from '../../ChatbotContext';
import { ChatbotFeatures, type StateUpdate } from '../../contract';
import { CHATBOT_ANALYTIC_TAGS } from '../../tags';
import { handleBotInput, MENU } from '../../utils/handleInput';
import { claimSubmissionScreens, interventionRules } from './interventionRules';

const { intervention: tags } = CHATBOT_ANALYTIC_TAGS;

interface Offer {
  /** The member is in the chat, and would not see what home says. */
  isInChat?: boolean;
  /** Where the member is. */
  appUrl?: string;
  message?: string;
  onDecline?: () => void;
  params?: object;
  tag?: string;
}

/**
 * With the live chat feature on, the offer goes to `interventions` and no popup is set, unless the
 * member is in the chat already. Otherwise a popup is filled, and dismissing it counts as
 * declining. The defaults also cover a directive that brings no message or tag.
 */
function useOfferChat(context: ChatbotContextValue) {
  const { content, features, interventions, metrics, navigationHandler, setChatbotPopupParams } = context;
  return (offer: Offer) => {
    const {
      appUrl = AppUrl.CHATBOT,
      isInChat = false,
      message = content.intervention.message,
      onDecline,
      params,
      tag = tags.state.DISPLAYED,
    } = offer;
    metrics.trackState(tag, { appUrl, name: interventionRules[appUrl]?.name });
    if (features.isEnabled(ChatbotFeatures.GENERATIVE_AI_LIVE_CHAT_MOBILE) && !isInChat) {
      interventions.next({ agentID: '', appUrl, message });
      return;
    }
    const openChat = () => {
      metrics.trackAction(tags.action.ACCEPTED);
      navigationHandler.linkTo({
        action: AppUrl.CHATBOT,
        backToPrevious: true,
        params: { ...params, livePerson: true },
      });
    };
    setChatbotPopupParams({
      buttons: [
        { onPress: onDecline, style: 'cancel', text: content.intervention.decline },
        { onPress: openChat, text: content.intervention.accept },
      ],
      message,
      onRequestClose: onDecline,
      title: content.intervention.title,
    });
  };
}

const CLAIM_SUBMISSION = 'claimSubmission';
const claimTopic = { topic: Chat.ChatTopicName.CLAIM_STATUS_AND_INQUIRY, topicCode: Chat.ChatTopicCode.CS };

/** Offers the chat to a member who lingers at a difficult task or keeps coming back to it, once for each. */
export function useChatbotIntervention(context: ChatbotContextValue): void {
  const { chatbotDelayPopup, conversationId, liveAgent } = context.state;
  const offerChat = useOfferChat(context);
  const offered = useRef(new Set<string>());
  const place = useRef<string>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Begins the wait for the offer, while there is one. */
  const wait = useRef<() => void>(undefined);
  const visits = useRef(new Map<string, number>());

  const onRouteChange = useEffectEvent(({ appUrl, screenName = '' }: RouteChange) => {
    const step = claimSubmissionScreens[screenName];
    const destination = step ?? appUrl;
    // The steps of one claim are one task.
    const task = step ? CLAIM_SUBMISSION : appUrl;
    // Moving from attaching a file to the reimbursement keeps the task `claimSubmission`, so a
    // running wait goes on, no visit is added, and the offer still names the step at which the
    // task was entered.
    if (task === place.current) return;
    place.current = task;
    clearTimeout(timer.current);
    // Otherwise a return to the foreground would revive the wait of the place just left.
    wait.current = undefined;

    const rule = destination && interventionRules[destination];
    if (!rule || !task || offered.current.has(task)) return;
    const offer = () => {
      wait.current = undefined;
      offered.current.add(task);
      offerChat({ appUrl: destination, params: step && claimTopic });
    };
    const count = (visits.current.get(task) ?? 0) + 1;
    visits.current.set(task, count);
    // With `count: 4` the first three visits end here without a timer, and the fourth makes the
    // offer; from then on `offered` turns the task away earlier.
    if (rule.count) {
      if (count >= rule.count) offer();
      return;
    }
    wait.current = () => {
      // A rule with just a name falls back to `chatbotDelayPopup`, while 2.5 minutes give 150,000
      // ms.
      timer.current = setTimeout(offer, rule.time ?? chatbotDelayPopup);
    };
    wait.current();
  });

  const isOffered = conversationId !== '' && !liveAgent;
  useEffect(() => {
    if (!isOffered) return undefined;
    const subscription = routeEmitter.on(RouteEvent.ROUTE_CHANGE, (route) => onRouteChange(route));
    // Whoever is away doesn't hesitate.
    const stopWatching = appState.onChange((activity) => {
      // The wait starts over in full on return: 90 seconds spent before leaving don't count
      // towards a limit of 120.
      clearTimeout(timer.current);
      if (activity === 'active') wait.current?.();
    });
    return () => {
      subscription.remove();
      stopWatching();
      clearTimeout(timer.current);
    };
  }, [isOffered]);

  const isInChat = useRef(false);
  // Kept apart from the subscription above, which pauses without a conversation or during an
  // agent's chat, so that the place is still known when a directive comes.
  useEffect(
    () =>
      routeEmitter.on(RouteEvent.ROUTE_CHANGE, ({ appUrl }) => {
        isInChat.current = appUrl === AppUrl.CHATBOT;
      }).remove,
    [],
  );
  const onStateUpdate = useEffectEvent(({ newDirective }: StateUpdate) => {
    if (newDirective?.type !== Chat.BlockKitDirective.INTERVENTION) return;
    offerChat({
      isInChat: isInChat.current,
      message: newDirective.value,
      // The offer was the whole answer, and left nothing to choose.
      onDecline: () => void handleBotInput({ sendInput: MENU }, context),
      tag: newDirective.adobetag,
    });
  });
  useEffect(() => eventBus.on(ChatbotEvent.STATE_UPDATE, (update) => onStateUpdate(update)).remove, []);
}
