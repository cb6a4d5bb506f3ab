import type { Incentives } from '@core/models';

/** What the rewards vendor's SDK is started with. */
export interface IncentiveToken {
  brevantID: string;
  employerID: string;
  env: 'DEV' | 'PROD';
  incentiveEligibilityStatus?: Incentives.IncentiveEligibilityStatus;
  proxyID?: string;
  signature: string;
  timestamp: string;
}

/** How a hand-over to the rewards SDK went. One without fields reports success. */
export interface IncentiveAuditEvent {
  errorCode?: Incentives.IncentiveAuditErrorCode;
  errorMessage?: string;
  errorSource?: Incentives.IncentiveAuditErrorSourceType;
  hasError?: boolean;
  sourceType?: string;
}

export interface IncentiveActivity {
  activityId: Incentives.IncentiveActivityType;
  activityName: string;
}
