/*
 * Answers the benefit index, detail and search calls. `servicesOf` picks the dental or the medical
 * catalogue by the plan type in the request, and `serviceOf` finds one entry there and adds the
 * visits already used, counted from claims. A search lists medical services only, while opening a
 * result goes through `serviceOf` like any other detail.
 */
import { Benefits } from '@core/models';
import { type CatalogueService, dentalServices, medicalServices } from '@sdks/benefits/mocks/catalog';
import { benefitDetail, benefitIndex } from '@sdks/benefits/mocks/coveredServices';
import { nssBenefits, retireeBenefits } from '@sdks/benefits/mocks/medicare';
import { keywordsFor, searchDetails, searchResults } from '@sdks/benefits/mocks/search';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { claimsFor, countsThisYear } from '../claims/claimRecords';

export const isDental = ({ params }: Call) => params.planType === Benefits.CoverageTypeCode.DENTAL;

/** After the deductible, Medicare and its supplement pay all that they cover, to any doctor. */
const inFull = (service: CatalogueService): CatalogueService =>
  service.copay === undefined && service.coinsurance === undefined
    ? service
    : {
        ...service,
        coinsurance: 0,
        copay: undefined,
        isAfterDeductible: service.coinsurance !== 0,
        outOfNetwork: 0,
        tiers: undefined,
      };

/**
 * For a supplement, a service with a copay of 30 turns into coinsurance of 0 after the deductible.
 * One whose coinsurance was already 0 stays free of the deductible, and one with neither figure is
 * left alone.
 */
export function medicalServicesFor({ account, say }: Pick<Call, 'account' | 'say'>): CatalogueService[] {
  const services = medicalServices(say);
  return account.traits.includes('medicareSupplement') ? services.map(inFull) : services;
}

const servicesOf = (call: Call) => (isDental(call) ? dentalServices(call.say) : medicalServicesFor(call));

/**
 * The id is sought only in the catalogue that fits the plan type, so an id from the other one ends
 * in a 404.
 */
function serviceOf(call: Call, id: string | undefined) {
  const service = servicesOf(call).find((candidate) => candidate.id === id);
  if (!service) throw new HttpError(404, 'No such benefit.');
  return { ...service, visits: visitsOf(call, service) };
}

/** How many of the year's visits someone has had, as their claims say. */
function visitsOf(call: Call, { id, visits }: CatalogueService) {
  // A service without a visit limit has nothing to count, so its claims aren't looked up.
  if (!visits) return undefined;
  const { selectedMbrUid } = call.params;
  const patient = selectedMbrUid ? call.personOnPlan(selectedMbrUid) : call.person;
  // `sharedWith` replaces the service's own id, so when it is given, only claims for the services
  // it names draw on the limit.
  const had = claimsFor(call.account, patient, ...(visits.sharedWith ?? [id])).filter(countsThisYear).length;
  // Caps the count, so that 23 visits against a limit of 20 read as 20 used and not as a negative
  // remainder.
  return { ...visits, used: Math.min(had, visits.limit) };
}

export const serviceOperations = {
  GET_BENEFIT_INDEX: (call: Call) => benefitIndex(servicesOf(call)),
  GET_BENEFIT_DETAIL: (call: Call) => benefitDetail(serviceOf(call, call.params.benefitId), servicesOf(call), call.say),
  GET_BENEFIT_NSS: ({ say }: Call) => nssBenefits(say),
  GET_RETIREE_BENEFIT_DETAILS: ({ params, say }: Call) => retireeBenefits(params.keyword ?? '', say),
  GET_RETIREE_KEYWORD_SUGGESTIONS: ({ params, say }: Call) => keywordsFor(params.keyword ?? '', say),
  GET_NLP_BENEFIT_KEYWORDS: ({ params, say }: Call) => ({
    benefitsKeywords: keywordsFor(params.searchKeyword ?? '', say),
  }),
  GET_NLP_BENEFIT_SUMMARY: (call: Call) =>
    searchResults(call.params.inquiryKeyword ?? '', call.say, medicalServicesFor(call)),
  GET_NLP_BENEFIT_DETAILS: (call: Call) => searchDetails(serviceOf(call, call.params.benefitSysId), call.say),
};
