/*
 * Fetches pharmacy data and hands it on in the app's own types. Each method sends a request with
 * callService, adding parameters or a body where the endpoint needs them, and passes the answer
 * through the adapter for that kind of data, so callers don't depend on the wire format.
 * Prescriptions, orders and opportunities also go through simpleCache, so that asking again
 * doesn't repeat the request.
 */
import { DateTime } from 'luxon';

import { simpleCache } from '@core/cache';

import { CommercialOrdersAdapter } from './adapters/orders';
import { CommercialAllPrescriptionsAdapter, CommercialGetOpportunitiesAdapter } from './adapters/prescriptions';
import {
  CommercialDrugPriceAdapter,
  CommercialGetPreferredPharmaciesAdapter,
  CommercialPharmacyEligibilityAdapter,
} from './adapters/pricing';
import { CommercialSearchDrugsAdapter, CommercialSearchPrescribersAdapter } from './adapters/search';
import {
  DRUG_PRICE,
  GET_OPPORTUNITIES,
  GET_PHARMACY_ALL_PRESCRIPTIONS,
  GET_PHARMACY_ORDERS,
  GET_PREFERRED_PHARMACIES,
  PHARMACY_ELIGIBILITY,
  SEARCH_DRUGS,
  SEARCH_PRESCRIBERS,
} from './endpoints';
import { PharmacyService } from './PharmacyService';
import type { DrugPriceQuery, DrugPriceRequest, DrugSearchQuery, PrescriberSearchQuery } from './types';

export class CommercialPharmacyService extends PharmacyService {
  private readonly adapters = {
    drugPriceAdapter: new CommercialDrugPriceAdapter(),
    pharmacyEligibilityAdapter: new CommercialPharmacyEligibilityAdapter(),
    pharmacyOpportunities: new CommercialGetOpportunitiesAdapter(),
    pharmacyOrdersAdapter: new CommercialOrdersAdapter(),
    pharmacyPrescriptionsAdapter: new CommercialAllPrescriptionsAdapter(),
    preferredPharmaciesAdapter: new CommercialGetPreferredPharmaciesAdapter(),
    searchDrugsAdapter: new CommercialSearchDrugsAdapter(),
    searchPrescribersAdapter: new CommercialSearchPrescribersAdapter(),
  };

  @simpleCache
  async getPharmacyPrescriptions() {
    // One reading of the clock serves both ends of the range. On 3 February 2027 it runs from
    // 2025-02-03 to 2027-02-03, and a cached answer keeps the range it was fetched with.
    const today = DateTime.now();
    const params = { startDate: today.minus({ years: 2 }).toISODate(), endDate: today.toISODate(), getCoupons: 'true' };
    const body = await this.serviceProvider.callService(GET_PHARMACY_ALL_PRESCRIPTIONS.setParams(params));
    return this.adapters.pharmacyPrescriptionsAdapter.transformResponse(body);
  }

  @simpleCache
  async getOrders() {
    const today = DateTime.now();
    // The start is 1 January of last year, not the same day a year ago: on 3 February 2027 it is
    // 2026-01-01. The span is thus at least one year and just under two.
    const params = {
      mbrUid: this.mbrUid,
      startDate: today.minus({ years: 1 }).startOf('year').toISODate(),
      endDate: today.toISODate(),
      locale: 'en_US',
    };
    const body = await this.serviceProvider.callService(GET_PHARMACY_ORDERS.setParams(params));
    return this.adapters.pharmacyOrdersAdapter.transformResponse(body);
  }

  @simpleCache
  async getOpportunities() {
    const body = await this.serviceProvider.callService(GET_OPPORTUNITIES.setParams({ integration: 'vendor' }));
    return this.adapters.pharmacyOpportunities.transformResponse(body);
  }

  async searchDrugs(query: DrugSearchQuery) {
    // The member id goes out as the query gives it, while drugPrice uses the service's own.
    const params = this.adapters.searchDrugsAdapter.transformRequest(query);
    const body = await this.serviceProvider.callService(SEARCH_DRUGS.setParams(params));
    return this.adapters.searchDrugsAdapter.transformResponse(body);
  }

  async searchPrescribers(query: PrescriberSearchQuery) {
    // This request is the body of a POST, so setParams isn't needed. The adapter has already left
    // out empty or half-filled address fields.
    const request = this.adapters.searchPrescribersAdapter.transformRequest(query);
    const body = await this.serviceProvider.callService(SEARCH_PRESCRIBERS, request);
    return this.adapters.searchPrescribersAdapter.transformResponse(body);
  }

  async drugPrice(request: DrugPriceRequest, { ndcId }: DrugPriceQuery) {
    // The member id is this service's own mbrUid. The query's selectedMbrUid is not read, so a
    // caller can't get prices for someone else by passing another id.
    const params = { ndcId, selectedMbrUid: this.mbrUid };
    const body = await this.serviceProvider.callService(DRUG_PRICE.setParams(params), request);
    return this.adapters.drugPriceAdapter.transformResponse(body);
  }

  /**
   * Takes no argument although the base class declares a query, which TypeScript allows; the
   * caller's mbrUid is not sent.
   */
  async pharmacyEligibility() {
    const body = await this.serviceProvider.callService(PHARMACY_ELIGIBILITY);
    return this.adapters.pharmacyEligibilityAdapter.transformResponse(body);
  }

  async getPreferredPharmacies(planId?: string) {
    // Spreading undefined adds no key, so a missing or empty planId is left out instead of being
    // sent blank.
    const params = { mbrUid: this.mbrUid, ...(planId ? { planId } : undefined) };
    const body = await this.serviceProvider.callService(GET_PREFERRED_PHARMACIES.setParams(params));
    return this.adapters.preferredPharmaciesAdapter.transformResponse(body);
  }
}
