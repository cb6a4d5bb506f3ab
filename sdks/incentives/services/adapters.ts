import { AbstractAdapter } from '@core/service';

import type { IncentiveAuditEvent, IncentiveToken } from './types';
import type { IncentiveAuditBody, IncentiveTokenResponse } from './wire';

export class IncentivesTokenAdapter extends AbstractAdapter {
  transformResponse(answer: IncentiveTokenResponse & Pick<IncentiveToken, 'env'>): IncentiveToken {
    return {
      brevantID: answer.id,
      employerID: answer.vendorClientId,
      env: answer.env,
      incentiveEligibilityStatus: answer.memberStatus,
      proxyID: answer.proxyId,
      signature: answer.token,
      timestamp: answer.timestamp,
    };
  }
}

export class IncentivesAuditAdapter extends AbstractAdapter {
  transformRequest(event: IncentiveAuditEvent & { brandedId: string; groupId: string }): IncentiveAuditBody {
    const { brandedId, errorCode, errorMessage, errorSource, groupId, hasError = false, sourceType } = event;
    return {
      ...(hasError && { error: { errorCode, errorMessage, errorSource } }),
      groupId,
      hasError,
      proxyId: brandedId,
      sourceType,
    };
  }
}
