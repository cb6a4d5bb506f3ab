export { withDefaults } from './defaults';
export { MAKER_PORTAL_DOMAIN, PORTAL_DOMAINS, TOLVA_SEARCH_CLIENT } from './domains';
export { COMMERCIAL_ENVIRONMENTS, TOLVA_ENVIRONMENTS } from './environments';
export { createDefaultAppConfigContextMap, forEnvironments } from './maps';
export {
  type AppConfig,
  type AppConfigMap,
  type BrandConfig,
  type EnvironmentTable,
  type ExternalUrls,
  LoginStatus,
} from './types';
export { getWebviewHosts, getWebviewUrl } from './webviewUrls';
