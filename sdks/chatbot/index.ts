export { ChatbotBackground } from './hooks/background/ChatbotBackground';
export { ChatbotContext, type ChatbotPopup, type ChatbotSDKConfig } from './ChatbotContext';
export { ChatbotNavigator } from './ChatbotNavigator';
export { ChatbotSDK } from './ChatbotSDK';
export { CommercialChatbotService } from './services/CommercialChatbotService';
