export { withDefaults } from './defaults';
export { MAKER_PORTAL_DOMAIN, PORTAL_DOMAINS } from './domains';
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
