export {
  AnalyticsPropsProvider,
  AnalyticsProvider,
  useAnalytics,
  useAnalyticsPropsContext,
  useMetrics,
} from './AnalyticsContext';
export { createDecoratedAnalyticsHandler } from './decoratedHandler';
export { createTenantAnalyticsMapping } from './tenantMapping';
export type { AnalyticsData, AnalyticsHandler, AnalyticsMapping } from './types';
