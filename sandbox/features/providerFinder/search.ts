/*
 * Answers provider searches by sifting the directory in two stages, first by what the search is
 * about and then by the filters chosen, within a radius that grows until somebody is found. The
 * two stages stay apart because the filter choices on offer are worked out from the first stage
 * with one filter lifted at a time. A search that still finds nobody is tried again without its
 * subspecialties. The result is narrowed to a medical group where one applies, sorted, cut into a
 * page and turned into wire records, with costs added for a procedure. Filter and count requests
 * run the same search, so their results agree with the list.
 */
import { z } from 'zod';

import { ProviderFinder } from '@core/models';
import type { SearchResponse, VisibilityRule, WireProvider } from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { directoryFor } from './directory/directory';
import { milesBetween, type Point } from './directory/geo';
import { kinds } from './directory/kinds';
import type { DirectoryProvider } from './directory/types';
import { fitsTyped } from './everydayWords';
import { type FilterKey, filtersOf, fitsFilters } from './filters';
import { medicalGroupOf, onsiteClinics } from './plans';
import { costInfoOf, medicalCodes, type Procedure, proceduresFor, treatmentCostOf } from './procedures';
import { isVirtual, npiOf, providerFlagsOf, takesNewPatients, toWireProvider } from './records';
import { patientOf, place, pointOf, text, texts } from './request';

const { NetworkCoverageType, NetworkStatusCodes, ProviderFlag, RuleCode, RuleFieldName, SearchSort } = ProviderFinder;

const DEFAULT_DISTANCE = 20;
/**
 * Must stay in ascending order, since findNear stops at the first distance that finds somebody.
 * The last entry matches the 100 that findNear reports when nobody is found.
 */
const WIDER_DISTANCES = [30, 50, 75, 100];
const PAGE_SIZE = 20;

const code = z.looseObject({ code: text }).nullish();

/**
 * Loose objects keep keys that are not declared here. isLeftByFilters relies on that: it picks up
 * every array under searchCriteria, so a filter can arrive without being named in this schema.
 */
const searchBody = z.looseObject({
  eycProcedureCriteria: z.looseObject({ procedureCode: text }).nullish(),
  location: place.nullish(),
  medicalCodeCriteria: code,
  miscFilter: z
    .looseObject({
      corventas: texts,
      providerFlags: z.array(z.enum(ProviderFlag)).nullish(),
      recognitionV2: z.looseObject({ recognitionCodes: texts }).nullish(),
    })
    .nullish(),
  pageNumber: z.number().nullish(),
  pageSize: z.number().nullish(),
  procedureCodeCriteria: code,
  searchCriteria: z
    .looseObject({
      ableToServeAsPcp: z.boolean().nullish(),
      acceptingNewPatients: z.boolean().nullish(),
      hospitalAffiliationId: text,
      includeVirtualProviders: z.boolean().nullish(),
      licenseNumber: text,
      npi: text,
      onlineScheduling: z.boolean().nullish(),
      pcpId: text,
      physicianAssociationId: text,
      planCareTypes: texts,
      primeGroupId: text,
      providerName: text,
      specialtyCategoryCodes: texts,
      taxonomyCodes: texts,
    })
    .nullish(),
  sortBy: text,
});

type Body = z.infer<typeof searchBody>;
type Criteria = NonNullable<Body['searchCriteria']>;

/**
 * The first code present wins: the cost criteria, then the procedure code, then the procedure to
 * which a medical code is mapped. A code that matches no procedure gives undefined, just as a
 * search without a code does; isMeant tells the two apart by looking at the criteria themselves.
 */
function procedureOf(body: Body, say: Call['say']): Procedure | undefined {
  const { eycProcedureCriteria, medicalCodeCriteria, procedureCodeCriteria } = body;
  const billed = medicalCodes.find(([medicalCode]) => medicalCode === medicalCodeCriteria?.code)?.[1];
  const wanted = eycProcedureCriteria?.procedureCode ?? procedureCodeCriteria?.code ?? billed;
  return proceduresFor(say).find((procedure) => procedure.code === wanted);
}

/**
 * False asks for nothing, just like null: acceptingNewPatients: false lets everybody through, not
 * only those who take no new patients.
 */
const isTrue = (wanted: boolean | null | undefined, holds: boolean) => !wanted || holds;
/**
 * An absent or empty value sets no condition, and the test is then not run at all, which spares
 * isMeant from building wire records without need.
 */
const isGiven = (wanted: string | null | undefined, holds: (value: string) => boolean) => !wanted || holds(wanted);

