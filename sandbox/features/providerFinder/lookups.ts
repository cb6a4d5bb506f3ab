import { z } from 'zod';

import { matchesSearch } from '@core/format';
import { ProviderFinder } from '@core/models';
import type {
  AssistanceResponse,
  LookupAddress,
  LookupMetadataResponse,
  LookupProvidersResponse,
  LookupSearchResponse,
  LookupSpecialty,
  ProviderFeaturesResponse,
  SmartSearchResponse,
  SuggestionResponse,
} from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { findTowns } from '../places/towns';
import { directoryFor } from './directory/directory';
import { milesBetween, type Point } from './directory/geo';
import { categories, kinds } from './directory/kinds';
import type { DirectoryProvider } from './directory/types';
import { medicalCodes, proceduresFor, toWireProcedure } from './procedures';
import { licenseOf, npiOf } from './records';
import { place, pointOf, text, texts } from './request';
import { traitOptions } from './traits';

const { AssistanceType, notEligibleSpecialtyCode, ProviderTypeCode, SuggestionItemType, SuggestionLocationType } =
  ProviderFinder;

const MOST_PROVIDERS = 25;

function addressOf({ offices: [office] }: DirectoryProvider, from: Point): LookupAddress {
  const { id, latitude = -1, longitude = -1, street, town } = office;
  return {
    addressId: id,
    addressOne: street,
    addressTwo: town ? `${town.city}, ${town.state} ${town.zipCode}` : '',
    distance: town ? milesBetween(from, { latitude, longitude }).toFixed(2) : undefined,
    latitude: String(latitude),
    longitude: String(longitude),
  };
}

/** Those with an address whose name or number fits, nearest first. */
function providersLike(call: Call, wanted: string, from: Point) {
  if (wanted.trim() === '') return [];
  return [...directoryFor(call.account).values()]
    .filter(
      (provider) =>
        provider.offices[0].town &&
        (matchesSearch(provider.name, wanted) || [licenseOf(provider), npiOf(provider)].includes(wanted.toUpperCase())),
    )
    .map((provider) => ({ address: addressOf(provider, from), provider }))
    .sort((a, b) => Number(a.address.distance) - Number(b.address.distance))
    .slice(0, MOST_PROVIDERS);
}

const titlesOf = ({ kind }: DirectoryProvider) => [kinds[kind].title ?? []].flat();

const lookupBody = place.extend({ lookupQuery: text, providerName: text, searchText: text, typeCodes: texts });

function lookUpProviders(call: Call): LookupProvidersResponse {
  const body = call.parse(lookupBody);
  const found = providersLike(
    call,
    body.providerName ?? body.searchText ?? body.lookupQuery ?? '',
    pointOf(call, body),
  );
  return {
    providers: found
      .map(({ address, provider }) => ({
        address,
        id: provider.id,
        providerName: provider.name,
        titleList: titlesOf(provider),
        typeCodes: [kinds[provider.kind].type],
      }))
      .filter(({ typeCodes }) => !body.typeCodes?.length || typeCodes.some((type) => body.typeCodes?.includes(type))),
  };
}

function searchFeatures(call: Call): ProviderFeaturesResponse {
  const { searchCriteria } = call.parse(
    z.looseObject({ searchCriteria: place.extend({ featureSearchText: text, featureSearchType: text }) }),
  );
  const found = providersLike(call, searchCriteria.featureSearchText ?? '', pointOf(call, searchCriteria));
  return {
    providers: found.map(({ address, provider }) => ({
      address,
      code: provider.id,
      name: provider.name,
      providerTypes: [kinds[provider.kind].type],
      titleList: titlesOf(provider),
    })),
  };
}

function metadataLike({ say }: Call, wanted: string): LookupMetadataResponse {
  const fitting = ({ name }: { name: string }) => matchesSearch(name, wanted);
  return {
    areaOfExpertises: traitOptions('areasOfExpertise', say).filter(fitting),
    officeServices: traitOptions('officeServices', say).filter(fitting),
  };
}

function specialtiesLike({ say }: Call, wanted: string): LookupSpecialty[] {
  const byTaxonomy = Object.values(kinds).map(({ category, names, taxonomy, type }) => ({
    categories: [category],
    code: taxonomy,
    name: say(...names),
    providerTypes: [type],
  }));
  const elsewhere = Object.values(notEligibleSpecialtyCode);
  const byCategory = Object.entries(categories).map(([code, names]) => ({
    code,
    name: say(...names),
    providerTypes: elsewhere.includes(code)
      ? [ProviderTypeCode.DOCTOR_PROFESSIONAL]
      : [...new Set(Object.values(kinds).flatMap(({ category, type }) => (category === code ? type : [])))],
  }));
  return [...byCategory, ...byTaxonomy].filter(({ name }) => matchesSearch(name, wanted));
}

function smartSearch(call: Call, wanted: string): SmartSearchResponse {
  const { account, say } = call;
  return {
    procedures: proceduresFor(say)
      .filter(({ name }) => matchesSearch(name, wanted))
      .map(toWireProcedure),
    smartSearchRequestId: `smart-${wanted.toLowerCase().replace(/\W+/g, '-')}`,
    specialties: specialtiesLike(call, wanted),
    transportationLocation: [account.address.state],
  };
}

