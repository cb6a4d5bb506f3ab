/*
 * Gives the commercial line a chatbot SDK around its children and passes the children through
 * unchanged on the other line. The SDK asks for a popup through a setter, and the popup is held in
 * state here and drawn beside the SDK.
 */
import { type ReactNode, useMemo, useState } from 'react';

import { Business } from '@core/models';
import {
  ChatbotSDK,
  type ChatbotPopup as PopupDescription,
  type ChatbotSDKConfig,
  CommercialChatbotService,
} from '@sdks/chatbot';

import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';
import { ChatbotPopup } from './ChatbotPopup';

/**
 * Merged into the SDK's appState next to the member context, which is written after it.
 */
const tuning = {
  chatbotDelayPopup: 270_000,
  directiveBasedNavigationDelay: 3000,
  disconnectLiveAgentOnLogout: true,
  fileSizeUploadLimit: 6,
  inputTypingTimeoutDelay: 5000,
  maxLoadTime: 60_000,
  maxUnansweredPolls: 15,
};

/**
 * Kept at module level because it depends on nothing from a render.
 */
const services: ChatbotSDKConfig['services'] = { chatbot: (context) => new CommercialChatbotService(context) };

function CommercialChatbotContext({ children }: { children: ReactNode }) {
  const appContext = useSignedInContext('Chatbot SDK requires logged in member');
  const [popup, setPopup] = useState<PopupDescription>();
  // The state setter is left out of the dependencies because React keeps it stable. Showing or
  // clearing a popup therefore renders this component again but leaves the config, and what the
  // SDK derives from it, untouched.
  const config = useMemo(
    (): ChatbotSDKConfig => ({
      ...defaultSDKConfig(appContext, 'chatbot'),
      appState: { ...tuning, memberContext: appContext.appState.memberContext },
      services,
      setChatbotPopupParams: setPopup,
    }),
    [appContext],
  );

  return (
    <>
      {popup && <ChatbotPopup clear={() => setPopup(undefined)} popup={popup} />}
      <ChatbotSDK config={config}>{children}</ChatbotSDK>
    </>
  );
}

/** The other line has no bot, and its features none to read. */
export function ChatbotContext({ children }: { children: ReactNode }) {
  // The choice is made by rendering a separate component, so the popup state and the config exist
  // only on the line that needs them.
  const { business } = useSignedInContext('Chatbot SDK requires logged in member').businessContext;
  return business === Business.COMMERCIAL ? <CommercialChatbotContext>{children}</CommercialChatbotContext> : children;
}
