import { httpFetch } from './http';
import { settings } from './settings';
import { openStore } from './storage';

export interface RemoteConfigValue {
  source: 'default' | 'remote';
  /** A value that is not text comes as JSON text. */
  asString(): string;
}

type Values = Record<string, unknown>;

const ACTIVE_KEY = 'active';
const store = () => openStore('remoteConfig');

let defaults: Values = {};
let fetchTimeoutMs = 60_000;

function describe(values: Values, source: RemoteConfigValue['source']): Record<string, RemoteConfigValue> {
  return Object.fromEntries(
    Object.entries(values).map(([key, value]) => [
      key,
      { source, asString: () => (typeof value === 'string' ? value : JSON.stringify(value)) },
    ]),
  );
}

/** One JSON object of values. The last one fetched stays active across restarts. */
export const remoteConfig = {
  setDefaults(values: Values) {
    defaults = values;
  },
  setFetchTimeout(milliseconds: number) {
    fetchTimeoutMs = milliseconds;
  },
  /** Answers whether values were fetched. */
  async fetchAndActivate(): Promise<boolean> {
    if (!settings.remoteConfigUrl) return false;
    const response = await httpFetch(settings.remoteConfigUrl, { timeoutMs: fetchTimeoutMs });
    if (!response.ok) throw new Error(`Remote configuration answered ${response.status}`);
    const values = await response.json();
    if (typeof values !== 'object' || values === null || Array.isArray(values)) {
      throw new Error('Remote configuration is not an object');
    }
    store().set(ACTIVE_KEY, JSON.stringify(values));
    return true;
  },
  getAll(): Record<string, RemoteConfigValue> {
    return { ...describe(defaults, 'default'), ...describe(JSON.parse(store().get(ACTIVE_KEY) ?? '{}'), 'remote') };
  },
};
