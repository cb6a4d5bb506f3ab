export type { CareSDKConfig } from './CareContext';
export { CareNavigator, VirtualCareNavigator } from './CareNavigator';
export { CareSDK } from './CareSDK';
export { CareService } from './services/CareService';
