/*
 * Keeps the heights that the chat screen is laid out with, and adds two things of its own to the
 * chat's state: the welcome modal and, after a failed start, an error message. Two refs see to it
 * that each is dealt with once per mount, however often effects and layouts run.
 */
import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';

import { Chat } from '@core/models';

import type { ChatbotContextValue } from '../ChatbotContext';
import { ChatbotFeatures } from '../contract';
import { ErrorTypes, generateNodeID, nodeFactory } from '../utils/nodes';

const INITIAL_INPUT_HEIGHT = 120;

/** The chat screen's measures, and what it shows on its own account when it opens. */
export function useChat({ content, features, setState, state }: ChatbotContextValue) {
  const { height } = useWindowDimensions();
  // An estimate until the first layout: a window 800 high gives 680.
  const [containerHeight, setContainerHeight] = useState(height - INITIAL_INPUT_HEIGHT);
  const [inputHeight, setInputHeight] = useState(INITIAL_INPUT_HEIGHT);
  const { initializedWithError, liveAgent } = state;
  const isBusy = liveAgent !== undefined;
  const isWelcomed = useRef(false);
  const isErrorShown = useRef(false);

  useEffect(() => {
    const isNew =
      features.isEnabled(ChatbotFeatures.CHAT) && features.isEnabled(ChatbotFeatures.TEMP_CHAT_SPLASH_SCREEN);
    if (!isNew || initializedWithError || isWelcomed.current) return;
    // Set for a member with an agent too, or the welcome would pop up as soon as that chat ends.
    isWelcomed.current = true;
    // Somebody who is back to an agent has met the assistant.
    if (!isBusy) setState({ modal: { id: generateNodeID(), uiBlock: { type: Chat.BlockKitModalType.WELCOME_MODAL } } });
  }, [features, initializedWithError, isBusy, setState]);

  function onMainAreaLayout({ nativeEvent }: LayoutChangeEvent): void {
    // Layout events repeat, for instance when the available height changes, and each would
    // otherwise append another error.
    if (initializedWithError && !isErrorShown.current) {
      isErrorShown.current = true;
      const errorNode = nodeFactory.buildErrorNode(content, generateNodeID(), ErrorTypes.LOAD);
      setState(({ messages }) => ({ messages: [...messages, errorNode] }));
    }
    setContainerHeight(nativeEvent.layout.height);
  }

  return { containerHeight, inputHeight, onMainAreaLayout, setInputHeight };
}
