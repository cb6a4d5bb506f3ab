export { MyHealthDashboardContext, type MyHealthDashboardSDKConfig } from './MyHealthDashboardContext';
export { MyHealthDashboardNavigator } from './MyHealthDashboardNavigator';
export { MyHealthDashboardSDK } from './MyHealthDashboardSDK';
export { BadgesService } from './services/badges/BadgesService';
export { EngagementContentService } from './services/news/EngagementContentService';
export { InterestsService } from './services/news/InterestsService';
export { ActionPlansService } from './services/plans/ActionPlansService';
export { ActivityTrackingService } from './services/tracking/ActivityTrackingService';
