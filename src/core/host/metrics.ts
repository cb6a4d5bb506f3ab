export type AnalyticsData = Readonly<Record<string, unknown>>;

export enum GlobalPerformanceTraces {
  LOGIN_READY_TO_INTERACT = 'login_ready_to_interact',
}

/** Tracking is never awaited and never fails towards its caller. */
export interface Metrics {
  trackAction: (tag: string, data?: AnalyticsData) => void;
  trackState: (tag: string, data?: AnalyticsData) => void;
  startTrace: (name: string) => void;
  stopTrace: (name: string) => void;
}
