/*
 * Fetches a family health record in one uncached call, naming the same person as both `mbrUid` and
 * `mcid`; failures are not wrapped here.
 */
import { AbstractService } from '@core/service';

import { GET_MY_FHR_REPORTS } from './endpoints';
import type { MyHealthRecordsServiceContext } from './types';

export class MyFamilyHealthRecordsService extends AbstractService<MyHealthRecordsServiceContext> {
  /** The family health record, a PDF as base64. */
  getMyFamilyHealthRecord(userId: string): Promise<string> {
    return this.serviceProvider.callService(GET_MY_FHR_REPORTS.setParams({ mbrUid: userId, mcid: userId }));
  }
}
