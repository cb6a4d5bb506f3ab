/*
 * Checks what survives a restart by writing to storage and loading the initial state again. The
 * first tests cover the app state record, sound and damaged; the others cover the environment,
 * which is stored in a namespace of its own.
 */
import { DebugEvent, eventBus } from '@core/events';
import { Business, Environment, TolvaStateCode } from '@core/models';
import { testAppState } from '@testing/appState';

import { getInitialEnvironment, setSelectedEnvironment } from '../environment';
import { storage, StorageNamespace } from '../storage';
import { defaultAppState } from './appState';
import { loadInitialAppState, storePersistentState } from './persistentState';

const store = storage(StorageNamespace.PersistentAppState);

test('a restart keeps the line, state and language, and nothing of the member', async () => {
  await storePersistentState({ ...testAppState({ business: Business.TOLVA }), selectedLanguage: 'ES' });

  // Looks at the raw text, because the loader would hide a member's detail that was stored by
  // mistake.
  expect(await store.getString('appState')).not.toMatch(/maria|member-2|loggedIn/i);
  expect(await loadInitialAppState()).toEqual({
    ...defaultAppState,
    appLanguage: 'ES',
    appLocale: 'es-US',
    business: Business.TOLVA,
    memberContext: { business: Business.TOLVA, state: TolvaStateCode.TX },
    selectedLanguage: 'ES',
  });
});

// Among these are cut-off JSON, an unknown business, a plan code that is a number and an override
// that is null. The last record is sound, but its login and environment are not fields that the
// loader takes over.
test.each([
  '{"business": "TOL',
  '"a text"',
  '{"business": "DENTAL"}',
  '{"memberContext": null}',
  '{"memberContext": {"business": "TOLVA", "planCode": 7}}',
  '{"debugFeatureFlagOverrides": {"PF": null}}',
  '{"loggedIn": true, "environment": "SIT"}',
])('a stored %s starts the app on its defaults', async (text) => {
  jest.spyOn(console, 'error').mockImplementation();
  await store.setString('appState', text);
  expect(await loadInitialAppState()).toEqual(defaultAppState);
});

// The stored name must match exactly, including its case; otherwise the app starts in production.
test.each([
  ['UAT', Environment.UAT],
  ['uat', Environment.PROD],
])('a stored environment %s starts the app in %s', async (stored, expected) => {
  await storage(StorageNamespace.Environment).setString('environment', stored);
  // A fresh copy of the module stands for the next run, so the answer has to come from storage and
  // not from a choice held in memory.
  await jest.isolateModulesAsync(async () => {
    const nextRun = jest.requireActual<typeof import('../environment')>('../environment');
    expect(await nextRun.getInitialEnvironment()).toBe(expected);
  });
});

test('a chosen environment holds at once, is stored and is announced', async () => {
  const listener = jest.fn();
  eventBus.once(DebugEvent.ENVIRONMENT_CHANGED, listener);
  setSelectedEnvironment(Environment.SIT);

  expect(await getInitialEnvironment()).toBe(Environment.SIT);
  expect(await storage(StorageNamespace.Environment).getString('environment')).toBe('SIT');
  expect(listener).toHaveBeenCalledWith(Environment.SIT);
});
