export { GenAiFloatingButton } from './components/Assistant/GenAiFloatingButton';
export type { DashboardSDKConfig } from './DashboardContext';
export { DashboardNavigator } from './DashboardNavigator';
export { DashboardSDK } from './DashboardSDK';
export { CommercialCareGuideService, TolvaCareGuideService } from './services/DigitalCareGuideService';
export { CommercialGenAiService, TolvaGenAiService } from './services/genAi/GenAiService';
export {
  CommercialInAppNotificationService,
  TolvaInAppNotificationService,
} from './services/notifications/InAppNotificationService';
