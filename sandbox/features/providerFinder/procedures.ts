/*
 * Prices treatments and splits each bill between member and plan. The benefits catalog supplies
 * names and cost shares, a table here adds average costs and the kinds of provider, and three
 * surgeries are appended that are defined only here. Estimates then scale the average by a factor
 * taken from the provider's number, so the same provider gives the same price every time. The
 * search words are built once at load, in both languages, and looked up by treatment code.
 */
import { ProviderFinder } from '@core/models';
import { dentalServices, medicalServices } from '@sdks/benefits/mocks/catalog';
import type { CostInfo, EycCostInfo, WireProcedure } from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import type { KindName } from './directory/kinds';
import type { DirectoryProvider } from './directory/types';
import { allWordsFor } from './everydayWords';

const { ProcedureProviderCategoryCode: Category } = ProviderFinder;

type Say = Call['say'];

/**
 * What a treatment costs and who performs it, apart from what a member's plan pays of it.
 */
interface Pricing {
  category: ProviderFinder.ProcedureProviderCategoryCode;
  /** In dollars, at an average provider. */
  cost: number;
  /**
   * Names from the directory's kinds. A treatment can have several, as an MRI is done by imaging
   * centers and hospitals.
   */
  kinds: KindName[];
  /**
   * Left out for a single visit. It is shown beside the cost and multiplies no amount.
   */
  visits?: number;
}

/**
 * Spread first in an entry, so that a cost written after it wins. Entries that name none, such as
 * physical, keep 190.
 */
const office = { category: Category.PROFESSIONAL, cost: 190 } as const;
const rehabilitation: KindName[] = ['physicalTherapy', 'rehabilitation'];
const primary: KindName[] = ['family', 'internal', 'nurse', 'pediatrics'];
const dental = { category: Category.DENTAL, kinds: ['dentist', 'dentalOffice'] satisfies KindName[] } as const;

/** By the ids that the benefits use, so that a treatment found there can be priced here. */
const pricing: Partial<Record<string, Pricing>> = {
  acupuncture: { ...office, cost: 110, kinds: ['chiropractor'] },
  braces: { ...dental, cost: 4800, kinds: ['orthodontist'], visits: 18 },
  chiropractic: { ...office, cost: 95, kinds: ['chiropractor'], visits: 6 },
  cleaning: { ...dental, cost: 120 },
  counseling: { ...office, cost: 160, kinds: ['counselor', 'psychiatry'], visits: 8 },
  crown: { ...dental, cost: 1250, visits: 2 },
  'dental-x-ray': { ...dental, cost: 70 },
  extraction: { ...dental, cost: 240 },
  filling: { ...dental, cost: 210 },
  'hospital-stay': { category: Category.FACILITY, cost: 14_500, kinds: ['hospital'] },
  'infusion-therapy': { category: Category.FACILITY, cost: 2400, kinds: ['hospital'], visits: 4 },
  lab: { category: Category.FACILITY, cost: 85, kinds: ['laboratory', 'hospital'] },
  mammogram: { category: Category.FACILITY, cost: 320, kinds: ['imaging', 'hospital'] },
  mri: { category: Category.FACILITY, cost: 1450, kinds: ['imaging', 'hospital'] },
  'occupational-therapy': { ...office, cost: 130, kinds: rehabilitation, visits: 10 },
  physical: { ...office, kinds: primary },
  'physical-therapy': { ...office, cost: 125, kinds: rehabilitation, visits: 12 },
  'primary-care': { ...office, kinds: primary },
  'root-canal': { ...dental, cost: 1100, visits: 2 },
  specialist: {
    ...office,
    cost: 280,
    kinds: ['cardiology', 'dermatology', 'gastroenterology', 'gynecology', 'orthopedics'],
  },
  'speech-therapy': { ...office, cost: 140, kinds: rehabilitation, visits: 10 },
  'urgent-care': { category: Category.FACILITY, cost: 240, kinds: ['urgentCare', 'retailClinic'] },
  vaccines: { ...office, cost: 60, kinds: [...primary, 'retailClinic'] },
};

export interface Procedure extends Pricing {
  /**
   * The id from the benefits catalog, or one given below to a surgery. Prices and search words are
   * both looked up by it.
   */
  code: string;
  /** What the member pays, as a share. With a copay, only of what that does not cover. */
  coinsurance: number;
  /**
   * Missing is not the same as 0. Without a copay the whole bill is shared, while with a copay of
   * 0 only notInCopay is.
   */
  copay?: number;
  name: string;
  /** What is done besides, in dollars. */
  notInCopay?: number;
}

/**
 * Builds a new list on each call, because the names depend on the language of the given say.
 */
