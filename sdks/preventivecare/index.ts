export type { PreventiveCareGuideSDKConfig } from './PreventiveCareGuideContext';
export { PreventiveCareGuideSDK } from './PreventiveCareGuideSDK';
export { PreventiveCareGuideService } from './services/PreventiveCareGuideService';
