/*
 * Builds the requests for a single provider's details, comparison, other locations, plans,
 * affiliations and display rules, and reshapes the answers. Requests combine three sources: what
 * the caller passes, the member settled by withMember, and fallbacks from the provider's own
 * address or from constants. Details and comparison share withDefaults for the output flags and
 * transformProviderDetails for the answer, so a change to either helper reaches both. Whether a
 * provider is a pharmacy is decided by isPharmacy and alters several of the fields sent.
 */
import { Brand, isOfEnumType, Pharmacy, ProviderFinder, State } from '@core/models';
import { findList, requireList } from '@core/service';

import { addressFromVeltrace, parseCoordinate } from '../../utils/address';
import { getFormattedName } from '../../utils/providerName';
import type {
  OutputFlags,
  ProviderAffiliations,
  ProviderAffiliationsRequest,
  ProviderComparison,
  ProviderComparisonRequest,
  ProviderDetailsRequest,
  ProviderDetailsResult,
  ProviderLocations,
  ProviderLocationsRequest,
  ProviderPlans,
  ProviderPlansRequest,
  ProviderRules,
  ProviderRulesRequest,
} from '../types';
import type {
  ProviderAffiliationsResponse,
  ProviderComparisonResponse,
  ProviderDetailsResponse,
  ProviderLocationsResponse,
  ProviderPlansResponse,
  ProviderRulesResponse,
} from '../wire';
import { FinderAdapter } from './FinderAdapter';
import { transformProviderDetails } from './provider';

const { AffiliationsSort, CoverageTypeCode, ProviderCategoryCode, ProviderTypeCode } = ProviderFinder;

/**
 * Looks at the first type code alone, so a pharmacy code further down the list does not count.
 * Missing or empty codes give false.
 */
const isPharmacy = (typeCodes: string[] | undefined) => typeCodes?.[0] === ProviderTypeCode.PHARMACY;

/** The defaults, each of which the caller may replace. */
const withDefaults = (defaults: OutputFlags, { ...flags }: OutputFlags = {}) =>
  Object.fromEntries(
    Object.entries(defaults).map(([name, value]) => [name, flags[name as keyof OutputFlags] ?? value]),
  );

/**
 * Holds what the two details calls have in common: subclasses add one field of their own to the
 * result of transformCommon and inherit transformResponse.
 */
abstract class ProviderDetailsAdapter extends FinderAdapter {
  protected transformCommon({ params, provider }: ProviderDetailsRequest) {
    const { alphaPrefix, location, memberCriteria, outputFlags, searchCriteria } = params;
    const { address, id, specialty } = provider;
    // Prepares both candidate positions as texts. The searched place is preferred and the
    // provider's own address fills the gaps, chosen separately for latitude and longitude.
    const own = this.coordinatesOf(address);
    const searched = this.coordinatesOf(location);
    // brandCode uses ||, so an empty text also falls back to Brand.QOVRT, while coordinates and
    // postal code use ?? and fall back on null or undefined alone. withDefaults reads just the
    // four flags listed: a caller's includeAllNetworks of true replaces false, an
    // includeReviewRatings of false is respected, and a flag not listed is dropped.
    // includeTaxonomy is written after that result, so a caller can't turn it off.
    return {
      addressId: address.addressId,
      alphaPrefix,
      brandCode: searchCriteria.brandCode || Brand.QOVRT,
      coverageType: searchCriteria.coverageType,
      distance: this.distanceOf(location),
      id,
      isShipDirectToDoor: provider.isShipDirectToDoor,
      latitude: searched.latitude ?? own.latitude,
      locale: this.locale,
      longitude: searched.longitude ?? own.longitude,
      memberCriteria: this.withMember(memberCriteria),
      outputFlags: {
        ...withDefaults(
          {
            imposeAddressConsolidation: true,
            includeAllNetworks: false,
            includeProviderNetworks: false,
            includeReviewRatings: true,
          },
          outputFlags,
        ),
        includeTaxonomy: true,
      },
      pdtKey: provider.pdtKey,
      pharmacyNumber: isPharmacy(provider.typeCodes) ? id : undefined,
      planStateCode: searchCriteria.planStateCode,
      postalCode: location?.zipCode ?? address.zipCode,
      providerName: getFormattedName(provider.providerName),
      specialtyCategories: specialty?.specialtyCategories,
      taxonomies: specialty?.taxonomies?.map(({ code }) => code),
      typeCodes: provider.typeCodes ?? [],
    };
  }

