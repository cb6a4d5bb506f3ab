import type { Incentives } from '@core/models';

import type { IncentiveAuditEvent } from './types';

export interface IncentiveTokenResponse {
  id: string;
  memberStatus?: Incentives.IncentiveEligibilityStatus;
  proxyId?: string;
  timestamp: string;
  token: string;
  vendorClientId: string;
}

export interface IncentiveEligibilityResponse {
  /** The contracts under which the member earns rewards. Without them there is nothing to choose. */
  groups?: { groupId: string; planName: string }[];
}

export interface IncentiveAuditBody {
  error?: Pick<IncentiveAuditEvent, 'errorCode' | 'errorMessage' | 'errorSource'>;
  groupId: string;
  hasError: boolean;
  proxyId: string;
  sourceType?: string;
}
