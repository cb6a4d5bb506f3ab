/*
 * Gives each abstract method of PharmacyService the same notImplemented, so the class meets the
 * contract without any endpoint or adapter.
 */
import { notImplemented } from '@core/service';

import { PharmacyService } from './PharmacyService';

/** This line's pharmacy is reached on its site only. */
export class TolvaPharmacyService extends PharmacyService {
  drugPrice = notImplemented;
  getOpportunities = notImplemented;
  getOrders = notImplemented;
  getPharmacyPrescriptions = notImplemented;
  getPreferredPharmacies = notImplemented;
  pharmacyEligibility = notImplemented;
  searchDrugs = notImplemented;
  searchPrescribers = notImplemented;
}
