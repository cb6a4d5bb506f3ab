export { PharmacyContentSchema } from './content';
export { Feature } from './features';
export { PharmacyMicroappDataSchema } from './microapp';
export { PrescriptionListSchema, PrescriptionSchema } from './models';
