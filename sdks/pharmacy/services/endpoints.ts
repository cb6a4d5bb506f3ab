/*
 * Declares the method, path and answer type of each pharmacy endpoint in one table, then exports
 * the entries one by one for the service to use. The answer types are erased at run time, so the
 * adapters have to deal with missing fields.
 */
import { endpointsOf, http } from '@core/service';

import type { DrugSuggestion, PharmacyEligibility, PrescriberSearchResult } from './types';
import type {
  AllPrescriptionsResponse,
  DrugPriceResponse,
  OpportunitiesResponse,
  OrdersResponse,
  PreferredPharmaciesResponse,
} from './wire';

/**
 * The names in braces have to match the keys the service gives to setParams, such as ndcId for
 * DRUG_PRICE. The keys of this table are also the names under which the tests supply their
 * answers.
 */
export const pharmacyEndpoints = {
  DRUG_PRICE: http.post<DrugPriceResponse>('/pharmacy/drugs/{ndcId}/price', { allowedInEmulation: true }),
  GET_OPPORTUNITIES: http.get<OpportunitiesResponse>('/pharmacy/opportunities'),
  GET_PHARMACY_ALL_PRESCRIPTIONS: http.get<AllPrescriptionsResponse>('/pharmacy/prescriptions'),
  GET_PHARMACY_ORDERS: http.get<OrdersResponse>('/members/{mbrUid}/pharmacy/orders'),
  GET_PREFERRED_PHARMACIES: http.get<PreferredPharmaciesResponse>('/members/{mbrUid}/pharmacy/preferred'),
  PHARMACY_ELIGIBILITY: http.get<PharmacyEligibility>('/pharmacy/eligibility'),
  SEARCH_DRUGS: http.get<DrugSuggestion[]>('/pharmacy/drugs'),
  SEARCH_PRESCRIBERS: http.post<PrescriberSearchResult>('/pharmacy/prescribers/search', { allowedInEmulation: true }),
};

/**
 * A new endpoint has to be added here as well as in the table before the service can import it by
 * name.
 */
export const {
  DRUG_PRICE,
  GET_OPPORTUNITIES,
  GET_PHARMACY_ALL_PRESCRIPTIONS,
  GET_PHARMACY_ORDERS,
  GET_PREFERRED_PHARMACIES,
  PHARMACY_ELIGIBILITY,
  SEARCH_DRUGS,
  SEARCH_PRESCRIBERS,
} = endpointsOf(pharmacyEndpoints);
