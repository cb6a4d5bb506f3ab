export { accountManager } from './accounts/accountManager';
export { biometricsHelper } from './accounts/biometricsHelper';
export type { AuthSDKConfig } from './AuthContext';
export { AuthSDK } from './AuthSDK';
export { authNavConfig } from './navigation';
export { TolvaLoginAdapter } from './services/login/adapters/TolvaLoginAdapter';
export { CommercialLoginService } from './services/login/CommercialLoginService';
export { TolvaLoginService } from './services/login/TolvaLoginService';
export { CommercialTermsOfUseService, TolvaTermsOfUseService } from './services/termsOfUse/TermsOfUseService';
