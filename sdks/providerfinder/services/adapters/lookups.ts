import { titleCaseFormat } from '@core/format';
import { parseFloatSafe, ProviderFinder } from '@core/models';
import { findList, requireList } from '@core/service';

import { getFormattedName } from '../../utils/providerName';
import type {
  AssistanceRequest,
  FeaturesProvider,
  FeaturesSearchRequest,
  LookupProvider,
  LookupProviderAddress,
  LookupProvidersRequest,
  LookupSearchRequest,
  LookupSearchResult,
  MedicalCode,
  MedicalCodesRequest,
  MetadataRequest,
  SearchMetadata,
  SmartSearchRequest,
  SmartSearchResult,
  Suggestion,
  SuggestionRequest,
  Suggestions,
  TaxonomyCodes,
} from '../types';
import type {
  LookupAddress,
  LookupMetadataResponse,
  LookupProceduresResponse,
  LookupProvidersResponse,
  LookupSearchResponse,
  ProviderFeaturesResponse,
  SmartSearchResponse,
  SuggestionResponse,
  TaxonomyCodesResponse,
} from '../wire';
import { FinderAdapter } from './FinderAdapter';

const { ProviderSearchType, SuggestionItemType } = ProviderFinder;

/** Between the parts of "San Jose, CA 95113". */
const ADDRESS_SEPARATOR = /, | (?=\d{5})/;

function toAddress({ addressId, addressOne, addressTwo, ...position }: LookupAddress): LookupProviderAddress {
  if (!addressOne) return { addressId };
  const [city, state, zipCode] = addressTwo.split(ADDRESS_SEPARATOR);
  return {
    addressId,
    city,
    distance: parseFloatSafe(position.distance),
    latitude: parseFloatSafe(position.latitude),
    longitude: parseFloatSafe(position.longitude),
    state,
    streetAddress1: addressOne,
    zipCode,
  };
}

const toLookupProvider = (wire: LookupProvidersResponse['providers'][number]): LookupProvider => ({
  address: toAddress(wire.address),
  fullName: wire.providerName,
  id: wire.id,
  providerName: getFormattedName(wire.providerName),
  titles: wire.titleList,
  typeCodes: wire.typeCodes,
});

const toMetadata = ({ areaOfExpertises, officeServices }: LookupMetadataResponse): SearchMetadata => ({
  areasOfExpertise: areaOfExpertises,
  officeServices,
});

const toSmartSearch = (body: SmartSearchResponse): SmartSearchResult => ({
  procedures: body.procedures?.map(({ procedureCode, ...procedure }) => ({
    ...procedure,
    code: procedureCode.code,
    name: procedureCode.name,
  })),
  smartSearchRequestId: body.smartSearchRequestId,
  specialties: body.specialties,
  transportationLocation: body.transportationLocation,
});

export class CommercialProviderFeaturesSearchAdapter extends FinderAdapter {
  transformRequest(request: FeaturesSearchRequest) {
    const { brand, location, searchText, searchType } = request;
    return {
      searchCriteria: {
        ...request,
        brandCode: brand,
        city: location?.city,
        distance: location?.distance === undefined ? undefined : String(location.distance),
        featureSearchText: searchText,
        featureSearchType: searchType,
        ...this.coordinatesOf(location),
        postalCode: location?.zipCode,
        providerName: '',
        stateCode: location?.state,
      },
    };
  }

  transformResponse(answer: ProviderFeaturesResponse): { providers: FeaturesProvider[] } {
    return {
      providers: findList(answer, 'providers').map(({ address, code, name, providerTypes, titleList }) => ({
        address: toAddress(address),
        fullName: name,
        id: code,
        providerName: getFormattedName(name),
        providerTypes,
        titles: titleList,
      })),
    };
  }
}

export class CommercialLookupProvidersAdapter extends FinderAdapter {
  transformRequest(request: LookupProvidersRequest) {
    const { brand, location, memberCriteria, providerTypeCodes } = request;
    return {
      ...request,
      brandCode: brand,
      ...this.placeOf(location),
      featureSearchType: ProviderSearchType.NAME,
      memberCriteria: this.withMember(memberCriteria),
      outputFlags: { includeAllNetworks: true },
      typeCodes: providerTypeCodes,
    };
  }

  transformResponse(answer: LookupProvidersResponse): { providers: LookupProvider[] } {
    return { providers: findList(answer, 'providers').map(toLookupProvider) };
  }
}

