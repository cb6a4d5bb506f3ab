export { BenefitsContext } from './BenefitsContext';
export { type BenefitsConfig, BenefitsSDK } from './BenefitsSDK';
