export { BenefitsContentEntrySchema, BenefitsContentListSchema } from './content';
export { Feature } from './features';
export { BenefitsMicroappDataSchema } from './microapp';
