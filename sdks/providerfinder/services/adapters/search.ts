/*
 * Turns an app search into the wire form and the answer back into a SearchResult. The specialty
 * check builds its body through the search adapter, so a change to the search form reaches both.
 * Both lean on FinderAdapter for the context, locale, place and member.
 */
import { findList } from '@core/service';

import type { SearchRequest, SearchResult } from '../types';
import type { SearchResponse, SpecialtyCheckResponse } from '../wire';
import { FinderAdapter } from './FinderAdapter';
import { transformMiscFilter, transformProvider, trasnformOnsiteClinic } from './provider';

const CHECKED_RESULTS = 1000;

/** One form for all scenarios: each sends only the criteria of its own. */
export class CommercialSearchAdapter extends FinderAdapter {
  transformRequest({
    location,
    memberCriteria,
    networks,
    query: _shownOnly,
    searchCriteria,
    ...request
  }: SearchRequest) {
    // These three move from searchCriteria to the top level of the body. Without searchCriteria,
    // the rest is sent as an empty object.
    const { brandCode, isInitialSearch, miscFilter, ...criteria } = searchCriteria ?? {};
    return {
      ...request,
      brandCode,
      isInitialSearch,
      locale: this.locale,
      location: this.placeOf(location),
      memberCriteria: this.withMember(memberCriteria),
      miscFilter: transformMiscFilter(miscFilter),
      networkList: networks?.map((code) => ({ code })),
      searchCriteria: criteria,
    };
  }

  transformResponse(answer: SearchResponse): SearchResult {
    const { onsiteClinicList = [], providerList: _read, ruleList = [], ...body } = answer;
    return {
      ...body,
      isPrimeGroupSearchResponse: body.isPrimeGroupSearchResponse ?? false,
      onsiteClinics: onsiteClinicList.map(trasnformOnsiteClinic),
      providers: findList(answer, 'providerList', 'totalRecords').map((provider) =>
        transformProvider(provider, this.context.reroRaroServiceBaseUrl),
      ),
      rules: ruleList,
    };
  }
}

/** Asks whether a specialty search would find anything, whatever else the request holds. */
export class CommercialSpecialtyCheckAdapter extends FinderAdapter {
  /**
   * Field initialisers run after the base constructor, so the context is already there to hand on.
   */
  private readonly search = new CommercialSearchAdapter(this.context);

  transformRequest(request: SearchRequest) {
    const specialtyOnly = {
      ...request,
      eycProcedureCriteria: undefined,
      medicalCodeCriteria: undefined,
      procedureCodeCriteria: undefined,
    };
    // Paging follows the spread so that it wins: a request for page 3 of 20 results asks for page
    // 1 of 1000.
    return { ...this.search.transformRequest(specialtyOnly), pageNumber: 1, pageSize: CHECKED_RESULTS };
  }

  transformResponse({ data }: SpecialtyCheckResponse) {
    return data;
  }
}
