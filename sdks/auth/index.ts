export { accountManager } from './services/accounts/accountManager';
export { biometricsHelper } from './services/accounts/biometricsHelper';
export type { AuthSDKConfig } from './AuthContext';
export { AuthSDK } from './AuthSDK';
export { CommercialAccountRecoveryService } from './services/accountRecovery/CommercialAccountRecoveryService';
export { TolvaAccountRecoveryService } from './services/accountRecovery/TolvaAccountRecoveryService';
export { GetSecurityQuestionsService } from './services/accountSetup/GetSecurityQuestionsService';
export {
  CommercialGetSecurityQuestionsAdapter,
  TolvaGetSecurityQuestionsAdapter,
} from './services/accountSetup/securityQuestionsAdapters';
export { TolvaLoginAdapter } from './services/login/adapters/TolvaLoginAdapter';
export { CommercialLoginService } from './services/login/CommercialLoginService';
export { TolvaLoginService } from './services/login/TolvaLoginService';
export { CommercialRegistrationService } from './services/registration/CommercialRegistrationService';
export { MemberIdCardService } from './services/registration/MemberIdCardService';
export { TolvaRegistrationService } from './services/registration/TolvaRegistrationService';
export { CommercialTermsOfUseService, TolvaTermsOfUseService } from './services/termsOfUse/TermsOfUseService';
export { prepareLogin } from './utils/prepareLogin';
