/*
 * Shows the loading screen until the chat has been initialized, then the chat. The same context
 * serves the hooks for the back action and for the initiation, which run whichever of the two is
 * shown.
 */
import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';

import { useChatbotContext } from '../../ChatbotContext';
import { useBackOverride } from '../../hooks/useBackOverride';
import { useChatbotInitiation } from '../../hooks/useChatbotInitiation';
import { CHATBOT_ANALYTIC_TAGS } from '../../tags';
import { Chat } from '../Chat/Chat';
import { ChatLoad } from './ChatLoad';

export function ChatbotLanding() {
  const context = useChatbotContext();
  const { initializationComplete } = context.state;
  useAnalyticsOnFocus({ tag: CHATBOT_ANALYTIC_TAGS.landing.state.DISPLAYED });
  useBackOverride(context);
  useChatbotInitiation(context);

  // Once there is a chat to see, it stays.
  const [isChatShown, setIsChatShown] = useState(initializationComplete);
  // Setting state during the render makes React start over before anything of ChatLoad appears.
  // The check on isChatShown keeps this from repeating.
  if (initializationComplete && !isChatShown) setIsChatShown(true);
  return isChatShown ? <Chat /> : <ChatLoad />;
}
