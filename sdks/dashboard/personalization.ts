// Apart from the index, because the business context builds these before any screen is needed.
export { CommercialPersonalizationService } from './services/personalization/CommercialPersonalizationService';
export { TolvaPersonalizationService } from './services/personalization/TolvaPersonalizationService';
