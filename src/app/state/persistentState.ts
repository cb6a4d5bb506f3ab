/*
 * Saves the part of the app state that outlives a run and builds the state of the next run from
 * it. Saving narrows the state to a few fields without the member's identity or login. Loading
 * lays the record over the defaults, checks it and falls back to the defaults as a whole if it is
 * damaged; the environment is read separately.
 */
import { Business, isOfEnumType, localeOf } from '@core/models';
import { consoleLog, hasProp, isPlainObject } from '@core/utils';

import { getInitialEnvironment, IS_RELEASE_BUILD } from '../environment';
import { storage, StorageNamespace } from '../storage';
import { type AppState, defaultAppState } from './appState';

const STORAGE_KEY = 'appState';

type PersistedState = Pick<
  AppState,
  'business' | 'debugFeatureFlagOverrides' | 'memberContext' | 'mockMode' | 'selectedLanguage'
>;

const isBusiness = isOfEnumType(Business);

/**
 * Plan and state may be absent, which is how an undefined field comes back from JSON. A null or a
 * number is refused.
 */
function isOptionalText(value: unknown): boolean {
  return value === undefined || typeof value === 'string';
}

/** Whether the app can start on these values. A language that we don't know just counts as English. */
function isSound({ business, debugFeatureFlagOverrides: overrides = {}, memberContext, mockMode }: PersistedState) {
  return (
    isBusiness(business) &&
    typeof mockMode === 'boolean' &&
    hasProp(memberContext, 'business') &&
    isOptionalText(memberContext.planCode) &&
    isOptionalText(memberContext.state) &&
    isPlainObject(overrides) &&
    Object.values(overrides).every(isPlainObject)
  );
}

/**
 * Also used by the store to tell whether a change needs saving, so a field added here both
 * persists and triggers writes.
 */
export function toPersistedState(appState: AppState): PersistedState {
  const { business, debugFeatureFlagOverrides, memberContext, mockMode, selectedLanguage } = appState;
  return {
    business,
    debugFeatureFlagOverrides,
    memberContext: { business, planCode: memberContext.planCode, state: memberContext.state },
    mockMode,
    selectedLanguage,
  };
}

export function storePersistentState(appState: AppState): Promise<void> {
  return storage(StorageNamespace.PersistentAppState).setObject(STORAGE_KEY, toPersistedState(appState));
}

async function loadPersistentState(): Promise<(PersistedState & Pick<AppState, 'appLocale'>) | undefined> {
  try {
    const store = storage(StorageNamespace.PersistentAppState);
    const stored = await store.getObject<Partial<PersistedState>>(STORAGE_KEY);
    if (!stored) return undefined;

    // A record that lacks a field gets the default, for example `mockMode` false. The merge is
    // shallow: a stored `memberContext` replaces the default one entirely.
    const merged = { ...defaultAppState, ...stored };
    // Caught below, so one bad field discards the whole record instead of mixing it with defaults.
    if (!isSound(merged)) throw new Error('the stored record is damaged');
    // Names the fields one by one, so that extra ones in the record, such as `loggedIn`, never
    // reach the app state.
    const { business, debugFeatureFlagOverrides, memberContext, mockMode, selectedLanguage } = merged;
    const appLocale = localeOf(selectedLanguage);
    return { appLocale, business, debugFeatureFlagOverrides, memberContext, mockMode, selectedLanguage };
  } catch (error) {
    consoleLog.error('failed to read stored appState', error);
    return undefined;
  }
}

/** The state that a run starts from. Never rejects. */
export async function loadInitialAppState(): Promise<AppState> {
  const [stored, environment] = await Promise.all([loadPersistentState(), getInitialEnvironment()]);
  return {
    ...defaultAppState,
    ...stored,
    appLanguage: stored?.selectedLanguage === 'ES' ? 'ES' : 'EN',
    environment,
    // A release build has neither the canned answers nor the menu to switch them off.
    mockMode: !IS_RELEASE_BUILD && stored?.mockMode === true,
  };
}
