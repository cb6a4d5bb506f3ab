/** The chatbot's offer to carry on with a live agent. */
export interface ChatbotIntervention {
  agentID: string;
  /** Where the member was when the offer came. */
  appUrl: string;
  message: string;
}

export interface AssistantChatbot {
  /** Gives the function that stops the listener. */
  onIntervention: (listener: (intervention: ChatbotIntervention) => void) => () => void;
}

/** The chat-flow page hands all of its parameters on to the assistant. */
export interface LiveAgentParams {
  [name: string]: unknown;
  isChatFlow?: boolean;
}
