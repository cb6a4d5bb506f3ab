import { type AppState, defaultAppState } from '@app/state/appState';
import { Business, type Language, localeOf, type MemberContext } from '@core/models';

import { signedInMember } from './members';

export interface AppStateOptions {
  business?: Business;
  language?: Language;
  /** True unless given. */
  loggedIn?: boolean;
  /** Laid over the line's test member. */
  member?: Partial<MemberContext>;
  /** The member's flags. What the line and the brand always add comes on top. */
  features?: string[];
}

export function testAppState(options: AppStateOptions = {}): AppState {
  const { business = Business.COMMERCIAL, features, language = 'EN', loggedIn = true, member } = options;
  const memberContext = { ...(loggedIn ? signedInMember(business) : { business }), ...member };
  return {
    ...defaultAppState,
    appLanguage: language,
    appLocale: localeOf(language),
    business,
    loggedIn,
    memberContext: features ? { ...memberContext, featureFlags: features } : memberContext,
  };
}
