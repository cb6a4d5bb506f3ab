/*
 * Builds the context that the chat's screens and hooks share, and provides it to the children. The
 * order matters: the SDK context comes from the host's config, the service is made from that
 * context, and the two hooks then take the service or the navigation handler. All of it is merged
 * into one value.
 */
import { type ReactNode, useMemo, useState } from 'react';

import { BehaviorSubject } from '@core/events';
import { useSDKContext, useSDKServices } from '@core/sdk';

import { ChatbotContextProvider, type ChatbotSDKConfig } from './ChatbotContext';
import { defaultContent } from './content';
import { ChatbotFeatures, type ChatbotIntervention } from './contract';
import { useChatbotTagNavigation } from './hooks/useChatbotTagNavigation';
import { useConversationStart } from './hooks/useConversationStart';
import { getChatbotImageSource } from './illustrations';
import { initialChatbotState } from './state';
import { defaultStyles } from './styles';

export function ChatbotSDK({ children, config }: { children: ReactNode; config: ChatbotSDKConfig }) {
  // The host's appState is spread over the defaults, so where both have a key, the host's value
  // wins.
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: ChatbotFeatures,
    getImage: getChatbotImageSource,
    initialState: { ...initialChatbotState, ...config.appState },
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { chatbot: chatbotService } = useSDKServices(sdkContext, config);
  const { features, navigationHandler, setState } = sdkContext;
  const conversationStart = useConversationStart({ chatbotService, features, setState });
  const navigation = useChatbotTagNavigation({ config, navigationHandler });
  // The initializer runs once, so subscribers keep the same subject across renders; one made in
  // the render itself would lose them.
  const [interventions] = useState(() => new BehaviorSubject<ChatbotIntervention | undefined>(undefined));
  const value = useMemo(
    () => ({ ...sdkContext, ...conversationStart, ...navigation, chatbotService, interventions }),
    [chatbotService, conversationStart, interventions, navigation, sdkContext],
  );

  return <ChatbotContextProvider value={value}>{children}</ChatbotContextProvider>;
}
