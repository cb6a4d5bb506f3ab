/*
 * Reads the loose parameters of a link into typed search terms. Small helpers first reduce each
 * value, which may be a text, a list or something else, to one text, a list or a yes or no.
 * readSearchLink then gathers the criteria, codes, place and ids, and works out from them whether
 * the link asks for a search at all.
 */
import { isOfEnumType, ProviderFinder } from '@core/models';

import type { SearchDeeplinkParams } from '../navigation/routes';
import type { SearchCriteria } from '../services/types';

const { ProviderFlag, ProviderTypeCode } = ProviderFinder;

/** A value comes as text, or as it was when another feature made the link. */
type LinkValue = SearchDeeplinkParams[keyof SearchDeeplinkParams];

/**
 * Splits at commas and bars and drops empty entries: "H,U|P" gives H, U and P.
 */
const listOf = (value: LinkValue): string[] =>
  [value ?? []].flat().flatMap((entry) => String(entry).split(/[,|]/).filter(Boolean));
/**
 * The first entry counts, and an empty text is the same as no value.
 */
const given = (value: LinkValue) => [value ?? []].flat().map(String)[0] || undefined;
/**
 * A boolean true passes as well, since it becomes the text "true" first.
 */
const isOn = (value: LinkValue) => ['true', 'T'].includes(given(value) ?? '');
/**
 * An empty list would count as a given criterion when searches is worked out below.
 */
const unlessEmpty = (list: string[]) => (list.length > 0 ? list : undefined);

// Anyone can write a link, and notices of ours name the place.
const PLACE_NAME = /^[\p{L} .'’-]{2,40}$/u;
/**
 * Five digits, or nine with or without the hyphen.
 */
const ZIP_CODE = /^\d{5}(-?\d{4})?$/;
/**
 * Trims before matching. A text that does not fit the form as a whole is dropped, not shortened.
 */
const ifPlain = (form: RegExp, value: LinkValue) => given(value)?.trim().match(form)?.[0];

const PRIMARY_CARE_FILTER = 'PCP';

/** What a link asks for, in the finder's own terms. */
export function readSearchLink(link: SearchDeeplinkParams) {
  // A missing or unreadable number becomes NaN, which is falsy, so coordinates need both halves.
  const [latitude, longitude] = [Number(given(link.latitude)), Number(given(link.longitude))];
  const typeCodes = [...listOf(link.providerTypeCodes), ...listOf(link.providerTypeCode)];
  const isPrimaryCare = isOn(link.pcpOnly) || listOf(link.deeplinkFilters).includes(PRIMARY_CARE_FILTER);
  const isVirtual = isOn(link.virtualOnly);
  const criteria: SearchCriteria = {
    ...(isPrimaryCare && { ableToServeAsPcp: true }),
    genderCodes: unlessEmpty(listOf(link.gender)),
    languageCodes: unlessEmpty(listOf(link.languages)),
    ...(isVirtual && { miscFilter: { providerFlags: [ProviderFlag.VIRTUAL_PROVIDER] } }),
    npi: given(link.npi),
    pcpId: given(link.pcpId),
    providerName: given(link.providerName),
    providerTypeCodes: unlessEmpty(typeCodes.filter(isOfEnumType(ProviderTypeCode))),
  };
  const codes = {
    cptCode: given(link.cptCode),
    procedureCode: given(link.procedureCode),
    specialtyCode: given(link.specialtyCode),
    taxonomies: listOf(link.taxonomies),
  };
  const providerId = given(link.providerId) ?? given(link.recordId);
  // Holds the first id or code found. Only its presence matters.
  const isNamed = providerId ?? codes.cptCode ?? codes.procedureCode ?? codes.specialtyCode ?? codes.taxonomies[0];
  return {
    ...codes,
    addressId: given(link.addressId),
    coordinates: latitude && longitude ? { latitude, longitude } : undefined,
    criteria,
    isPrimaryCare,
    isVirtual,
    lookupQuery: given(link.lookupQuery),
    mbrUid: given(link.mbrUid),
    place: {
      city: ifPlain(PLACE_NAME, link.city),
      state: ifPlain(PLACE_NAME, link.state),
      zipCode: ifPlain(ZIP_CODE, link.zipCode),
    },
    providerId,
    query: given(link.query),
    /** Without it the link is about a place or a person alone. */
    searches: isNamed !== undefined || Object.values(criteria).some((value) => value !== undefined),
  };
}

export type SearchLink = ReturnType<typeof readSearchLink>;
