/*
 * Builds the requests that fetch filter choices for a search, and renames the lists that come
 * back. Provider types and specialties are asked for by codes, whereas the search filters send the
 * full search, built by CommercialSearchAdapter so that filters and results rest on the same
 * criteria. The affiliations adapter inherits that request and adds its own reading of the answer.
 */
import { Brand } from '@core/models';
import { findList, requireList } from '@core/service';

import { setMemberUid } from '../../utils/address';
import type { AffiliationFilter, FilterCodesRequest, SearchRequest, SpecialtyFilter } from '../types';
import type { AffiliationFiltersResponse, CodeListResponse, CodeName, SpecialtyFiltersResponse } from '../wire';
import { FinderAdapter } from './FinderAdapter';
import { CommercialSearchAdapter } from './search';

const DEFAULT_PREFIX = 'XGZ';

export class CommercialSearchFiltersProviderTypesAdapter extends FinderAdapter {
  transformRequest({ brand, mbrUid, prefix, ...request }: FilterCodesRequest) {
    const { contractUid, mbrContractIndex } = request;
    // With || an empty brand or prefix falls back as well as a missing one. contractUid and
    // mbrContractIndex are sent both at the top level and inside member.
    return {
      ...request,
      brand: brand || Brand.QOVRT,
      locale: this.locale,
      member: { contractUid, mbrContractIndex, mbrUid: setMemberUid(this.primaryId, mbrUid) },
      prefix: prefix || DEFAULT_PREFIX,
    };
  }

  transformResponse({ codeTypeList }: CodeListResponse): { providerTypes?: CodeName[] } {
    return { providerTypes: codeTypeList };
  }
}

export class CommercialSearchFiltersSpecialtiesAdapter extends FinderAdapter {
  transformRequest({ mbrUid, ...request }: FilterCodesRequest) {
    // mbrUid moves into member just as the caller gave it, without the setMemberUid step used for
    // provider types.
    return { ...request, member: { mbrUid } };
  }

  transformResponse(body: SpecialtyFiltersResponse): { specialtyCategoryList: SpecialtyFilter[] } {
    return {
      specialtyCategoryList: requireList(body, 'specialtyCategoryList').map((specialty) => ({
        ...specialty,
        taxonomyCodes: specialty.taxonomyCodeList,
      })),
    };
  }
}

/** Sends the search whose results are to be narrowed. */
export class CommercialSearchFiltersAdapter extends FinderAdapter {
  /**
   * The initializer runs right after the base constructor returns, so that constructor must
   * already have set context. Both adapters then share the one context.
   */
  private readonly search = new CommercialSearchAdapter(this.context);

  transformRequest(request: SearchRequest) {
    return this.search.transformRequest(request);
  }
}

export class CommercialSearchFiltersAffiliationsAdapter extends CommercialSearchFiltersAdapter {
  transformResponse(answer: AffiliationFiltersResponse): { affiliationFilters: AffiliationFilter[] } {
    return {
      affiliationFilters: findList(answer, 'providerList').map(
        ({ extendedProviderInfo, providerIdentifier, providerName }) => ({
          extendedProviderInfo,
          id: providerIdentifier,
          providerName,
        }),
      ),
    };
  }
}
