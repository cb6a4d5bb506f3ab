import type { BehaviorSubject } from '@core/events';
import type { SDKConfig, ServiceFactories } from '@core/host';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { PopupProps } from '@ui';

import type { ChatbotContent } from './content';
import type { ChatbotFeatures, ChatbotIntervention, ChatbotParamList } from './contract';
import type { getChatbotImageSource } from './illustrations';
import type { ChatbotService } from './services/ChatbotService';
import type { ChatbotServiceContext } from './services/ChatbotServiceContext';
import type { SendMessageRequest } from './services/wire';
import type { ChatbotHostState, ChatbotState } from './state';
import type { ChatbotStyles } from './styles';

/** A popup of the host, over whatever the member is looking at. */
export type ChatbotPopup = Omit<PopupProps, 'priority' | 'visible'>;

interface FromHost {
  /** Shows the popup, or takes it away. */
  setChatbotPopupParams: (popup?: ChatbotPopup) => void;
}

export interface ChatbotSDKConfig extends SDKConfig, FromHost {
  appState: ChatbotHostState;
  services: ServiceFactories<{ chatbot: ChatbotService }, ChatbotServiceContext>;
  /** Other destinations for the bot's navigation tags. */
  tagOverrides?: Record<string, string>;
}

export interface ChatbotContextValue
  extends SDKContext<ChatbotContent, ChatbotStyles, ChatbotFeatures, ChatbotState>, FromHost {
  /** Whether `tagNavigation` would lead anywhere. A button is offered only if it does. */
  canFollowTag: (tag: string | undefined) => boolean;
  chatbotService: ChatbotService;
  getImage: typeof getChatbotImageSource;
  /** Offers of help that wait for the member on the home screen. */
  interventions: BehaviorSubject<ChatbotIntervention | undefined>;
  renewConversation: (conversationId: string) => Promise<void>;
  /** Sends one thing after the other, to the agent's chat if that is given, else to the bot. */
  sendMessage: (request: SendMessageRequest, agentChat?: string) => Promise<void>;
  sendOpeningMessage: (isUnanswered?: boolean) => Promise<void>;
  /** Gives its id. */
  startConversation: () => Promise<string>;
  /** Opens what the bot names by a tag, an app destination or a web address. */
  tagNavigation: (tag: string | undefined, params?: object) => Promise<void>;
}

export const {
  Context: ChatbotContext,
  Provider: ChatbotContextProvider,
  useContext: useChatbotContext,
  useContextOnly: useChatbotContextOnly,
} = createSDKContext<ChatbotContextValue, ChatbotParamList>('Chatbot');
