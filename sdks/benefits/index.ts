export { BenefitsContext } from './BenefitsContext';
export { BenefitsNavigator } from './BenefitsNavigator';
export { type BenefitsConfig, BenefitsSDK } from './BenefitsSDK';
export { CommercialBenefitsService } from './services/CommercialBenefitsService';
export { TolvaBenefitsService } from './services/TolvaBenefitsService';
