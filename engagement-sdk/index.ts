export { EngagementFeatures, EngagementRoutes } from './contract';
export { Engagement } from './core/Engagement';
export { useViewModel } from './core/useViewModel';
export { DashboardScreen } from './dashboard/DashboardScreen';
export type { EngagementSDKConfig } from './EngagementContext';
export { EngagementSDK } from './EngagementSDK';
export { EngagementSDKComponent } from './EngagementSDKComponent';