export function proceduresFor(say: Say): Procedure[] {
  // Spread first, so colonoscopy can replace the 20 percent with 0.
  const surgery = { category: Category.BOTH, coinsurance: 20 } as const;
  // A service for which the catalog gives no coinsurance counts as 20 percent.
  const listed = [...medicalServices(say), ...dentalServices(say)].flatMap(
    ({ coinsurance = 20, copay, id: code, name }) => {
      const price = pricing[code];
      // The empty list makes flatMap drop a service that has no price here, so adding one to the
      // catalog does not make it a treatment until the table has its id.
      return price ? { ...price, code, coinsurance, copay, name } : [];
    },
  );
  return [
    ...listed,
    {
      ...surgery,
      code: 'knee-replacement',
      cost: 31_000,
      kinds: ['orthopedics'],
      name: say('Knee Replacement', 'Reemplazo de rodilla'),
      visits: 4,
    },
    {
      ...surgery,
      code: 'colonoscopy',
      coinsurance: 0,
      cost: 2100,
      kinds: ['gastroenterology'],
      name: say('Colonoscopy', 'Colonoscopia'),
    },
    {
      ...surgery,
      code: 'bariatric-surgery',
      cost: 24_000,
      kinds: ['gastroenterology'],
      name: say('Weight-Loss Surgery', 'Cirugía bariátrica'),
      visits: 5,
    },
  ];
}

/**
 * This say joins both languages instead of choosing one, so knee-replacement is indexed under
 * "Knee Replacement Reemplazo de rodilla". One map then serves searches in English and Spanish.
 */
const wordsByCode = new Map(
  proceduresFor((english, spanish) => `${english} ${spanish}`).map(({ code, name }) => [code, allWordsFor(code, name)]),
);

/** The words that lead to a treatment in either language. */
export const wordsOfProcedure = ({ code }: Procedure) => wordsByCode.get(code) ?? '';

/** What members near the place are billed, such as "$1,160.00". */
export function billedFor({ cost }: Procedure): { maxCost: string; minCost: string } {
  const dollars = (amount: number) => `$${Math.round(amount).toLocaleString('en-US')}.00`;
  // These are the bounds within which providers charge. For an MRI with an average of 1450 they
  // are $1,160.00 and $2,175.00.
  return { maxCost: dollars(cost * 1.5), minCost: dollars(cost * 0.8) };
}

export const toWireProcedure = ({ category, code, name }: Procedure): WireProcedure => ({
  procedureCode: { code, name },
  providerCategoryCode: { code: category },
});

/** The codes by which a claim bills some of them. */
export const medicalCodes: [medicalCode: string, procedure: string][] = [
  ['99214', 'primary-care'],
  ['99396', 'physical'],
  ['73721', 'mri'],
  ['77067', 'mammogram'],
  ['27447', 'knee-replacement'],
  ['45378', 'colonoscopy'],
];

/** Providers charge from four fifths to half as much again of the average. */
const priceAt = ({ cost }: Pick<Procedure, 'cost'>, { number }: DirectoryProvider) =>
  Math.round(cost * (0.8 + ((number * 7) % 8) / 10));

export function costInfoOf(procedure: Procedure, provider: DirectoryProvider): Required<CostInfo> {
  const { copay = 0, notInCopay = 0 } = procedure;
  // The provider's number picks one of eight steps from 0.8 to 1.5. Number 8 gives 56 % 8 = 0 and
  // so 0.8, number 1 gives 7 and so 1.5, which makes a 1450 MRI cost 2175.
  const estimatedBill = priceAt(procedure, provider);
  // A copay settles the visit itself, so just the extras remain to be shared.
  const shared = procedure.copay === undefined ? estimatedBill : notInCopay;
  // At most 40 dollars, and never more than there is to share. Treatments with no coinsurance skip
  // the deductible too.
  const appliedDeductible = procedure.coinsurance === 0 ? 0 : Math.min(40, shared);
  // The rate is a percentage, so rounding before dividing by 100 leaves whole cents. A bill of 190
  // without copay at 20 percent gives 40 deductible and 150 * 20 / 100 = 30, so the member owes 70
  // and the plan 120.
  const coinsurance = Math.round((shared - appliedDeductible) * procedure.coinsurance) / 100;
  const memberResponsibility = copay + appliedDeductible + coinsurance;
  return {
    appliedDeductible,
    coinsurance,
    copay,
    estimatedBill,
    memberResponsibility,
    planPays: estimatedBill - memberResponsibility,
  };
}

/**
 * The range lies around this provider's estimate, not around the average that is sent beside it.
 * An estimate of 200 gives "$180 - $240".
 */
export function treatmentCostOf(procedure: Procedure, provider: DirectoryProvider): EycCostInfo {
  const { estimatedBill, memberResponsibility } = costInfoOf(procedure, provider);
  const low = Math.round(Number(estimatedBill) * 0.9);
  const high = Math.round(Number(estimatedBill) * 1.2);
  return {
    noOfVisitsVal: procedure.visits ?? 1,
    totalAverageCost: procedure.cost,
    totalAverageCostRange: `$${low.toLocaleString('en-US')} - $${high.toLocaleString('en-US')}`,
    totalEstimateCost: estimatedBill,
    totalYouPay: memberResponsibility,
  };
}
