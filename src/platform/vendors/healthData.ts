import { recordCall } from '../recorder';
import type { HealthDataSession } from './types';

/** The vendor's names for what it reads from Health Connect: Android's own permissions. */
export const healthConnectSubscriptions = {
  READ_NUTRITION: 'android.permission.health.READ_NUTRITION',
  READ_SLEEP: 'android.permission.health.READ_SLEEP',
  READ_STEPS: 'android.permission.health.READ_STEPS',
  READ_WEIGHT: 'android.permission.health.READ_WEIGHT',
};

const record = (method: string, ...args: unknown[]) => recordCall('healthData', method, ...args);

let currentUser: HealthDataSession | undefined;
let appleSubscriptions: readonly string[] = [];
const connectSubscriptions = new Set<string>();

/** The health-data vendor's session: whose data the phone sends up. */
export const ValidicCore = {
  getCurrentUser: async () => currentUser,
  async endSession() {
    record('endSession');
    currentUser = undefined;
  },
  async startSession(session: HealthDataSession) {
    // Not the token: it is a secret.
    record('startSession', session.userID);
    currentUser = session;
  },
};

/** Reads Apple Health and sends it up. */
export const ValidicHealthKit = {
  getSubscriptions: async () => appleSubscriptions,
  async setSubscriptions(types: readonly string[]) {
    record('setSubscriptions', types);
    appleSubscriptions = types;
  },
  fetchHistory: async (days: number) => record('fetchHistory', days),
  observeCurrentSubscriptions: async () => record('observeCurrentSubscriptions'),
};

/** Reads Health Connect and sends it up. */
export const ValidicHealthConnect = {
  fetchHistory: async (days: number) => record('fetchHistory', days),
  getSubscriptions: async () => [...connectSubscriptions],
  async subscribe(types: readonly string[]) {
    record('subscribe', types);
    for (const type of types) connectSubscriptions.add(type);
  },
  async unsubscribe(type: string) {
    record('unsubscribe', type);
    connectSubscriptions.delete(type);
  },
};
