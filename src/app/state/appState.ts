import { Business, type Debug, Environment, type Language, type Locale, type MemberContext } from '@core/models';

import { NetworkReliability } from './networkReliability';

/** `enabled` forces a feature on or off; without it there is no override. */
export type FeatureFlagOverrides = Record<string, { enabled?: boolean }>;

/** What the whole app is doing right now. */
export interface AppState {
  appLanguage: Language;
  appLocale: Locale;
  business: Business;
  debugFeatureFlagOverrides?: FeatureFlagOverrides;
  environment: Environment;
  loggedIn: boolean;
  /** The signed-in member; before login, no more than the chosen account's business, state and plan. */
  memberContext: MemberContext;
  mockMode: boolean;
  networkReliability: NetworkReliability;
  recordOrPlayMode?: Debug.RecordPlayOptions;
  /** Absent until the member has chosen a language. */
  selectedLanguage?: Language;
}

/** A reference through which long-lived objects read the latest app state. */
export interface AppStateRef {
  readonly current: AppState;
}

export const defaultAppState: Readonly<AppState> = {
  appLanguage: 'EN',
  appLocale: 'en-US',
  business: Business.COMMERCIAL,
  environment: Environment.PROD,
  loggedIn: false,
  memberContext: { business: Business.COMMERCIAL },
  mockMode: false,
  networkReliability: NetworkReliability.WIFI,
};
