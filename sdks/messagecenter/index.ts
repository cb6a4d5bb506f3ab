export { MessageCenterBackground } from './components/MessageCenterBackground';
export type { MessageCenterSDKConfig } from './MessageCenterContext';
export { MessageCenterNavigator } from './MessageCenterNavigator';
export { MessageCenterSDK } from './MessageCenterSDK';
export { CommercialChatHoursAdapter, TolvaChatHoursAdapter } from './services/adapters/chatHours';
export { ChatHoursService } from './services/ChatHoursService';
export { CommercialMessageCenterService } from './services/CommercialMessageCenterService';
export { TolvaMessageCenterService } from './services/TolvaMessageCenterService';
