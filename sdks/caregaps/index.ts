export type { CareGapSDKConfig } from './CareGapContext';
export { CareGapSDK } from './CareGapSDK';
export { CommercialCareGapService } from './services/CommercialCareGapService';
