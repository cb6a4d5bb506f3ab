/*
 * Answers the calls about what a plan pays, how far a household is toward its limits, and who runs
 * the parts that are carved out. `ledgerOf` is the shared step for progress: it checks the
 * coverage, then gathers the limits, the people and a way to look up spending. Some handlers that
 * need no ledger call `coverageOf` or `contractOf` themselves before they answer.
 */
import { z } from 'zod';

import { planBenefitDetails } from '@sdks/benefits/mocks/coveredServices';
import {
  dentalProgress,
  type Ledger,
  medicalProgress,
  pharmacyProgress,
  planLevels,
} from '@sdks/benefits/mocks/progress';
import {
  carveOut,
  dentalSummary,
  exclusions,
  medicalSummary,
  pharmacySummary,
  supplementalHealth,
} from '@sdks/benefits/mocks/summary';
import { visionBenefits, visionLimits, type VisionService } from '@sdks/benefits/mocks/vision';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { household } from '../../members';
import { claimsFor, countsThisYear, spendingOf } from '../claims/claimRecords';
import { CHILDREN_ONLY_VISION, contractOf, coverageOf, isMedicareAdvantage, limitsOf } from './contracts';
import { isDental, medicalServicesFor } from './services';

const VISION_SERVICES: VisionService[] = ['exam', 'frames'];

export const outsideAddress = ({ url }: Call, address: string) => `${url.origin}/web/${address}`;

/**
 * Undefined means that nobody was selected, and callers treat that differently: the ledger passes
 * it on, while the vision limits fall back to the account holder.
 */
const selectedOf = (call: Call) =>
  call.params.selectedMbrUid ? call.personOnPlan(call.params.selectedMbrUid) : undefined;

function ledgerOf(call: Call): Ledger {
  // Called for its 403 alone: without it, a key that isn't the member's would still get figures.
  coverageOf(call);
  const { account } = call;
  return {
    isMedicare: isMedicareAdvantage(account),
    limits: limitsOf(account),
    people: household(account),
    selectedMbrUid: selectedOf(call)?.mbrUid,
    // Passed as a function bound to this account, so the progress builders can ask for whichever
    // person and area they need.
    spendingOf: (mbrUid, area) => spendingOf(account, mbrUid, area),
  };
}

export const summaryOperations = {
  GET_BENEFIT_SUMMARY: (call: Call) =>
    isDental(call)
      ? dentalSummary(call.say)
      : {
          ...medicalSummary(ledgerOf(call).limits, call.say, medicalServicesFor(call)),
          isValueBasedProvider: call.account.traits.includes('carveOuts'),
        },
  GET_PHARMACY_BENEFIT_SUMMARY: ({ say }: Call) => pharmacySummary(say),
  GET_EXCLUDED_BENEFITS: (call: Call) => exclusions(isDental(call), call.say),
  GET_PLAN_BENEFIT_DETAILS: (call: Call) => {
    // The key is in the body here, not in the route, so it is passed explicitly. The coverage
    // itself isn't used.
    coverageOf(call, call.parse(z.object({ coverageKey: z.string() })).coverageKey);
    return planBenefitDetails(call.say, medicalServicesFor(call));
  },
  GET_BENEFITS_FORMULARY: (call: Call) => ({
    formularyID: 'national-4',
    formularyURL: outsideAddress(call, 'www.drug-list.example/national-drug-list'),
  }),
  GET_CARVE_OUT_VENDOR_DETAILS: (call: Call) =>
    call.params.coverageType === 'Pharmacy'
      ? carveOut('Northgate Rx', call.account.groupId, null, call.say)
      : carveOut(
          'Lumen Benefits',
          call.account.groupId,
          outsideAddress(call, 'www.lumen-benefits.example/members'),
          call.say,
        ),
  GET_SUPPLEMENTAL_BENEFIT_DETAILS: (call: Call) => {
    contractOf(call, call.parse(z.object({ contractUid: z.string() })).contractUid);
    return supplementalHealth(call.say);
  },
  GET_VISION_BENEFIT_DETAIL: (call: Call) => {
    // With nobody selected the relationship is undefined, so a children's plan is refused then
    // too. Other vision plans skip the second test.
    if (
      coverageOf(call, call.params.selectedCovKey).productId === CHILDREN_ONLY_VISION &&
      selectedOf(call)?.relationship !== 'child'
    ) {
      throw new HttpError(400, { code: 'PEDIATRIC_PLAN_ADULT_MEMBER' });
    }
    return visionBenefits(call.say);
  },
  // Keeps the services that have a claim this year: someone with an exam but no frames passes on
  // `exam` alone.
  GET_VISION_SERVICE_LIMITS: (call: Call) =>
    visionLimits(
      VISION_SERVICES.filter((service) =>
        claimsFor(call.account, selectedOf(call) ?? call.account, service).some(countsThisYear),
      ),
      call.say,
    ),

  // Only an exact Y picks dental; a missing value or any other gives medical.
  GET_BENEFIT_PLAN_PROGRESS: (call: Call) =>
    (call.params.isDDS === 'Y' ? dentalProgress : medicalProgress)(ledgerOf(call), call.say),
  GET_NSS_PLAN_PROGRESS: (call: Call) => medicalProgress(ledgerOf(call), call.say),
  GET_PHARMACY_PLAN_PROGRESS: (call: Call) => pharmacyProgress(ledgerOf(call), call.say),
  GET_PLAN_LEVEL_INFORMATION: (call: Call) => planLevels(ledgerOf(call), call.say),
};