  transformResponse({ providerDetail, ruleList = [] }: ProviderDetailsResponse): ProviderDetailsResult {
    // The service base URL from the context is handed on to transformProviderDetails. An answer
    // without ruleList gives empty rules, so callers can loop over them directly.
    return {
      provider: transformProviderDetails(providerDetail, this.context.reroRaroServiceBaseUrl),
      rules: ruleList,
    };
  }
}

export class CommercialProviderDetailsAdapter extends ProviderDetailsAdapter {
  transformRequest(request: ProviderDetailsRequest) {
    // Retail coverage is sent for pharmacies; for other providers the field is undefined.
    const coverageTypeCode = isPharmacy(request.provider.typeCodes) ? CoverageTypeCode.RETAIL : undefined;
    return { ...this.transformCommon(request), coverageTypeCode };
  }
}

export class CommercialProviderDetailsV2Adapter extends ProviderDetailsAdapter {
  transformRequest(request: ProviderDetailsRequest) {
    return { ...this.transformCommon(request), sourceSystemName: request.provider.sourceSystemName };
  }
}

export class CommercialProviderComparisonAdapter extends FinderAdapter {
  /**
   * Repeats the search-wide values in the entry of each provider, since the wire has no shared
   * place for them besides memberCriteria. The mbrUid in an entry is the signed-in member's,
   * whereas memberCriteria has the one settled by withMember.
   */
  transformRequest({ params, providers }: ProviderComparisonRequest) {
    const { alphaPrefix, location, memberCriteria, networks = [], outputFlags, searchCriteria } = params;
    // An entry's location is sent when both coordinates are truthy, so a coordinate of 0 counts as
    // missing here: 34.05 and -118.24 go out as '34.05' and '-118.24', but 0 and -118.24 send no
    // location. A provider without type codes is treated as DOCTOR_PROFESSIONAL; with an empty
    // list the single code gets that default while the list itself stays empty. pharmacyName and
    // pharmacyNumber are filled for every provider, pharmacy or not.
    return {
      memberCriteria: this.withMember(memberCriteria),
      providerDetail: providers.map((provider) => ({
        addressIdentifier: provider.address.addressId,
        alphaPrefix,
        brandCode: searchCriteria.brandCode,
        city: location?.city,
        contractUid: memberCriteria.contractUid,
        coverageTypeCode: isPharmacy(provider.typeCodes) ? Pharmacy.PharmacyType.RETAIL : undefined,
        distance: this.distanceOf(location),
        isShipDirectToDoor: provider.isShipDirectToDoor,
        locale: this.locale,
        location: location?.latitude && location.longitude ? this.coordinatesOf(location) : undefined,
        mbrUid: this.primaryId,
        networkList: networks.map((code) => ({ code })),
        outputFlags: withDefaults(
          {
            imposeAddressConsolidation: true,
            improveSearchCriteria: true,
            includePrimeGroupSearch: false,
            includeProviderNetworks: false,
            includeReviewRatings: true,
            includeSpfInfo: false,
            includeTaxonomy: false,
            includeVisibilityRules: true,
          },
          outputFlags,
        ),
        pdtKey: provider.pdtKey,
        pharmacyName: provider.providerName,
        pharmacyNumber: provider.id,
        planStateCode: searchCriteria.planStateCode,
        providerIdentifier: provider.id,
        providerTypeCode: provider.typeCodes?.[0] ?? ProviderTypeCode.DOCTOR_PROFESSIONAL,
        providerTypeCodeList: provider.typeCodes ?? [ProviderTypeCode.DOCTOR_PROFESSIONAL],
        sourceSystemName: provider.sourceSystemName,
        state: location?.state,
        zipCode: location?.zipCode,
      })),
    };
  }

