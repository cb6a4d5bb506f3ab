export { createCommercialBranding } from './CommercialBrandingContext';
