/*
 * Declares the contracts between the app and its vendors, from analytics and crash reports to
 * surveys, session replay and health data. Methods that return a promise can be awaited and can
 * reject; those that return void give no sign of completion. Methods that take a listener hand
 * back an `Unsubscribe` with which the caller ends it.
 */
import type { Unsubscribe } from '../emitter';

/**
 * The values are unknown, so code that reads them has to check or convert them first.
 */
type EventData = Record<string, unknown>;

/** Screen views and actions, with their context data. */
export interface ExperienceAnalytics {
  trackState(tag: string, data?: EventData): Promise<void>;
  trackAction(tag: string, data?: EventData): Promise<void>;
}

/** Mirrors the app's analytics events to a tester's session at the vendor. */
export interface AnalyticsDebugging {
  startSession(url: string): Promise<void>;
}

export interface AppAnalytics {
  logEvent(name: string, parameters?: EventData): Promise<void>;
}

export interface CrashReporting {
  log(message: string): void;
  recordError(error: Error): void;
  setUserId(id: string): Promise<void>;
  setAttribute(name: string, value: string): Promise<void>;
  setAttributes(attributes: Record<string, string>): Promise<void>;
}

/**
 * Reached through the promise of `startTrace`, so a caller has to await that before it can add
 * attributes or stop the trace.
 */
export interface Trace {
  putAttribute(name: string, value: string): void;
  stop(): Promise<void>;
}

export interface PerformanceTraces {
  startTrace(name: string): Promise<Trace>;
}

export interface AttributionDeepLink {
  /**
   * Both levels may be absent and the value may have any type, so a listener has to check it
   * before using it.
   */
  data?: { deep_link_value?: unknown };
}

export interface Attribution {
  start(options: EventData): Promise<void>;
  logEvent(name: string, values?: EventData): Promise<void>;
  onDeepLink(listener: (result: AttributionDeepLink) => void): Unsubscribe;
}

export interface Surveys {
  initialize(key: string): Promise<void>;
  setCustomParameter(name: string, value: unknown): void;
  setCustomParameters(parameters: EventData): void;
  clearCustomParameters(): void;
  showForm(formId: string): Promise<void>;
}

export interface Feedback {
  register(credentials: { key: string; signature: string }): Promise<void>;
  engage(event: string): Promise<void>;
  addPersonData(name: string, value: string): void;
  removePersonData(name: string): void;
}

export interface SessionReplay {
  start(subscriptionId: string, key: string): void;
  stop(): void;
  /**
   * The value may be undefined but not left out: a caller without one has to pass undefined.
   */
  sendEvent(id: number, value: string | undefined): void;
  /** Told the cookie of the running session, if there is one, and of each later session. */
  onSessionCookie(listener: (cookie: string) => void): Unsubscribe;
}

export interface MarketingIdentity {
  /**
   * The caller has to go on with the resolved address, since the string passed in stays as it was.
   */
  appendVisitorInfo(url: string): Promise<string>;
}

export interface BotSensor {
  configure(baseUrl?: string): void;
  getSensorData(): Promise<string>;
}

/** The member's account with the health-data vendor. */
export interface HealthDataSession {
  accessToken: string;
  organizationID: string;
  userID: string;
}
