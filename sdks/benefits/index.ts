export { BenefitsContext } from './BenefitsContext';
export { BenefitsNavigator } from './BenefitsNavigator';
export { type BenefitsConfig, BenefitsSDK } from './BenefitsSDK';
export { formatBenefitValue } from './utils/costShares';
export { CommercialBenefitsService } from './services/CommercialBenefitsService';
export { TolvaBenefitsService } from './services/TolvaBenefitsService';
