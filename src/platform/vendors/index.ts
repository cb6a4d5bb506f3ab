// The vendors' own SDKs are licensed to the insurer. Each is replaced here by a local one that records its calls.
import { randomId } from '../crypto';
import { createEmitter } from '../emitter';
import { recordCall } from '../recorder';
import type * as Vendor from './types';

export { healthConnectSubscriptions, ValidicCore, ValidicHealthConnect, ValidicHealthKit } from './healthData';
export type * from './types';

function recorder(vendor: string) {
  return (method: string) =>
    async (...args: unknown[]) =>
      recordCall(vendor, method, ...args);
}

function recording<Method extends string>(vendor: string, ...methods: Method[]) {
  const record = recorder(vendor);
  const entries = methods.map((method) => [method, record(method)]);
  return Object.fromEntries(entries) as Record<Method, ReturnType<typeof record>>;
}

export const experienceAnalytics: Vendor.ExperienceAnalytics = recording(
  'experienceAnalytics',
  'trackState',
  'trackAction',
);

export const analyticsDebugging: Vendor.AnalyticsDebugging = recording('analyticsDebugging', 'startSession');

export const appAnalytics: Vendor.AppAnalytics = recording('appAnalytics', 'logEvent');

export const crashReporting: Vendor.CrashReporting = recording(
  'crashReporting',
  'log',
  'recordError',
  'setUserId',
  'setAttribute',
  'setAttributes',
);

export const performanceTraces: Vendor.PerformanceTraces = {
  async startTrace(name) {
    const startedAt = Date.now();
    const attributes: Record<string, string> = {};
    return {
      putAttribute(attribute, value) {
        attributes[attribute] = value;
      },
      stop: async () => recordCall('performanceTraces', 'trace', name, Date.now() - startedAt, attributes),
    };
  },
};

export const attributionLinks = createEmitter<Vendor.AttributionDeepLink>();

export const attribution: Vendor.Attribution = {
  ...recording('attribution', 'logEvent'),
  start: async () => recordCall('attribution', 'start'),
  onDeepLink: attributionLinks.subscribe,
};

export const surveys: Vendor.Surveys = {
  ...recording('surveys', 'setCustomParameter', 'setCustomParameters', 'clearCustomParameters', 'showForm'),
  initialize: async () => recordCall('surveys', 'initialize'),
};

export const feedback: Vendor.Feedback = {
  ...recording('feedback', 'engage', 'addPersonData', 'removePersonData'),
  register: async () => recordCall('feedback', 'register'),
};

const replayCookies = createEmitter<string>();
let replayCookie: string | undefined;

export const sessionReplay: Vendor.SessionReplay = {
  ...recording('sessionReplay', 'sendEvent'),
  start(subscriptionId) {
    recordCall('sessionReplay', 'start', subscriptionId);
    replayCookie = randomId();
    replayCookies.emit(replayCookie);
  },
  stop() {
    recordCall('sessionReplay', 'stop');
    replayCookie = undefined;
  },
  onSessionCookie(listener) {
    if (replayCookie) listener(replayCookie);
    return replayCookies.subscribe(listener);
  },
};

export const marketingIdentity: Vendor.MarketingIdentity = {
  // Without the vendor there is no visitor to name.
  appendVisitorInfo: async (url) => url,
};

export const botSensor: Vendor.BotSensor = {
  ...recording('botSensor', 'configure'),
  getSensorData: async () => `local-sensor-${randomId()}`,
};
