export type * from './services/accounts/types';
export * from './features';
export * from './services/accountRecovery/endpoints';
export * from './services/accountRecovery/wire';
export * from './services/accountSetup/endpoints';
export type { CommercialContactRecord, TolvaContactRecord } from './services/otpContacts';
export { transformFamilyAccountDetails } from './services/login/adapters/tolvaFamilyAccounts';
export * from './services/login/endpoints';
export type * from './services/login/commercialWire';
export type * from './services/login/tolvaWire';
export * from './services/registration/endpoints';
export * from './services/registration/wire';
export * from './services/termsOfUse/endpoints';
export * from './tags';

export enum AuthURLConfig {
  OKTA_LOGIN = 'OKTA_LOGIN',
  OKTA_LOGIN_CONTACT_UPDATE = 'OKTA_LOGIN_CONTACT_UPDATE',
}

export enum AuthPerformanceTraces {
  /** Started at login; the dashboard stops it at its first view. */
  AUTH_SDK_LOGIN_TO_DASHBOARD_VIEW = 'AUTH_SDK_LOGIN_TO_DASHBOARD_VIEW',
}
