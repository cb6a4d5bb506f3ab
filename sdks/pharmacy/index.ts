export { PharmacyContext, type PharmacySDKConfig } from './PharmacyContext';
export { PharmacySDK } from './PharmacySDK';
export { CommercialPharmacyService } from './services/CommercialPharmacyService';
export { TolvaPharmacyService } from './services/TolvaPharmacyService';
