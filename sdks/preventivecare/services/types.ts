/*
 * Holds the shapes that the adapters produce and the screens read, with dates already parsed to
 * luxon values.
 */
import type { DateTime } from 'luxon';

import type { PreventiveCareGuide } from '@core/models';

export interface PreventiveCareRecentService {
  date: DateTime;
  practitioner?: { firstName?: string; lastName: string };
}

export interface PreventiveCareSummary {
  code: PreventiveCareGuide.ServiceCode;
  nextServiceDate?: DateTime;
  /**
   * A null from the server becomes undefined here.
   */
  nextServiceStatus?: PreventiveCareGuide.NextServiceStatus;
  /** Newest first. */
  recentServices: PreventiveCareRecentService[];
  serviceStatusCode: PreventiveCareGuide.ServiceStatusCode;
}

export interface PreventiveCareCareProvider {
  firstName: string;
  id: string;
  lastName: string;
  name: string;
  npi: string;
}