/** The part of a search that decides what it is about; the filters then narrow what was found. */
function isMeant(call: Call, provider: DirectoryProvider, body: Body, procedure?: Procedure): boolean {
  const { ableToServeAsPcp, includeVirtualProviders, licenseNumber, npi, pcpId, planCareTypes, providerName } =
    body.searchCriteria ?? {};
  const isOutside = provider.network === NetworkStatusCodes.TP_OUTNETWORK;
  // A providerFlags list, even an empty one, settles this with true or false.
  // includeVirtualProviders counts only when the list is absent or null, because ?? passes over
  // nothing else.
  const wantsVirtual = body.miscFilter?.providerFlags?.includes(ProviderFlag.VIRTUAL_PROVIDER);
  // Holds the criteria object, not the procedure found. If its code is unknown, the object is
  // still there while procedure is undefined, so nobody matches instead of everybody.
  const wantsProcedure = body.eycProcedureCriteria ?? body.medicalCodeCriteria ?? body.procedureCodeCriteria;
  return (
    (!isOutside || Boolean(planCareTypes?.includes(NetworkCoverageType.OUT_NETWORK))) &&
    (!isVirtual(provider) || Boolean(wantsVirtual ?? includeVirtualProviders)) &&
    (!wantsProcedure || Boolean(procedure?.kinds.includes(provider.kind))) &&
    isTrue(ableToServeAsPcp, Boolean(kinds[provider.kind].pcp)) &&
    isGiven(providerName, (wanted) => fitsTyped(provider.name, wanted)) &&
    isGiven(npi, (value) => npiOf(provider) === value) &&
    isGiven(pcpId ?? licenseNumber, (value) => {
      // The ids are made only in the wire record, so it has to be built for the comparison. A
      // match on the ending is enough: "456" finds an id that ends in 456.
      const { licenseList, pcpIds } = toWireProvider(call, provider);
      return [...(pcpIds ?? []), ...(licenseList ?? [])].some((own) => own.endsWith(value));
    })
  );
}

function isLeftByFilters(call: Call, provider: DirectoryProvider, { miscFilter, searchCriteria }: Body): boolean {
  const { acceptingNewPatients, hospitalAffiliationId, onlineScheduling, physicianAssociationId } =
    searchCriteria ?? {};
  const flags = providerFlagsOf(provider);
  // Later keys win over the arrays copied from searchCriteria. planCareTypes is emptied because
  // isMeant deals with it, and an entry of corventas is cut at its first underscore, so "A1_B2" is
  // compared as "A1".
  const codes = {
    ...Object.fromEntries(
      Object.entries(searchCriteria ?? {}).flatMap(([key, value]) =>
        Array.isArray(value) ? [[key, value.map(String)]] : [],
      ),
    ),
    corventaCodes: miscFilter?.corventas?.map((entry) => entry.split('_')[0] ?? '') ?? [],
    planCareTypes: [],
    recognitionCodes: miscFilter?.recognitionV2?.recognitionCodes ?? [],
  };
  // Flags add up: a provider must have every one that was chosen, and an empty list excludes
  // nobody.
  return (
    (miscFilter?.providerFlags ?? []).every((flag) => flags.includes(flag)) &&
    isTrue(acceptingNewPatients, takesNewPatients(provider)) &&
    isTrue(onlineScheduling, flags.includes(ProviderFlag.ONLINE_SCHEDULING)) &&
    isGiven(hospitalAffiliationId, (id) => provider.hospitalId === id) &&
    isGiven(physicianAssociationId, (id) => provider.practiceId === id) &&
    fitsFilters(provider, codes, call.say)
  );
}

/**
 * Measures to the first office only. Without coordinates the distance is 0, which keeps such a
 * provider within any radius of zero or more and sorts it to the front.
 */
const distanceTo = (from: Point, { offices: [office] }: DirectoryProvider) =>
  office.latitude === undefined || office.longitude === undefined
    ? 0
    : milesBetween(from, { latitude: office.latitude, longitude: office.longitude });

/** The fields of a request that hold a filter's choices, where the filter has another name. */
const MISC_FIELDS: Partial<Record<FilterKey, string>> = {
  corventaCodes: 'corventas',
  keyRecognitionCodes: 'recognitionV2',
  profile: 'providerFlags',
  recognitionCodes: 'recognitionV2',
};

/**
 * Gives a copy of the request with one filter's choices cleared and the others kept; the original
 * is untouched. Both places are cleared, since a filter's choices may sit in either, and
 * MISC_FIELDS supplies the name where it differs.
 */