  transformResponse(answer: ProviderComparisonResponse): ProviderComparison {
    // The category is checked against the enum and written after the spread, so a code the finder
    // doesn't know ends as undefined instead of reaching callers that switch on it.
    return {
      providers: requireList(answer, 'providerDetail').map((wire) => ({
        ...transformProviderDetails(wire, this.context.reroRaroServiceBaseUrl),
        categoryCode: isOfEnumType(ProviderCategoryCode)(wire.categoryCode) ? wire.categoryCode : undefined,
      })),
    };
  }
}

export class CommercialProviderOtherLocationsAdapter extends FinderAdapter {
  /**
   * address and location are taken out of the rest so that they are not sent as nested objects;
   * their fields are flattened into the request below.
   */
  transformRequest({ address, location, ...request }: ProviderLocationsRequest) {
    const { memberCriteria, providerId, providerTypes } = request;
    const own = this.coordinatesOf(address);
    const searched = this.coordinatesOf(location);
    // Falls back field by field, so a search with just a zip code sends that zip code with the
    // city and state of the provider's address. Distance has no fallback: unlike the details
    // request, it stays undefined when the search gives none, and defaultSearchDistance is not
    // used.
    return {
      ...request,
      addressId: address.addressId,
      city: location?.city ?? address.city,
      distance: location?.distance,
      id: providerId,
      latitude: searched.latitude ?? own.latitude,
      locale: this.locale,
      longitude: searched.longitude ?? own.longitude,
      memberCriteria: this.withMember(memberCriteria),
      pharmacyNumber: isPharmacy(providerTypes) ? providerId : undefined,
      postalCode: location?.zipCode ?? address.zipCode,
      state: location?.state ?? address.state,
      typeCodes: providerTypes,
    };
  }

  transformResponse(answer: ProviderLocationsResponse): ProviderLocations {
    // addressTwo is removed before both uses, so neither the resulting location nor the object
    // given to addressFromVeltrace has it. The remaining wire fields stay beside their renamed
    // copies.
    return {
      providerLocations: findList(answer, 'locations').map(({ addressTwo: _dropped, ...location }) => ({
        ...location,
        address: {
          ...addressFromVeltrace(location),
          accessible: location.physicalDisabilityInd,
          adaAccessibilityCodes: location.adaAccessibilityList,
        },
        officeFeatures: location.officeFeature,
        officeServices: location.officeService,
        open24Hours: location.open24hours,
        visionServices: location.visionService,
      })),
    };
  }
}

export class CommercialProviderPlansAdapter extends FinderAdapter {
  transformRequest({ addressId, brand, memberCriteria, providerId, stateCodes }: ProviderPlansRequest) {
    return {
      addressId,
      brandCode: brand,
      id: providerId,
      locale: this.locale,
      memberCriteria: this.withMember(memberCriteria),
      stateList: stateCodes,
    };
  }

  transformResponse(answer: ProviderPlansResponse): ProviderPlans {
    // Code and name are nested under insurancePlanCategory, apart from the plans that belong to
    // the category.
    return {
      insurancePlanCategories: findList(answer, 'insurancePlans').map(({ code, name, plans }) => ({
        insurancePlanCategory: { code, name },
        planNames: plans,
      })),
    };
  }
}

export class CommercialProviderAffiliationsAdapter extends FinderAdapter {
  transformRequest(request: ProviderAffiliationsRequest) {
    // Settled once and used twice: the request carries mbrUid at the top level and inside
    // memberCriteria, and the two must agree.
    const memberCriteria = this.withMember(request.memberCriteria);
    // The caller's network ids go into networkList, while inNetworkList is sent empty whatever the
    // request holds. Without a sortBy the results are asked for by distance.
    return {
      addressIdentifier: request.addressId,
      alphaPrefixList: request.alphaPrefixes,
      contractUid: request.contractUid,
      inNetworkList: [],
      ...this.coordinatesOf(request.location),
      locale: this.locale,
      mbrUid: memberCriteria.mbrUid,
      memberCriteria,
      networkList: request.providerNetworkIds ?? [],
      providerIdentifier: request.providerId,
      providerTypeCodeList: request.providerTypeCodes,
      sortBy: request.sortBy ?? AffiliationsSort.Distance,
    };
  }

