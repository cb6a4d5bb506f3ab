export {
  type ActionAnalytics,
  type StateAnalytics,
  useAnalyticsHandler,
  useAnalyticsTracking,
  useStateAnalytics,
} from './analyticsHooks';
