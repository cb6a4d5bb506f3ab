export { FAMILY_ACCOUNTS_ANALYTICS } from './tags';

/** The screens of the interstitial's own navigator. */
export enum Screen {
  CONTACT_US = 'CONTACT_US_OVERVIEW_SSO',
  INTERSTITIAL = 'FamilyAccountsInterstitial',
}

export type InterstitialParamList = Record<Screen, undefined>;
