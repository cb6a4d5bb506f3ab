export { withDefaults } from './defaults';
export { MAKER_PORTAL_DOMAIN, PORTAL_DOMAINS } from './domains';
export { createDefaultAppConfigContextMap, forEnvironments } from './maps';
export * from './types';
export { getWebviewHosts, getWebviewUrl } from './webviewUrls';
