export { BenefitsContext } from './BenefitsContext';
export { type BenefitsConfig, BenefitsSDK } from './BenefitsSDK';
export { decodeWelcomeVideoUrl } from './services/adapters/onboarding';
export { CommercialBenefitsService } from './services/CommercialBenefitsService';
export { TolvaBenefitsService } from './services/TolvaBenefitsService';
