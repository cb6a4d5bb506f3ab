// Apart from the index, because the business context builds these before any screen is needed.
export { CommercialPersonalizationService } from './CommercialPersonalizationService';
export { TolvaPersonalizationService } from './TolvaPersonalizationService';
