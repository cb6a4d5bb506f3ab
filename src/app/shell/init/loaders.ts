/*
 * Loads remote configuration and public features under a common time limit. Both resolve even
 * after a failure, with an `Error` as the value, so they can be awaited together without one
 * ending the wait for the other. A caller that cares about a failure has to look at the result.
 */
import { withTimeout } from '@core/errors';
import { consoleLog } from '@core/utils';
import { remoteConfig, type RemoteConfigValue } from '@platform/remoteConfig';

import type { BusinessContext } from '../../business/BusinessContext';

const TIME_LIMIT = 10_000;
// A fetch that outlasts start-up still activates its values for the next one.
const FETCH_TIME_LIMIT = 10_000_000;

/** Start-up goes on without the result, so a failure is given back and not thrown. */
async function withoutFailing<T>(name: string, work: () => Promise<T>): Promise<T | Error> {
  try {
    return await withTimeout({ name, timeout: TIME_LIMIT }, work);
  } catch (error) {
    consoleLog.warn(error);
    // Something thrown that is not an `Error`, such as the string `offline`, is wrapped, so
    // `instanceof Error` is enough to tell a failure.
    return error instanceof Error ? error : new Error(String(error));
  }
}

export function loadRemoteConfig(): Promise<Record<string, RemoteConfigValue> | Error> {
  return withoutFailing('loadRemoteConfig', async () => {
    remoteConfig.setDefaults({ testConfigKey: 'disabled' });
    consoleLog.info('Default values set.');
    remoteConfig.setFetchTimeout(FETCH_TIME_LIMIT);
    consoleLog.info(
      (await remoteConfig.fetchAndActivate())
        ? 'Configs were retrieved from the backend and activated.'
        : 'No configs were fetched from the backend, and the local configs were already activated',
    );
    // Read after the fetch, so that newly activated values are included; if none came, these are
    // the ones active before.
    const values = remoteConfig.getAll();
    const described = Object.entries(values).map(([key, value]) => ({
      key,
      value: value.asString(),
      source: value.source,
    }));
    consoleLog.info('remoteConfigData', described);
    return values;
  });
}

/**
 * Hands back a function, so nothing is sent until the caller runs it.
 */
export function getPublicFeaturesLoader(businessContext: BusinessContext): () => Promise<void | Error> {
  return () => withoutFailing('fetchPublicFeatures', () => businessContext.fetchPublicFeatures());
}
