export type { IDCardSDKConfig } from './IDCardContext';
export { IDCardSDK } from './IDCardSDK';
export { CommercialIDCardService } from './services/CommercialIDCardService';
export { TolvaIDCardService } from './services/TolvaIDCardService';