export class CommercialLookupProvidersMetadataAdapter extends FinderAdapter {
  transformRequest({ location, searchTerm }: MetadataRequest) {
    return {
      locale: this.locale,
      location: { ...this.coordinatesOf(location), postalCode: location?.zipCode, state: location?.state },
      searchTerm,
    };
  }

  transformResponse(body: LookupMetadataResponse): SearchMetadata {
    return toMetadata(body);
  }
}

export class CommercialLookupSmartSearchAdapter extends FinderAdapter {
  transformRequest(request: SmartSearchRequest) {
    return {
      ...request,
      isPrefixProcSearchEnabled: false,
      locale: this.locale,
      mbrUid: this.primaryId,
      memberCriteria: this.withMember(request.memberCriteria),
      providerTypeList: request.providerTypeCodes,
    };
  }

  transformResponse(body: SmartSearchResponse): SmartSearchResult {
    return toSmartSearch(body);
  }
}

/** Everything that the search field lists, in one call. */
export class CommercialLookupSearchAdapter extends FinderAdapter {
  transformRequest({ brand, location, memberCriteria, query, searchTypes }: LookupSearchRequest) {
    return {
      brandCode: brand,
      locale: this.locale,
      location: this.placeOf(location),
      memberCriteria: this.withMember(memberCriteria),
      query,
      searchTypes,
    };
  }

  transformResponse({ metadata = {}, providers = [], smartSearch = {} }: LookupSearchResponse): LookupSearchResult {
    return { ...toMetadata(metadata), ...toSmartSearch(smartSearch), providers: providers.map(toLookupProvider) };
  }
}

export class CommercialLookupProceduresAdapter extends FinderAdapter {
  transformRequest(request: MedicalCodesRequest) {
    return { ...request, locale: this.locale };
  }

  transformResponse(answer: LookupProceduresResponse): { currentProceduralTerminologies: MedicalCode[] } {
    return {
      currentProceduralTerminologies: requireList(answer, 'cptCodes').map((entry) => ({
        modifierCode: entry.medicalModifierCd,
        placeOfServiceCode: entry.medicalPosCd,
        proceduralCode: { code: entry.medicalCd, description: entry.searchDesc, type: entry.medicalTypeCd },
      })),
    };
  }
}

function toSuggestion(wire: SuggestionResponse['suggestionList'][number]): Suggestion {
  const { criteria, medicalCode, metaData, procedureCode, score, text, type } = wire;
  return {
    criteria: {
      ...criteria,
      acceptingNewPatients: criteria.acceptsNewPatient,
      genderCodes: criteria.genderList,
      languages: criteria.languageList,
      providerName: criteria.providerName ? titleCaseFormat(criteria.providerName) : undefined,
      specialtyCategories: criteria.specialtyCategoryList,
      taxonomies: criteria.taxonomyList,
    },
    procedureDetails: {
      code: medicalCode || procedureCode || undefined,
      criteria,
      metadata: metaData && {
        procedureBillingType: metaData.medicalTypeCode,
        providerCategoryCode: metaData.providerCategoryCode,
      },
      name: criteria.procedure?.name ?? text,
    },
    score,
    text,
    type,
  };
}

export class CommercialSuggestionAdapter extends FinderAdapter {
  transformRequest(request: SuggestionRequest) {
    return {
      ...request,
      distance: this.distanceOf(request),
      mbrUid: this.primaryId,
    };
  }

  transformResponse(answer: SuggestionResponse): Suggestions {
    const { locationDetails } = answer;
    const suggestionList = findList(answer, 'suggestionList', 'locationDetails');
    return {
      location: {
        ...locationDetails,
        county: locationDetails.countyCode,
        distance: parseFloatSafe(locationDetails.distance),
        latitude: parseFloatSafe(locationDetails.latitude),
        longitude: parseFloatSafe(locationDetails.longitude),
        state: locationDetails.stateCode,
      },
      suggestions: suggestionList.filter(({ type }) => type !== SuggestionItemType.MEDICAL_CODE).map(toSuggestion),
    };
  }
}

export class CommercialAssistanceAdapter extends FinderAdapter {
  transformRequest(request: AssistanceRequest) {
    return { ...request, distance: this.distanceOf(request), mbrUid: this.primaryId };
  }
}

export class CommercialValidateTaxonomyCodesAdapter extends FinderAdapter {
  transformRequest(codes: string[]) {
    return { codes };
  }

  transformResponse({ provTypes, specialtyCategories, taxonomies }: TaxonomyCodesResponse): TaxonomyCodes {
    return { providerTypeCodes: provTypes, specialtyCategoryCodes: specialtyCategories, taxonomyCodes: taxonomies };
  }
}
