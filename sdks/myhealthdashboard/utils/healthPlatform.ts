import type { Metrics } from '@core/host';
import { Engagement } from '@core/models';
import { consoleLog, delay } from '@core/utils';
import { type HealthDataType, healthDataTypes, healthStore } from '@platform/healthStore';
import { system } from '@platform/system';
import { healthConnectSubscriptions, ValidicCore, ValidicHealthConnect, ValidicHealthKit } from '@platform/vendors';

import type { VendorAccount } from '../services/tracking/types';
import { MY_HEALTH_DASHBOARD_TAGS } from '../tags';

/** The names under which the back end knows the phones' own health stores. */
export type NativeIntegrationType = 'android_health_connect' | 'apple_health';

const { Calories, Sleep, Steps, Weight } = Engagement.MetricType;

export const metricOfHealthData: Record<HealthDataType, Engagement.MetricType> = {
  nutrition: Calories,
  sleep: Sleep,
  steps: Steps,
  weight: Weight,
};

const SUBSCRIPTIONS: Record<HealthDataType, string> = {
  nutrition: healthConnectSubscriptions.READ_NUTRITION,
  sleep: healthConnectSubscriptions.READ_SLEEP,
  steps: healthConnectSubscriptions.READ_STEPS,
  weight: healthConnectSubscriptions.READ_WEIGHT,
};

export const isAppleHealthAvailable = async () => system.isIOS && (await healthStore.isAvailable());

/** None where the phone has no health store. */
export async function getNativeIntegrationType(): Promise<NativeIntegrationType | undefined> {
  if (system.isIOS) return (await isAppleHealthAvailable()) ? 'apple_health' : undefined;
  return 'android_health_connect';
}

/** With a `userId`, whether it is that member's: the last one's subscriptions stay on the phone. */
export async function isNativeIntegrationConnected(userId?: string): Promise<boolean> {
  if (userId !== undefined && (await ValidicCore.getCurrentUser())?.userID !== userId) return false;
  const subscriptions = await (system.isIOS ? ValidicHealthKit : ValidicHealthConnect).getSubscriptions();
  return subscriptions.length > 0;
}

function trackRead(metrics: Metrics, deviceType: NativeIntegrationType, types: readonly HealthDataType[]) {
  const data = { deviceType, metrics: types.map((type) => metricOfHealthData[type]).join(',') };
  metrics.trackAction(MY_HEALTH_DASHBOARD_TAGS.ACTIONS.ACTIVITY_TRACKING_HEALTH_STORE_READ, data);
}

/** Has these kinds of health data sent up from now on. */
export async function subscribeToHealthStore(types: readonly HealthDataType[]): Promise<void> {
  if (system.isIOS) await ValidicHealthKit.setSubscriptions(types);
  else await ValidicHealthConnect.subscribe(types.map((type) => SUBSCRIPTIONS[type]));
}

/** Without `types` all that the member allows, which is nothing on a phone that has never asked. */
async function subscribe(metrics: Metrics, deviceType: NativeIntegrationType, types?: readonly HealthDataType[]) {
  const allowed = types ?? (await healthStore.getAccess());
  if (allowed.length === 0) return;
  await subscribeToHealthStore(allowed);
  trackRead(metrics, deviceType, allowed);
}

export const subscribeIos = (metrics: Metrics, types?: readonly HealthDataType[]) =>
  subscribe(metrics, 'apple_health', types);

export const subscribeAndroid = (metrics: Metrics, types?: readonly HealthDataType[]) =>
  subscribe(metrics, 'android_health_connect', types);

export async function unsubscribeFromHealthStore(): Promise<void> {
  if (system.isIOS) await ValidicHealthKit.setSubscriptions([]);
  else await Promise.all(healthDataTypes.map((type) => ValidicHealthConnect.unsubscribe(SUBSCRIPTIONS[type])));
}

// The vendor needs a moment before the next session.
const PAUSE_BETWEEN_SESSIONS = 1000;

/**
 * Has the phone's health data sent up for this member, and for nobody else. False for a member whom the vendor does not
 * know. An aborted call starts nothing more.
 */
export async function initializeValidicSession(
  { validicMobileToken, validicOrgId, validicUserId }: VendorAccount,
  signal?: AbortSignal,
): Promise<boolean> {
  const current = await ValidicCore.getCurrentUser();
  if (!validicMobileToken || !validicOrgId || !validicUserId) {
    consoleLog.warn('Invalid Validic credentials, skipping session initialization');
    if (current) await ValidicCore.endSession();
    return false;
  }
  const session = { accessToken: validicMobileToken, organizationID: validicOrgId, userID: validicUserId };
  const isRunning =
    current?.accessToken === session.accessToken &&
    current.organizationID === session.organizationID &&
    current.userID === session.userID;
  if (!isRunning) {
    if (current) {
      await ValidicCore.endSession();
      await delay(PAUSE_BETWEEN_SESSIONS, signal);
    }
    if (signal?.aborted) return false;
    await ValidicCore.startSession(session);
  }
  if (system.isIOS) void ValidicHealthKit.observeCurrentSubscriptions();
  return true;
}
