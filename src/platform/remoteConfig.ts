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

function isRecord(value: unknown): value is Values {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Damaged values count as none, or the app could not start until it had fetched new ones. */
function readActive(): Values {
  try {
    const values: unknown = JSON.parse(store().get(ACTIVE_KEY) ?? '{}');
    return isRecord(values) ? values : {};
  } catch {
    return {};
  }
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
    const values: unknown = await response.json();
    if (!isRecord(values)) throw new Error('Remote configuration is not an object');
    store().set(ACTIVE_KEY, JSON.stringify(values));
    return true;
  },
  getAll(): Record<string, RemoteConfigValue> {
    return { ...describe(defaults, 'default'), ...describe(readActive(), 'remote') };
  },
};