const termBody = z.looseObject({ query: text, searchTerm: text, searchText: text });

function termOf(call: Call): string {
  const { query, searchTerm, searchText } = call.parse(termBody);
  return query ?? searchTerm ?? searchText ?? '';
}

const SMALL_WORDS =
  /^(a|an|and|the|i|for|my|near|in|need|who|that|with|un|una|el|la|para|mi|cerca|de|en|necesito|que|con)$/i;

/** The words of a question that may mean something. */
const wordsOf = (question: string) =>
  question.split(/[^\p{L}\d-]+/u).filter((word) => word.length > 2 && !SMALL_WORDS.test(word));

function suggestionsFor(call: Call): SuggestionResponse {
  const question = termOf(call);
  const [named] = findTowns(question).filter(({ city, zipCode }) =>
    new RegExp(`${city}|${zipCode}`, 'i').test(question),
  );
  const [town] = named ? [named] : findTowns(call.account.address.city);
  const words = wordsOf(question.replace(named?.city ?? /$^/, ''));
  const fits = ({ name }: { name: string }) => words.some((word) => matchesSearch(name, word));
  const specialties = specialtiesLike(call, '').filter(fits);
  const procedures = proceduresFor(call.say).filter(fits);
  return {
    locationDetails: {
      city: town?.city,
      countyCode: town?.county,
      displayName: town && `${town.city}, ${town.state}`,
      distance: '20',
      latitude: town && String(town.latitude),
      locationType: named ? SuggestionLocationType.CITY : SuggestionLocationType.DEFAULT,
      longitude: town && String(town.longitude),
      stateCode: town?.state,
      zipCode: town?.zipCode,
    },
    suggestionList: [
      ...specialties.map(({ categories: own, code, name, providerTypes }, index) => ({
        criteria: {
          providerTypeCodes: providerTypes,
          specialtyCategoryList: own ?? [code],
          taxonomyList: own ? [code] : [],
        },
        score: 1 - index / 20,
        text: name,
        type: providerTypes.includes(ProviderTypeCode.PHARMACY)
          ? SuggestionItemType.RETAIL_PHARMACY
          : SuggestionItemType.SPECIALTY,
      })),
      ...procedures.map(({ category, code, name }, index) => ({
        criteria: { procedure: { name } },
        metaData: { providerCategoryCode: category },
        procedureCode: code,
        score: 0.8 - index / 20,
        text: name,
        type: SuggestionItemType.TREATMENT_CATEGORY_CODE,
      })),
    ],
  };
}

function assistance(call: Call): AssistanceResponse {
  return {
    terms: wordsOf(termOf(call)).map((word) => ({
      text: word,
      type: specialtiesLike(call, word).length > 0 ? AssistanceType.SPECIALTY : AssistanceType.CONDITION,
    })),
  };
}

function lookUp(call: Call): LookupSearchResponse {
  const wanted = termOf(call);
  const { location } = call.parse(z.looseObject({ location: place.nullish() }));
  return {
    metadata: metadataLike(call, wanted),
    providers: providersLike(call, wanted, pointOf(call, location ?? {})).map(({ address, provider }) => ({
      address,
      id: provider.id,
      providerName: provider.name,
      titleList: titlesOf(provider),
      typeCodes: [kinds[provider.kind].type],
    })),
    smartSearch: smartSearch(call, wanted),
  };
}

export const lookupOperations = {
  GET_CARE_ASSISTANCE: assistance,
  GET_CARE_SUGGESTIONS: suggestionsFor,
  LOOKUP_CARE: lookUp,
  LOOKUP_CARE_PROCEDURES: (call: Call) => {
    const wanted = termOf(call);
    const procedures = proceduresFor(call.say);
    return {
      cptCodes: medicalCodes.flatMap(([medicalCd, code]) => {
        const name = procedures.find((procedure) => procedure.code === code)?.name;
        const fits = name && (medicalCd.startsWith(wanted) || matchesSearch(name, wanted));
        return fits ? { medicalCd, medicalTypeCd: 'CPT', searchDesc: name } : [];
      }),
    };
  },
  LOOKUP_CARE_PROVIDERS: lookUpProviders,
  LOOKUP_CARE_PROVIDERS_METADATA: (call: Call) => metadataLike(call, termOf(call)),
  LOOKUP_CARE_SMART_SEARCH: (call: Call) => smartSearch(call, termOf(call)),
  SEARCH_CARE_PROVIDER_FEATURES: searchFeatures,
  VALIDATE_CARE_TAXONOMY_CODES: (call: Call) => {
    const { codes } = call.parse(z.object({ codes: z.array(z.string()) }));
    const known = Object.values(kinds).filter(({ taxonomy }) => codes.includes(taxonomy));
    return {
      provTypes: [...new Set(known.map(({ type }) => type))],
      specialtyCategories: [
        ...new Set([...known.map(({ category }) => category), ...codes.filter((code) => code in categories)]),
      ],
      taxonomies: known.map(({ taxonomy }) => taxonomy),
    };
  },
};