const without = ({ miscFilter, searchCriteria, ...body }: Body, filter: FilterKey): Body => ({
  ...body,
  miscFilter: miscFilter && { ...miscFilter, [MISC_FIELDS[filter] ?? filter]: undefined },
  searchCriteria: searchCriteria && { ...searchCriteria, [filter]: undefined },
});

interface Found {
  /**
   * Set when the search went beyond the distance asked for, or when find had to drop the
   * subspecialties.
   */
  increasedRadius?: number;
  /** Who would be left if a filter's own choices were taken back: what it can be changed to. */
  offeredBy: (filter: FilterKey) => DirectoryProvider[];
  providers: DirectoryProvider[];
}

/** Looks farther away as long as nothing is found. */
function findNear(call: Call, body: Body, from: Point): Found {
  const asked = body.location?.distance ?? DEFAULT_DISTANCE;
  const procedure = procedureOf(body, call.say);
  // Kept apart from the filtered list because offeredBy must be able to bring back providers whom
  // the current filters exclude.
  const meant = [...directoryFor(call.account).values()].filter((provider) => isMeant(call, provider, body, procedure));
  const fitting = meant.filter((provider) => isLeftByFilters(call, provider, body));

  // Asked for 40, it tries 40, 50, 75 and 100; asked for 120, only 120. The first radius with a
  // match ends the search, so results from a wider one are not mixed in.
  for (const distance of [asked, ...WIDER_DISTANCES.filter((wider) => wider > asked)]) {
    const providers = fitting.filter((provider) => distanceTo(from, provider) <= distance);
    if (providers.length === 0) continue;
    const near = meant.filter((provider) => distanceTo(from, provider) <= distance);
    return {
      increasedRadius: distance > asked ? distance : undefined,
      // Runs the filters again over everybody within the radius that succeeded, leaving out only
      // the choices of the filter in question. With two filters set, each one's options still
      // respect the other.
      offeredBy: (filter) => near.filter((provider) => isLeftByFilters(call, provider, without(body, filter))),
      providers,
    };
  }
  // Nobody within any radius tried. The 100 reports how far the search went, and is left out if
  // the request already asked for that much or more.
  return { increasedRadius: asked < 100 ? 100 : undefined, offeredBy: () => [], providers: [] };
}

const withoutSubspecialties = (criteria: Criteria | null | undefined) => ({ ...criteria, taxonomyCodes: undefined });

/**
 * Matches the group itself or a provider whose practice it is. If nobody found belongs to it, the
 * whole result stands instead of an empty list. offeredBy is passed on unchanged, so the filter
 * options still cover providers outside the group.
 */
function narrowToGroup(call: Call, found: Found, body: Body): Found {
  const group = medicalGroupOf(call);
  const chosen = body.searchCriteria?.primeGroupId ?? group?.id;
  // An empty id is the choice of no group in particular.
  if (!group || !chosen) return found;
  const inGroup = found.providers.filter(({ id, practiceId }) => id === chosen || practiceId === chosen);
  return inGroup.length > 0 ? { ...found, providers: inGroup } : found;
}

/** Everyone whom a search finds, nearest first. */
function find(call: Call, body: Body) {
  const from = pointOf(call, body.location ?? {});
  const rules: VisibilityRule[] = [{ code: RuleCode.SHOW, fieldList: [{ name: RuleFieldName.DISTANCE }] }];
  let found = findNear(call, body, from);
  // Reached only after every radius has failed with the subspecialties in place, so a distant
  // exact match is preferred to a near one of a broader kind.
  if (found.providers.length === 0 && body.searchCriteria?.taxonomyCodes?.length) {
    const wider = findNear(call, { ...body, searchCriteria: withoutSubspecialties(body.searchCriteria) }, from);
    if (wider.providers.length > 0) {
      // The radius is filled in even if it did not grow: a retry that succeeds within the default
      // distance reports 20, not undefined.
      found = { ...wider, increasedRadius: wider.increasedRadius ?? body.location?.distance ?? DEFAULT_DISTANCE };
      rules.push({
        code: RuleCode.IMPROVED_SEARCH_CRITERIA,
        fieldList: [{ name: RuleFieldName.REMOVED_SUBSPECIALTIES }],
      });
    }
  }
  // Group narrowing applies only to searches without a known procedure. isPrimeGroup then says
  // that the member has a group, not that the list was in fact narrowed to it.
  const isSpecialty = !procedureOf(body, call.say);
  const isPrimeGroup = isSpecialty && medicalGroupOf(call) !== undefined;
  const { increasedRadius, offeredBy, providers } = isPrimeGroup ? narrowToGroup(call, found, body) : found;
  const byDistance = (a: DirectoryProvider, b: DirectoryProvider) => distanceTo(from, a) - distanceTo(from, b);
  // The last digit of the number serves as the match score, highest first: 27 comes before 13 (7
  // against 3) however far away it is. Equal digits give 0, and the distance decides.
  const byMatch = (a: DirectoryProvider, b: DirectoryProvider) => (b.number % 10) - (a.number % 10) || byDistance(a, b);
  // Sorts in place, which is harmless to the directory because the list was made by filter. It has
  // to happen before the page is cut.
  providers.sort(body.sortBy === SearchSort.PersonalizedMatch ? byMatch : byDistance);
  return { from, increasedRadius, isPrimeGroup, offeredBy, providers, rules };
}

