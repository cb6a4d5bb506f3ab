export { BenefitsContext, type BenefitsSDKConfig } from './BenefitsContext';
export { BenefitsNavigator } from './BenefitsNavigator';
export { BenefitsSDK } from './BenefitsSDK';
export { formatBenefitValue } from './utils/costShares';
export { CommercialBenefitsService } from './services/CommercialBenefitsService';
export { TolvaBenefitsService } from './services/TolvaBenefitsService';
