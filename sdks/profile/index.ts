export { ProfileContext, type ProfileSDKConfig } from './ProfileContext';
export { ProfileSDK } from './ProfileSDK';
export { CommercialProfileService } from './services/CommercialProfileService';
export { TolvaProfileService } from './services/TolvaProfileService';
