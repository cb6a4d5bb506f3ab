/*
 * Posts hand-reported activities for the one member whose mbrUid the service scope supplied at
 * construction, which also fixes the base path and fetchApi.
 */
import { type ReportedActivity, SelfReportedActivityRequestApi } from '../clients/SelfReportedActivityApi';
import type { ServiceScope } from '../core/types';

/** Sends what members report by hand. */
export class SelfReportingService {
  private readonly api: SelfReportedActivityRequestApi;
  private readonly mbrUid: string;

  constructor({ fetchApi, serviceParams }: ServiceScope) {
    this.mbrUid = serviceParams.mbrUid;
    this.api = new SelfReportedActivityRequestApi(serviceParams.basePath, fetchApi);
  }

  /**
   * The API's promise goes back unhandled, so callers deal with rejections.
   */
  postSelfReporting(reportedActivities: ReportedActivity[]): Promise<{ status?: string }> {
    return this.api.selfReportedActivityRequest(this.mbrUid, { reportedActivities });
  }
}
