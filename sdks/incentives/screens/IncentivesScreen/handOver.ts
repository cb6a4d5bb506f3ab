import type { Logger } from '@core/host';
import { Incentives } from '@core/models';
import { RewardsSdk } from '@platform/vendors/rewards';

import type { IncentiveAuditEvent, IncentiveToken } from '../../services/types';

const {
  IncentiveAuditErrorCode: Code,
  IncentiveAuditErrorSourceType: Source,
  IncentiveEligibilityStatus: Status,
} = Incentives;

export type HandOverOutcome = 'error' | 'ready' | typeof Status.FAILED | typeof Status.PENDING;

interface HandOver {
  audit: (event: IncentiveAuditEvent) => void;
  getToken: () => Promise<IncentiveToken>;
  logger: Logger;
  /** Aborted when the screen closes or starts anew. */
  signal: AbortSignal;
}

let latest: AbortSignal | undefined;

/** Signs the member in to the rewards SDK until `signal` is aborted. Gives nothing once it is. */
export async function handOver({ audit, getToken, logger, signal }: HandOver): Promise<HandOverOutcome | undefined> {
  latest = signal;
  signal.addEventListener('abort', () => RewardsSdk.deinitialize());

  const report = (
    errorCode: IncentiveAuditEvent['errorCode'],
    errorSource: IncentiveAuditEvent['errorSource'],
    errorMessage: string,
  ) => audit({ errorCode, errorMessage, errorSource, hasError: true });

  let token: IncentiveToken | undefined;
  try {
    token = await getToken();
    if (signal.aborted) return undefined;

    const status = token.incentiveEligibilityStatus;
    if (status === Status.PENDING || status === Status.FAILED) {
      report(
        Code.TAVRIN_ELIGIBILITY_ERROR,
        Source.TAVRIN_ELIGIBILITY,
        `Tavrin Incentive Eligibility returned ${status} status`,
      );
      return status;
    }

    const isReady = await RewardsSdk.initialize(token);
    if (signal.aborted) {
      // The vendor's SDK came up after the screen had gone. A newer hand-over owns it by now, if there is one.
      if (latest === signal) RewardsSdk.deinitialize();
      return undefined;
    }
    if (!isReady) {
      report(Code.MHC_SDK_INIT_FAILURE, Source.MHC_SDK_INIT, 'MHC SDK initialization failed');
      throw new Error('MHC SDK not initialized');
    }

    audit({});
    return 'ready';
  } catch (error) {
    if (signal.aborted) return undefined;
    if (token) report(Code.MHC_SDK_AUTH_FAILURE, Source.MHC_SDK_AUTH, 'MHC SDK authentication failed');
    else report(Code.TAVRIN_TOKEN_ERROR, Source.TAVRIN_TOKEN, `Tavrin auth token failed with error: ${String(error)}`);
    logger.error(`Error at Smartrewards sdkAuthentication : ${String(error)}`, { error, remote: true });
    return 'error';
  }
}
