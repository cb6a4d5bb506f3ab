export type { BusinessContext } from './BusinessContext';
export { CommercialBusinessContext } from './CommercialBusinessContext';
export { hostService } from './hostService';
