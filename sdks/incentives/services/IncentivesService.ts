import { Environment } from '@core/models';
import { AbstractService, type ServiceEndpoint } from '@core/service';

import { IncentivesAuditAdapter, IncentivesTokenAdapter } from './adapters';
import {
  GET_INCENTIVE_ELIGIBILITY,
  GET_INCENTIVE_TOKEN,
  UPDATE_INCENTIVE_ACTIVITY,
  UPDATE_INCENTIVE_AUDIT,
} from './endpoints';
import type { IncentiveActivity, IncentiveAuditEvent, IncentiveToken } from './types';

/** The environments that are paired with the vendor's test system. */
const VENDOR_DEV_ENVIRONMENTS = [Environment.CI1, Environment.DEV, Environment.PERF1, Environment.SIT, Environment.UAT];

export class IncentivesService extends AbstractService {
  private readonly incentivesAuditAdapter = new IncentivesAuditAdapter();
  private readonly incentivesTokenAdapter = new IncentivesTokenAdapter();
  // From the last token answer; audit events are filed under them.
  private brandedId?: string;
  private groupId?: string;

  async getIncentiveToken(groupId: string | undefined, environment: Environment): Promise<IncentiveToken> {
    const answer = await this.serviceProvider.callService(GET_INCENTIVE_TOKEN.setParams({ groupId }));
    this.brandedId = answer.proxyId;
    this.groupId = groupId ?? answer.vendorClientId;
    const env = VENDOR_DEV_ENVIRONMENTS.includes(environment) ? 'DEV' : 'PROD';
    return this.incentivesTokenAdapter.transformResponse({ ...answer, env });
  }

  async getIncentiveEligibility({ loadActiveChallenges = false }: { loadActiveChallenges?: boolean }) {
    return this.serviceProvider.callService(GET_INCENTIVE_ELIGIBILITY.setParams({ loadActiveChallenges }));
  }

  async updateIncentiveActivity(activity: IncentiveActivity): Promise<void> {
    this.report(UPDATE_INCENTIVE_ACTIVITY, activity);
  }

  async updateIncentiveAudit(event: IncentiveAuditEvent): Promise<void> {
    const { brandedId, groupId } = this;
    if (!brandedId || !groupId) return;
    this.report(UPDATE_INCENTIVE_AUDIT, this.incentivesAuditAdapter.transformRequest({ ...event, brandedId, groupId }));
  }

  /** A report never holds up or fails what the member is doing. A representative may not report, and has earned nothing. */
  private report(endpoint: ServiceEndpoint, body: object): void {
    if (this.context.state?.memberContext?.emulation) return;
    this.serviceProvider.callService(endpoint, body).catch(() => undefined);
  }
}
