import { AbstractService } from '@core/service';

import type {
  AllPrescriptions,
  DrugPriceQuery,
  DrugPriceRequest,
  DrugSearchQuery,
  DrugSearchResult,
  PharmacyEligibility,
  PharmacyOrder,
  PreferredPharmacy,
  PrescriberSearchQuery,
  PrescriberSearchResult,
  PricedPharmacy,
} from './types';

export abstract class PharmacyService extends AbstractService {
  /** Always prices for the member who is signed in. */
  abstract drugPrice(request: DrugPriceRequest, query: DrugPriceQuery): Promise<PricedPharmacy[]>;
  /** Whether anyone on the plan could save by moving a prescription. */
  abstract getOpportunities(): Promise<boolean>;
  abstract getOrders(): Promise<PharmacyOrder[]>;
  abstract getPharmacyPrescriptions(): Promise<AllPrescriptions>;
  abstract getPreferredPharmacies(planId?: string): Promise<PreferredPharmacy[]>;
  abstract pharmacyEligibility(query: { mbrUid: string }): Promise<PharmacyEligibility>;
  abstract searchDrugs(query: DrugSearchQuery): Promise<DrugSearchResult>;
  abstract searchPrescribers(query: PrescriberSearchQuery): Promise<PrescriberSearchResult>;
}
