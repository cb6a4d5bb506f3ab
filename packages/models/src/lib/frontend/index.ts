export { AnalyticsIntegrationType } from './interfaces';
