/*
 * Starts the conversation when the chat is opened and asks for the opening message once a
 * conversation id is there, which may be the case at mount. The two steps fail separately: a
 * failed start sets `initializedWithError`, a failed greeting appends an error message. Leaving
 * clears what a failed start has left behind.
 */
import { useEffect, useEffectEvent } from 'react';

import { withTimeout } from '@core/errors';
import { consoleLog } from '@core/utils';

import type { ChatbotContextValue } from '../ChatbotContext';
import type { ChatbotState } from '../state';
import { ErrorTypes, generateNodeID, nodeFactory } from '../utils/nodes';

/** Makes good what has failed at login. If that fails too, the chat says so, and tries again when it is next opened. */
export function useChatbotInitiation(context: ChatbotContextValue): void {
  const onOpen = useEffectEvent(async () => {
    const { setState, startConversation, state } = context;
    try {
      await withTimeout({ name: 'The start of the chat', timeout: state.maxLoadTime }, startConversation);
    } catch (error) {
      consoleLog.warn('The chat could not be started', error);
      setState({ initializationComplete: true, initializedWithError: true });
    }
  });

  const greet = useEffectEvent(async () => {
    const { content, sendOpeningMessage, setState, state } = context;
    // The check runs against the state at the time of the update, so messages that came in
    // meanwhile are not put back into loading.
    const whileEmpty = (change: Partial<ChatbotState>) =>
      setState(({ messages }) => (messages.length === 0 ? change : {}));
    whileEmpty({ loading: true });
    try {
      // The argument is true just when there are no messages and no poll is running.
      await sendOpeningMessage(state.messages.length === 0 && !state.polling);
      // Somebody is looking now, so a silence has to end.
      whileEmpty({ enableRefreshTimeoutMessage: true });
    } catch (error) {
      consoleLog.warn('The menu could not be asked for', error);
      const errorNode = nodeFactory.buildErrorNode(content, generateNodeID(), ErrorTypes.LOAD);
      setState(({ messages }) => ({ loading: false, messages: [...messages, errorNode] }));
    }
  });

  // Without this reset the error flag would outlast the visit. After a start that worked, the
  // messages stay and just the modal goes.
  const onLeave = useEffectEvent(() =>
    context.setState(({ initializedWithError }) => ({
      modal: undefined,
      ...(initializedWithError && { initializationComplete: false, initializedWithError: false, messages: [] }),
    })),
  );

  useEffect(() => {
    void onOpen();
    return () => onLeave();
  }, []);
  const isCreated = context.state.conversationId !== '';
  useEffect(() => {
    if (isCreated) void greet();
  }, [isCreated]);
}
