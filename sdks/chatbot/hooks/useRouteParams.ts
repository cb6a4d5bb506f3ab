import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { ChatbotEvent, eventBus } from '@core/events';
import { BACK_TO_PREVIOUS_PARAM } from '@core/models';
import { hasProp } from '@core/utils';

import type { useChatbotContext } from '../ChatbotContext';
import type { ChatbotParamList, ChatbotRouteParams, Screen } from '../contract';
import { handleUserInput, leaveSurveyFor } from '../utils/handleInput';
import { isMenuAwaited, isWithAgent } from '../utils/liveAgent';

type ScreenContext = ReturnType<typeof useChatbotContext>;

interface HandlerOptions {
  context: ScreenContext;
  params: ChatbotRouteParams;
}

/** What is no business of an agent. */
const HOST_PARAMS = [BACK_TO_PREVIOUS_PARAM, 'draft', 'hideChat', 'hideTabBar'];

/** What the bot knows a request for an agent by, in either language. */
const LIVE_AGENT = 'Live Agent';

/** What asks for an agent, and is done once one has been asked for. */
const NO_REQUEST: ChatbotRouteParams = {
  agentId: undefined,
  careCoordinator: undefined,
  initialQuery: undefined,
  intentText: undefined,
  livePerson: false,
  topic: undefined,
  topicCode: undefined,
};

/** A second request for an agent would take the place of the first, so it waits for the answer to that. */
const canTalk = ({ state }: ScreenContext) =>
  !state.initializedWithError && !state.loading && !isWithAgent(state.liveAgent) && !isMenuAwaited(state);

/** Hands the member over to an agent, with all that the calling screen has said about their question. */
function handleLiveAgentRouteParams({ context, params }: HandlerOptions): void {
  const { agentId = '', careCoordinator, initialQuery, livePerson, topic = '', topicCode = '', ...rest } = params;
  if (!livePerson || !canTalk(context)) return;
  const { content, state } = context;
  const details = Object.entries(rest).filter(([name]) => !HOST_PARAMS.includes(name));
  const data = {
    liveAgentTopic: topic || (careCoordinator && state.unreadMessages.topic) || '',
    liveAgentTopicCode: topicCode,
    preAgentHandoverDetails: Object.fromEntries(details),
    ...(agentId && { agentId }),
  };
  const query = initialQuery || (careCoordinator && content.chat.coordinatorRequest);
  const words = query ? { userText: query } : { shownText: content.liveAgent.request, userText: LIVE_AGENT };
  void handleUserInput({ metaData: { type: 'BOT', data }, ...words }, leaveSurveyFor(context));
  context.navigation.setParams(NO_REQUEST);
}

function handleUtteranceRouteParams({ context, params: { intentText } }: HandlerOptions): void {
  if (intentText === undefined || !canTalk(context)) return;
  if (intentText) void handleUserInput({ userText: intentText }, leaveSurveyFor(context));
  else context.logger.error('attempted to navigate to chatbot with intentText but the value is missing!');
  context.navigation.setParams({ intentText: undefined });
}

/** Does what the screen that opened the chat has asked for, once. */
export function useRouteParams(context: ScreenContext): void {
  const { params } = useRoute<RouteProp<ChatbotParamList, Screen>>();
  const isElementPending = context.state.hiddenElement !== undefined;
  const isAnswered = isWithAgent(context.state.liveAgent);
  const handled = useRef<ChatbotRouteParams>(undefined);

  const onChange = useEffectEvent((given: ChatbotRouteParams) => {
    context.logger.debug('Chatbot route params seen: ', given);
    // The context changes again before the parameters that were used are gone.
    if (!isElementPending && canTalk(context) && handled.current !== given) {
      handled.current = given;
      handleLiveAgentRouteParams({ context, params: given });
      handleUtteranceRouteParams({ context, params: given });
    }
    // There is one already, and nobody should be called when they have left.
    if (given.livePerson && isAnswered) context.navigation.setParams(NO_REQUEST);
    if (given.draft) {
      context.setState({ draft: given.draft });
      context.navigation.setParams({ draft: undefined });
    }
    if (hasProp(given, 'backOverride') && given.backOverride) {
      eventBus.emit(ChatbotEvent.OVERRIDE_BACK, { backOverride: given.backOverride });
      context.navigation.setParams({ backOverride: undefined });
    }
  });
  const isAbleToTalk = canTalk(context);
  useEffect(() => {
    if (params) onChange(params);
  }, [isAbleToTalk, isAnswered, isElementPending, params]);
}
