export type AnalyticsData = Record<string, unknown>;

export interface AnalyticsEvent {
  data: AnalyticsData;
  event: string;
}

/** The host's side of analytics. What else a host puts on it travels along. */
export interface AnalyticsHandler {
  handle: (event: AnalyticsEvent) => Promise<void>;
  /** How a web page reports: by calls, or by attributes that a tag manager reads. */
  integrationMode?: 'attributes' | 'events';
}

/** The host's event names by the micro app's own. */
export type AnalyticsMapping = Readonly<Record<string, string>>;
