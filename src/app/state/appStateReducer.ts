/*
 * Computes the next app state from the current one and an action, without side effects. The store
 * compares the result with the old state by identity: the same object means that nothing happened,
 * and a new one is published even if its fields are equal. Saving, services and the business
 * context are the store's concern.
 */
import {
  type BusinessContextConfig,
  type Environment,
  type Language,
  localeOf,
  type MemberContext,
  type MemberProfile,
} from '@core/models';

import type { AppState, FeatureFlagOverrides } from './appState';

export type AppStateAction =
  | { type: 'CHANGE_BUSINESS'; account: BusinessContextConfig }
  | { type: 'CHANGE_DEBUG_FLAGS'; overrides: FeatureFlagOverrides }
  | { type: 'CHANGE_ENVIRONMENT'; environment: Environment }
  | { type: 'CHANGE_LANGUAGE'; language: Language }
  | { type: 'CHANGE_MOCK_MODE'; mockMode: boolean }
  | { type: 'CHANGE_RECORD_PLAY_MODE'; mode: AppState['recordOrPlayMode'] }
  | { type: 'LOGIN'; memberContext: MemberContext }
  | { type: 'LOGOUT' }
  | { type: 'UPDATE_FEATURES' }
  | { type: 'UPDATE_PROFILE'; changes: Partial<MemberProfile> };

export function appStateReducer(state: AppState, action: AppStateAction): AppState {
  switch (action.type) {
    case 'CHANGE_BUSINESS': {
      const { business, planCode, state: memberState } = action.account;
      const held = state.memberContext;
      // Choosing the account already held returns the same state. An account with just a business
      // counts as different while a plan or state is held.
      if (business === state.business && planCode === held.planCode && memberState === held.state) return state;
      // A fresh member record, so nothing else of the previous one, such as the profile, carries
      // over.
      return { ...state, business, memberContext: { business, planCode, state: memberState } };
    }
    case 'CHANGE_DEBUG_FLAGS': {
      const entries = Object.entries({ ...state.debugFeatureFlagOverrides, ...action.overrides });
      // Holding A on and B off, an action with `A: {}` replaces A's entry, which is then filtered
      // out; only B is left. An explicit `false` stays, as it forces the feature off.
      const overrides = entries.filter(([, { enabled }]) => enabled !== undefined);
      return { ...state, debugFeatureFlagOverrides: Object.fromEntries(overrides) };
    }
    case 'CHANGE_ENVIRONMENT':
      return { ...state, environment: action.environment };
    case 'CHANGE_LANGUAGE': {
      const { language } = action;
      return { ...state, appLanguage: language, appLocale: localeOf(language), selectedLanguage: language };
    }
    case 'CHANGE_MOCK_MODE':
      return { ...state, mockMode: action.mockMode };
    case 'CHANGE_RECORD_PLAY_MODE':
      return { ...state, recordOrPlayMode: action.mode };
    case 'LOGIN':
      return { ...state, loggedIn: true, memberContext: action.memberContext };
    case 'LOGOUT': {
      // The state and plan stay, so that the login screen keeps the member's branding.
      const { planCode, state: memberState } = state.memberContext;
      return { ...state, loggedIn: false, memberContext: { business: state.business, planCode, state: memberState } };
    }
    case 'UPDATE_FEATURES':
      // The business context holds the features and the content; a new record makes their readers ask again.
      return { ...state };
    case 'UPDATE_PROFILE': {
      // A shallow merge: fields missing from the changes keep their values, and without a profile
      // the changes become the profile.
      const profile = { ...state.memberContext.profile, ...action.changes };
      return { ...state, memberContext: { ...state.memberContext, profile } };
    }
  }
}
