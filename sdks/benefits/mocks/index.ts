/*
 * Joins the builders of this folder to the endpoint names, for one invented member with one set of
 * spending figures. The holder is the common source: the ledger takes its people from it, and the
 * contract answers are built from it. Some endpoints get a fixed value and others a function that
 * builds the answer when it is called. Texts come out in English throughout.
 */
import { Benefits, Brand, MemberUnit } from '@core/models';
import { mockPdf, mocksOf } from '@core/service';

import type { benefitsEndpoints } from '../services/endpoints';
import { ApiResponseType, ResponseCode } from '../services/types';
import { type CatalogueService, medicalServices } from './catalog';
import { benefitDetail, benefitIndex, planBenefitDetails } from './coveredServices';
import { annualNotices, planDocuments, welcomeVideo } from './documents';
import { allExtras, contractExtras } from './extras';
import { nssBenefits, onboardingSummary, retireeBenefits } from './medicare';
import { eligibilityOf, employerContract, peopleOf, type PlanHolder, planYear, type Say } from './plan';
import { type Ledger, medicalProgress, pharmacyProgress, planLevels } from './progress';
import { keywordsFor, searchDetails, searchResults } from './search';
import { carveOut, exclusions, medicalSummary, pharmacySummary, supplementalHealth } from './summary';
import { visionBenefits, visionLimits } from './vision';

/**
 * Drops the Spanish text. A function with fewer parameters still fits the Say type.
 */
const say: Say = (english) => english;

/**
 * Having a dependent makes the enrollment a family one. The 1500 in the plan's name repeats the
 * deductible in the ledger by hand, so the two should be changed together.
 */
const holder: PlanHolder = {
  brand: Brand.QOV,
  dateOfBirth: '1984-03-12',
  dependents: [{ dateOfBirth: '1982-09-30', firstName: 'Daniel', lastName: 'Alvarez', mbrUid: 'c1002' }],
  firstName: 'Maria',
  groupId: 'G20418',
  hcid: 'QVA482910357',
  lastName: 'Alvarez',
  mbrUid: 'c1001',
  memberUnit: MemberUnit.LARGE_GROUP,
  planName: 'Choice PPO 1500',
};
/**
 * The limits here also feed the medical summary and both onboarding summaries, which keeps those
 * answers in step with the progress figures.
 */
const ledger: Ledger = {
  limits: { deductible: 1500, outOfPocket: 5000 },
  people: peopleOf(holder),
  // Gives the same amounts whoever is asked about. They stay below the limits, with 380 of the
  // deductible and 3432 of the out-of-pocket maximum still to go.
  spendingOf: () => ({ deductible: 1120, outOfPocket: 1568, paidByPlan: 525 }),
};
/**
 * Written out apart from the catalogue's entry of the same id. It has a single place, so its
 * detail shows one situation, and no sharedWith, so its limit of 30 visits names no partners.
 */
const therapy: CatalogueService = {
  copay: 35,
  group: 'Therapy Services',
  id: 'physical-therapy',
  name: 'Physical Therapy',
  outOfNetwork: 40,
  places: ['Office'],
  visits: { limit: 30, used: 12 },
};

export const benefitsMocks = mocksOf<typeof benefitsEndpoints>({
  both: { GET_WELCOME_VIDEO_URL: () => welcomeVideo('https://media.tavrin.example/onboarding/welcome.mp4') },
  commercial: {
    DOWNLOAD_PLAN_DOCUMENT: mockPdf,
    GET_ALL_ESSENTIAL_EXTRAS: () => allExtras(say),
    // Notices are for the coming year: called in 2030, this answers for 2031.
    GET_ANNUAL_NOTICE_OF_CHANGE_DOCUMENTS: () => annualNotices(String(planYear() + 1), say),
    // Here the contract is recast by eligibilityOf, which reduces each coverage to its product
    // codes and dates. The coverage period endpoint returns the same contract whole, with members
    // and plan names.
    GET_BENEFITS_ELIGIBILITY: () => eligibilityOf([employerContract(holder)]),
    GET_BENEFITS_FORMULARY: {
      formularyID: 'national-4',
      formularyURL: 'https://www.drug-list.example/national-drug-list',
    },
    GET_BENEFITS_PCP_DETAILS: { eligibility: [] },
    // The empty list is enough because this service shares its limit with none. Give it a
    // sharedWith and the catalogue has to be passed, or the partners won't be named.
    GET_BENEFIT_DETAIL: () => benefitDetail(therapy, [], say),
    GET_BENEFIT_ENABLE_STATUS: { selfConfirmationStatus: Benefits.SelfConfirmationStatus.NOT_INITIATED },
    GET_BENEFIT_INDEX: () => benefitIndex(medicalServices(say)),
    GET_BENEFIT_NSS: () => nssBenefits(say),
    GET_BENEFIT_PLAN_PROGRESS: () => medicalProgress(ledger, say),
    GET_BENEFIT_SUMMARY: () => medicalSummary(ledger.limits, say),
    GET_CARVE_OUT_VENDOR_DETAILS: () => carveOut('Northgate Rx', holder.groupId, null, say),
    GET_CONTRACT_ESSENTIAL_EXTRAS: contractExtras,
    GET_COVERAGE_PERIOD: () => ({ eligibility: [employerContract(holder)] }),
    GET_EXCLUDED_BENEFITS: () => exclusions(false, say),
    // The flag adds the essential extras to the programs. The other onboarding endpoint passes
    // false and lists home delivery alone.
    GET_MEDICARE_ONBOARDING_BENEFITS_SUMMARY: () => onboardingSummary(ledger.limits, true, say),
    GET_NLP_BENEFIT_DETAILS: () => searchDetails(therapy, say),
    GET_NLP_BENEFIT_KEYWORDS: () => ({ benefitsKeywords: keywordsFor('therapy', say) }),
    GET_NLP_BENEFIT_SUMMARY: () => searchResults('therapy', say),
    // Built from the same ledger by the same function as the plan progress above, so both
    // endpoints report equal figures.
    GET_NSS_PLAN_PROGRESS: () => medicalProgress(ledger, say),
    GET_ONBOARDING_BENEFIT_SUMMARY: () => onboardingSummary(ledger.limits, false, say),
    GET_PHARMACY_BENEFIT_SUMMARY: () => pharmacySummary(say),
    GET_PHARMACY_PLAN_PROGRESS: () => pharmacyProgress(ledger, say),
    GET_PLAN_BENEFIT_DETAILS: () => planBenefitDetails(say),
    GET_PLAN_DOCUMENTS: () => planDocuments(Benefits.CoverageTypeCode.MEDICAL, say),
    GET_PLAN_LEVEL_INFORMATION: () => planLevels(ledger, say),
    GET_RETIREE_BENEFIT_DETAILS: () => retireeBenefits('', say),
    GET_RETIREE_KEYWORD_SUGGESTIONS: () => keywordsFor('therapy', say),
    GET_SELECTED_ESSENTIAL_EXTRAS: { Selections: [] },
    GET_SUPPLEMENTAL_BENEFIT_DETAILS: () => supplementalHealth(say),
    GET_VISION_BENEFIT_DETAIL: () => visionBenefits(say),
    GET_VISION_SERVICE_LIMITS: () => visionLimits(['frames'], say),
    INSERT_ESSENTIAL_EXTRAS: {
      InsertMemberEveryDayEssentialDetailsResult: { Code: ResponseCode.SUCCESS_CODE, Type: ApiResponseType.SUCCESS },
    },
    SUBMIT_SELF_CONFIRMATION: { caseCount: 1 },
  },
});
