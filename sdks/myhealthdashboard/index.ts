export { MyHealthDashboardContext, type MyHealthDashboardSDKConfig } from './MyHealthDashboardContext';
export { MyHealthDashboardNavigator } from './MyHealthDashboardNavigator';
export { MyHealthDashboardSDK } from './MyHealthDashboardSDK';
export { EngagementContentService } from './services/news/EngagementContentService';
export { InterestsService } from './services/news/InterestsService';