  transformResponse(answer: ProviderAffiliationsResponse): ProviderAffiliations {
    // provTypeCodeList is mapped without a guard, so a provider lacking it throws. typeCodes keeps
    // the order of that list, which matters because isPharmacy reads the first code. performance
    // is present even without tiers, so callers can read performance.tiers directly.
    return {
      providers: requireList(answer, 'providerList').map(({ addressSummary: address, ...provider }) => ({
        address: {
          addressId: address.addressIdentifier,
          city: address.cityName,
          latitude: parseCoordinate(address.latitude),
          longitude: parseCoordinate(address.longitude),
          state: address.stateCode,
          streetAddress1: address.addressLine1Text,
          zipCode: address.postalCode,
        },
        categoryCode: provider.provCategoryCode,
        id: provider.providerIdentifier,
        performance: { tiers: provider.performance?.tier },
        providerName: getFormattedName(provider.providerName),
        providerTypes: provider.provTypeCodeList,
        specialty: { taxonomies: provider.specialtyList },
        titles: provider.titleList,
        typeCodes: provider.provTypeCodeList.map(({ code }) => code),
      })),
    };
  }
}

/**
 * Sent as the state when the request names none; searchState has a separate default, State.CA.
 */
const ANY_STATE = 'NT';
/**
 * Makes an empty list count as missing. For providerTypeList the null then lets ?? supply
 * DOCTOR_PROFESSIONAL, which an empty array would not; for speciality the null itself is sent.
 */
const orNull = <T>(list: T[] | undefined) => (list?.length ? list : null);

export class CommercialProviderRulesAdapter extends FinderAdapter {
  transformRequest(request: ProviderRulesRequest) {
    const { eycProcedureCriteria, mbrUid } = request;
    // Optional values are filled in so that the request has a definite value for them: Boolean
    // turns a missing isEyc, standAloneDental or useTaxonomy into false. isCaHmo, network,
    // soctCriteria and taxonomy get no default and may be undefined. The member id is the caller's
    // mbrUid if given, otherwise the signed-in member's, without going through setMemberUid.
    return {
      brand: request.brand ?? Brand.QOVRT,
      careType: request.careType ?? '',
      contractUid: request.contractUid ?? '',
      county: '',
      coverage: request.coverage ?? '',
      eycSearchParam: eycProcedureCriteria ? { eycProcedureCriteria } : null,
      filter: true,
      identification: '',
      integratedFilter: true,
      integratedSearch: true,
      isCaHmo: request.isCaHmo,
      isEyc: Boolean(request.isEyc),
      isSecureState: true,
      locale: this.locale,
      member: { mbrUid: mbrUid ?? this.primaryId },
      network: request.network,
      planCategory: request.planCategory ?? '',
      prefix: request.prefix ?? null,
      productType: request.productType ?? '',
      providerTypeList: orNull(request.providerTypeCodes) ?? [ProviderTypeCode.DOCTOR_PROFESSIONAL],
      searchState: request.searchState ?? State.CA,
      soctCriteria: request.soctCriteria,
      speciality: orNull(request.speciality),
      standAloneDental: Boolean(request.standAloneDental),
      standAloneVision: false,
      state: request.state ?? ANY_STATE,
      taxonomy: request.taxonomy,
      useTaxonomy: Boolean(request.useTaxonomy),
    };
  }

  transformResponse(body: ProviderRulesResponse): ProviderRules {
    // The odd spellings groupaffiliation and showAffialition are the names read from the wire and
    // must stay as they are. The spread keeps them in the result beside the finder's names, and
    // the && leaves a missing pillFilter missing.
    return {
      ...body,
      pillFilter: body.pillFilter && { ...body.pillFilter, groupAffiliation: body.pillFilter.groupaffiliation },
      showAcceptsMedicaid: body.showAcceptMedicaid,
      showAcceptsNewPatient: body.showAcceptNewPatient,
      showAffiliation: body.showAffialition,
    };
  }
}
