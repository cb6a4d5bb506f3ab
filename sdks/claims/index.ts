export { ClaimsContext, type ClaimsSDKConfig } from './ClaimsContext';
export { ClaimsNavigator, NavigatorWithoutLanding } from './ClaimsNavigator';
export { ClaimsSDK } from './ClaimsSDK';
export { PaymentsService } from './services/PaymentsService';
export { CommercialClaimsService } from './services/CommercialClaimsService';
export { TolvaClaimsService } from './services/TolvaClaimsService';
