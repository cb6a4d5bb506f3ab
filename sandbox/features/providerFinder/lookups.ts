/*
 * Answers what the finder asks while a member types: matching providers, procedures, specialties,
 * medical codes and provider traits. The handlers read the typed term and, where distance counts,
 * a place from the call, then filter the directory or the lists for the member's language.
 * Provider searches share providersLike, so they have the same matching, order and limit, and
 * differ in the shape of the answer. Nothing is kept between calls.
 */
import { z } from 'zod';

import type {
  LookupAddress,
  LookupMetadataResponse,
  LookupProvidersResponse,
  LookupSearchResponse,
  LookupSpecialty,
  ProviderFeaturesResponse,
  SmartSearchResponse,
} from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { directoryFor } from './directory/directory';
import { milesBetween, type Point } from './directory/geo';
import { categories, kinds } from './directory/kinds';
import type { DirectoryProvider } from './directory/types';
import { fitsTyped } from './everydayWords';
import { medicalCodes, proceduresFor, toWireProcedure, wordsOfProcedure } from './procedures';
import { licenseOf, npiOf } from './records';
import { place, pointOf, termOf, text, texts } from './request';
import { emergencySpecialty, specialtiesFor } from './specialties';
import { traitOptions } from './traits';

/**
 * Applied after sorting by distance, so the cut drops the farthest providers and not arbitrary
 * ones.
 */
const MOST_PROVIDERS = 25;

/**
 * Only the first office counts. Without a town there is no distance and the second address line is
 * empty; the -1 defaults merely keep the coordinates printable. The distance is a string with two
 * decimals, so 3.14159 miles becomes 3.14.
 */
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
  // A blank term finds nobody, where it could otherwise bring up the nearest 25 of the whole
  // directory.
  if (wanted.trim() === '') return [];
  // Offices without a town are filtered out first, which gives every remaining address a distance
  // and keeps NaN out of the sort. A name goes through fitsTyped, but a license or NPI has to
  // equal the whole term, with the term put in upper case.
  return [...directoryFor(call.account).values()]
    .filter(
      (provider) =>
        provider.offices[0].town &&
        (fitsTyped(provider.name, wanted) || [licenseOf(provider), npiOf(provider)].includes(wanted.toUpperCase())),
    )
    .map((provider) => ({ address: addressOf(provider, from), provider }))
    .sort((a, b) => Number(a.address.distance) - Number(b.address.distance))
    .slice(0, MOST_PROVIDERS);
}

/**
 * A kind may have no title, one title or a list of them; flattening turns these into an empty
 * list, a list of one and the list itself.
 */
const titlesOf = ({ kind }: DirectoryProvider) => [kinds[kind].title ?? []].flat();

const lookupBody = place.extend({ lookupQuery: text, providerName: text, searchText: text, typeCodes: texts });

function lookUpProviders(call: Call): LookupProvidersResponse {
  const body = call.parse(lookupBody);
  // The three fields are alternatives for the same term, with providerName first. The ?? operator
  // moves on for null and undefined alone.
  const found = providersLike(
    call,
    body.providerName ?? body.searchText ?? body.lookupQuery ?? '',
    pointOf(call, body),
  );
  // The filter by type works on the list that providersLike has already cut to 25. An absent or
  // empty typeCodes lets every provider through.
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
  // The place to measure from is read from inside searchCriteria here, while lookUpProviders finds
  // it at the top level of the body.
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
  const fitting = ({ name }: { name: string }) => fitsTyped(name, wanted);
  return {
    areaOfExpertises: traitOptions('areasOfExpertise', say).filter(fitting),
    officeServices: traitOptions('officeServices', say).filter(fitting),
  };
}

/**
 * The match runs over each entry's words, not just its name, and the answer carries the specialty
 * without those words.
 */
const specialtiesLike = ({ say }: Call, wanted: string): LookupSpecialty[] =>
  specialtiesFor(say)
    .filter(({ words }) => fitsTyped(words, wanted))
    .map(({ specialty }) => specialty);

/**
 * A term that emergencySpecialty recognizes takes over the answer: that specialty stands alone and
 * the procedures are empty. Otherwise both lists are matched against the term. The request id is
 * the term in lower case with each run of other characters turned into one hyphen, so "Knee pain!"
 * gives smart-knee-pain-.
 */
function smartSearch(call: Call, wanted: string): SmartSearchResponse {
  const { account, say } = call;
  const hospital = emergencySpecialty(wanted, say);
  return {
    procedures: proceduresFor(say)
      .filter((procedure) => !hospital && fitsTyped(wordsOfProcedure(procedure), wanted))
      .map(toWireProcedure),
    smartSearchRequestId: `smart-${wanted.toLowerCase().replace(/\W+/g, '-')}`,
    specialties: hospital ? [hospital] : specialtiesLike(call, wanted),
    transportationLocation: [account.address.state],
  };
}

/**
 * Joins the three kinds of lookup for one term. Without a location, pointOf gets an empty object
 * and decides the starting point from the call.
 */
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
  LOOKUP_CARE: lookUp,
  LOOKUP_CARE_PROCEDURES: (call: Call) => {
    const wanted = termOf(call);
    const procedures = proceduresFor(call.say);
    return {
      cptCodes: medicalCodes.flatMap(([medicalCd, code]) => {
        const procedure = procedures.find((each) => each.code === code);
        // A medical code fits by its beginning and a procedure by its words, so typing the first
        // digits or the name both work. An empty term is the beginning of every code.
        const fits = procedure && (medicalCd.startsWith(wanted) || fitsTyped(wordsOfProcedure(procedure), wanted));
        return fits ? { medicalCd, medicalTypeCd: 'CPT', searchDesc: procedure.name } : [];
      }),
    };
  },
  LOOKUP_CARE_PROVIDERS: lookUpProviders,
  LOOKUP_CARE_PROVIDERS_METADATA: (call: Call) => metadataLike(call, termOf(call)),
  LOOKUP_CARE_SMART_SEARCH: (call: Call) => smartSearch(call, termOf(call)),
  SEARCH_CARE_PROVIDER_FEATURES: searchFeatures,
  // The codes may mix taxonomies and specialty categories. Taxonomies are looked up among the
  // kinds and bring their type and category along, while a category code is added as it is but
  // brings no provider type. The sets remove repeats when several kinds share a type or category,
  // and an unknown code is left out without an error.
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
