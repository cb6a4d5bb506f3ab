import { useEffect, useEffectEvent } from 'react';

import { withTimeout } from '@core/errors';
import { consoleLog } from '@core/utils';

import type { ChatbotContextValue } from '../ChatbotContext';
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
    const { content, sendOpeningMessage, setState } = context;
    try {
      await sendOpeningMessage();
      // Somebody is looking now, so a silence has to end.
      setState(({ messages }) => (messages.length === 0 ? { enableRefreshTimeoutMessage: true } : {}));
    } catch (error) {
      consoleLog.warn('The menu could not be asked for', error);
      const errorNode = nodeFactory.buildErrorNode(content, generateNodeID(), ErrorTypes.LOAD);
      setState(({ messages }) => ({ messages: [...messages, errorNode] }));
    }
  });

  const onLeave = useEffectEvent(() =>
    context.setState(({ initializedWithError }) =>
      initializedWithError ? { initializationComplete: false, initializedWithError: false, messages: [] } : {},
    ),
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
