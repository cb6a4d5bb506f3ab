/*
 * Sends the care guide report for the commercial line and leaves the call unimplemented for the
 * Tolva line.
 */
import { AbstractService, notImplemented } from '@core/service';

import { SUBMIT_CARE_GUIDE } from './endpoints';

export interface CareGuideReport {
  questionnaire: { isReviewed: boolean; questionId: string }[];
}

/** Records how far the member has gone through the care guide. */
export abstract class DigitalCareGuideService extends AbstractService {
  abstract submitCareGuide(body: CareGuideReport): Promise<void>;
}

export class CommercialCareGuideService extends DigitalCareGuideService {
  /**
   * Resolves without a value, whatever the endpoint answers. A failed call rejects to the caller.
   */
  async submitCareGuide(body: CareGuideReport) {
    await this.serviceProvider.callService(SUBMIT_CARE_GUIDE, body);
  }
}

export class TolvaCareGuideService extends DigitalCareGuideService {
  submitCareGuide = notImplemented;
}