type AddCosts = (wire: WireProvider, provider: DirectoryProvider, procedure: Procedure) => WireProvider;

/**
 * Restates the provider's own address in the shape that cost results use, with coordinates as
 * numbers, and lists it as the one place for the procedure.
 */
const surgeryPlaces = (wire: WireProvider) => {
  const { addressId, addressOne, city, latitude, longitude, postalCode, state } = wire.location.address;
  const address = {
    addressId,
    city,
    latitude: Number(latitude),
    longitude: Number(longitude),
    state,
    streetAddress1: addressOne,
    zipCode: postalCode,
  };
  return [{ address, id: addressId, providerName: wire.providerName }];
};

const withTreatmentCost: AddCosts = (wire, provider, procedure) => ({
  ...wire,
  eycAffliation: { affiliationList: surgeryPlaces(wire) },
  eycCostInfo: treatmentCostOf(procedure, provider),
});

/**
 * Carries the same kind of data as withTreatmentCost but under other field names, so the two
 * cannot be swapped between operations.
 */
const withProcedureCost: AddCosts = (wire, provider, procedure) => ({
  ...wire,
  affiliationList: surgeryPlaces(wire),
  costInfo: costInfoOf(procedure, provider),
});

/**
 * Makes a search operation out of a way to add costs; the default returns the wire record as it
 * is. The costs are added only if the request names a known procedure.
 */
const searchWith =
  (addCosts: AddCosts = (wire) => wire) =>
  (call: Call): SearchResponse => {
    const body = call.parse(searchBody);
    // Called for its check of the people whom the body names; the person it returns is not needed
    // here.
    patientOf(call);
    const { from, increasedRadius, isPrimeGroup, offeredBy, providers, rules } = find(call, body);
    const procedure = procedureOf(body, call.say);
    const pageNumber = body.pageNumber ?? 1;
    const pageSize = body.pageSize ?? PAGE_SIZE;
    // Pages count from 1: page 2 of 20 takes entries 20 to 39. A page past the end is empty, while
    // totalRecords still counts everybody found.
    const page = providers.slice((pageNumber - 1) * pageSize, pageNumber * pageSize);
    return {
      filters: filtersOf(offeredBy, call.say),
      increasedRadius,
      isPrimeGroupSearchResponse: isPrimeGroup,
      onsiteClinicList: onsiteClinics(call),
      pageNumber,
      pageSize,
      providerList: page.map((provider) => {
        const wire = toWireProvider(call, provider, from);
        return procedure ? addCosts(wire, provider, procedure) : wire;
      }),
      ruleList: rules,
      sortOptions: Object.values(SearchSort),
      totalRecords: providers.length,
    };
  };

/**
 * Runs the full search, since the options depend on the radius at which somebody was found.
 */
const filters = (call: Call) => ({ filters: filtersOf(find(call, call.parse(searchBody)).offeredBy, call.say) });

export const searchOperations = {
  CHECK_CARE_SPECIALTY: (call: Call) => ({
    data: { totalRecords: find(call, call.parse(searchBody)).providers.length },
  }),
  GET_CARE_FILTERS: filters,
  GET_CARE_FILTERS_DYNAMIC: filters,
  SEARCH_CARE_CPT_MEDICAL: searchWith(withProcedureCost),
  SEARCH_CARE_PROCEDURE_V1: searchWith(withProcedureCost),
  SEARCH_CARE_SPECIALTY_RX: searchWith(),
  SEARCH_CARE_SPECIALTY_V2: searchWith(),
  SEARCH_CARE_TCC_DENTAL: searchWith(withTreatmentCost),
  SEARCH_CARE_TCC_MEDICAL: searchWith(withTreatmentCost),
};
