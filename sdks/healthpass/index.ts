export type { HealthPassSDKConfig } from './HealthPassContext';
export { HealthPassSDK } from './HealthPassSDK';
export { HealthPassService } from './services/HealthPassService';
export { TolvaHealthPassService } from './services/TolvaHealthPassService';
