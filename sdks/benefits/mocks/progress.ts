/*
 * Builds sample replies that show how far members have come toward their yearly medical, pharmacy
 * and dental limits. Each builder takes a Ledger, which holds the people, the limits and a
 * spendingOf lookup, and a Say that receives the English and Spanish wording. Amounts run from
 * spendingOf through spentBy, which adds them up over the chosen people, and are then capped at a
 * limit by accum or level. The three progress replies describe either one person or the whole
 * family, while planLevels returns both side by side.
 */
import { Benefits } from '@core/models';

import type { MemberPlanLevels, PlanLevel, PlanLevelInformation } from '../services/types';
import type { PlanProgressResponse, WireProgressCostShare, WireProgressNetwork } from '../services/wire';
import type { PlanPerson, Say } from './plan';

/**
 * planLevels puts these codes on the levels and on the covered benefits, so the two lists can be
 * matched.
 */
const { DEDUCTIBLE, OUT_OF_POCKET_MAXIMUM } = Benefits.BenefitCode;

/** One person's limits in network. A family's are twice that, and out of network they double again. */
export interface Limits {
  deductible: number;
  outOfPocket: number;
}

/** Pharmacy copays count toward the medical limits too, except Medicare's. */
export type SpendingArea = 'dental' | 'medical' | 'outOfNetwork' | 'pharmacy';

/** What someone has paid so far toward the year's limits, and the plan for them. */
export interface Spending {
  deductible: number;
  outOfPocket: number;
  /**
   * Counted toward the dental annual maximum, which limits what the plan pays and not what the
   * member pays.
   */
  paidByPlan: number;
}

export interface Ledger {
  /** Has limits of its own for drugs. */
  isMedicare?: boolean;
  limits: Limits;
  people: PlanPerson[];
  /** Without one, the figures are the whole family's. */
  selectedMbrUid?: string;
  /**
   * Medical limits are read from the 'medical' area alone and nothing here adds 'pharmacy' to it,
   * so drug copays that count toward them must already be in the medical figure.
   */
  spendingOf: (mbrUid: string, area: SpendingArea) => Spending;
}

/**
 * Member codes end in 0, so this key can't clash with one in planInfo.
 */
const FAMILY_CODE = '99';

/**
 * Comes from the position in the people array: the first person is '10', the second '20'.
 * Accumulators and member lists are matched by it, so both need the same array in the same order.
 */
const memberCode = (index: number) => `${index + 1}0`;
/**
 * Removes floating-point residue: 0.1 + 0.2 becomes 0.3.
 */
const toCents = (amount: number) => Math.round(amount * 100) / 100;

/**
 * Picks the one number to add up. The fields of Spending have to stay numeric for the sum to work.
 */
type Measure = [area: SpendingArea, field: keyof Spending];

/**
 * Rounds once, after the sum. With no people the result is 0.
 */
const spentBy = ({ spendingOf }: Ledger, people: PlanPerson[], [area, field]: Measure) =>
  toCents(people.reduce((sum, { mbrUid }) => sum + spendingOf(mbrUid, area)[field], 0));

const membersOf = (people: PlanPerson[]) =>
  people.map(({ dateOfBirth, firstName, lastName }, index) => ({
    dob: dateOfBirth,
    firstNm: firstName,
    lastNm: lastName,
    mbrCd: memberCode(index),
  }));

/**
 * Payments beyond the limit are cut off: 620 paid toward 500 gives '500' accumulated and '0'
 * remaining, while 120.5 gives '120.5' and '379.5'. A family figure has no mbrCd.
 */
function accum(limit: number, paid: number, mbrCd?: string) {
  const accumulated = Math.min(paid, limit);
  const remaining = toCents(limit - accumulated);
  return { accumulated: String(accumulated), limit: String(limit), mbrCd, remaining: String(remaining) };
}

/**
 * The limit passed in is one person's for that network, and only the family doubling happens here.
 * A deductible of 500 arrives as 500 in network and 1000 out of network, and a family sees 1000
 * and 2000.
 */
function network(ledger: Ledger, code: 'INN' | 'OON', limit: number, measure: Measure, say: Say): WireProgressNetwork {
  const { people, selectedMbrUid } = ledger;
  const option = { benefitOptionDesc: code === 'INN' ? 'In Network' : 'Out of Network', benefitOptionNm: code };
  // A lone member is shown as an individual even with nobody selected. Among several people, a
  // missing or unknown selectedMbrUid gives -1, which stands for the family.
  const index = people.length === 1 ? 0 : people.findIndex(({ mbrUid }) => mbrUid === selectedMbrUid);
  const costShare: WireProgressCostShare =
    index < 0
      ? {
          ...option,
          accums: [accum(limit * 2, spentBy(ledger, people, measure))],
          coverageCd: 'FAMILY',
          coverageLevel: say('Family', 'Familiar'),
          value: String(limit * 2),
        }
      : {
          ...option,
          accums: [accum(limit, spentBy(ledger, people.slice(index, index + 1), measure), memberCode(index))],
          coverageCd: 'INDIVIDUAL',
          coverageLevel: 'Individual',
          value: String(limit),
        };
  return { costShare: [costShare] };
}

export function medicalProgress(ledger: Ledger, say: Say): PlanProgressResponse {
  const networks = (limit: number, field: keyof Spending) => [
    network(ledger, 'INN', limit, ['medical', field], say),
    network(ledger, 'OON', limit * 2, ['outOfNetwork', field], say),
  ];
  const deductibles = networks(ledger.limits.deductible, 'deductible');
  const maximums = networks(ledger.limits.outOfPocket, 'outOfPocket');
  // Reads the in-network entry, which networks puts first, and compares it with the text that
  // accum produces. A missing step in the chain counts as not met.
  const isMet = ([first]: WireProgressNetwork[]) => first?.costShare?.[0]?.accums?.[0]?.remaining === '0';
  return {
    planProgressReply: {
      benefit: [
        { cd: 'Deductible', network: deductibles },
        { cd: 'OutOfPocketMax', network: maximums },
      ],
      contractCd: '4K2P',
      coveredBenefits: [
        { desc: say('Medical', 'Atención médica') },
        ...(ledger.isMedicare ? [] : [{ appliesTo: [OUT_OF_POCKET_MAXIMUM], desc: say('Pharmacy', 'Farmacia') }]),
      ],
      member: membersOf(ledger.people),
      planAtGlance: {
        planInfo: [
          { key: 'Deductible', levelCompleted: isMet(deductibles) },
          { key: 'OutOfPocketMax', levelCompleted: isMet(maximums) },
        ],
      },
    },
  };
}

/** The copays are due from the first prescription on, so there is no deductible. */
export function pharmacyProgress(ledger: Ledger, say: Say): PlanProgressResponse {
  // With a limit of 0, accum reports '0' paid and '0' remaining whatever was spent. The maximum of
  // 2000 becomes 4000 for a family.
  return {
    planProgressReply: {
      benefit: [
        { cd: 'Deductible', network: [network(ledger, 'INN', 0, ['pharmacy', 'deductible'], say)] },
        { cd: 'OutOfPocketMax', network: [network(ledger, 'INN', 2000, ['pharmacy', 'outOfPocket'], say)] },
      ],
      coveredBenefits: [{ desc: say('Pharmacy', 'Farmacia') }],
      member: membersOf(ledger.people),
    },
  };
}

export function dentalProgress(ledger: Ledger, say: Say): PlanProgressResponse {
  const includes = [say('Basic services', 'Servicios básicos'), say('Major services', 'Servicios mayores')];
  // Dental nests its networks deeper than the other replies, but network fills them the same way.
  // For a family the limits of 50 and 1500 become 100 and 3000.
  const benefit = (benefitCd: string, limit: number, field: keyof Spending) => ({
    benefitCd,
    groups: [
      {
        coverageLevel: [{ members: [{ networks: [network(ledger, 'INN', limit, ['dental', field], say)] }] }],
        includes,
      },
    ],
  });
  return {
    ddsPlanProgressReply: {
      benefit: [benefit('Deductible', 50, 'deductible'), benefit('Annual Maximum', 1500, 'paidByPlan')],
      member: membersOf(ledger.people),
    },
  };
}

/**
 * Ignores selectedMbrUid, and covers in-network medical spending only. Amounts stay numbers here,
 * unlike the strings from accum.
 */
export function planLevels(ledger: Ledger, say: Say): PlanLevelInformation {
  const { isMedicare, limits, people } = ledger;
  // Paying past the limit leaves 0 and not a negative amount. The quarterly level below has 145 of
  // 600 used, so 455 remains.
  const level = (benefitCode: string, name: string, description: string, limit: number, paid: number): PlanLevel => ({
    accumulator: {
      accumulatedAmount: Math.min(paid, limit),
      limit,
      remainingAmount: toCents(Math.max(limit - paid, 0)),
    },
    benefitCode,
    description,
    familyLimitReached: false,
    name,
  });
  // The multiplier turns one person's limits into the group's. It stops at 2 for the family entry,
  // so with a deductible of 500 a family of four gets 1000, and a lone member's family entry
  // equals their own.
  const levelsOf = (payers: PlanPerson[], times: number): MemberPlanLevels => ({
    levels: [
      level(
        DEDUCTIBLE,
        say('Deductible', 'Deducible'),
        say(
          'You pay for covered care until you meet your deductible.',
          'Usted paga la atención cubierta hasta alcanzar su deducible.',
        ),
        limits.deductible * times,
        spentBy(ledger, payers, ['medical', 'deductible']),
      ),
      level(
        OUT_OF_POCKET_MAXIMUM,
        say('Out-of-Pocket Maximum', 'Máximo de gastos de bolsillo'),
        say(
          'You share costs with your plan until you reach this limit.',
          'Usted comparte los costos con su plan hasta llegar a este límite.',
        ),
        limits.outOfPocket * times,
        spentBy(ledger, payers, ['medical', 'outOfPocket']),
      ),
    ],
  });
  // The memberCode of each member is also the key of their levels in planInfo, so both have to be
  // built from the same index.
  return {
    coveredBenefits: [
      { benefitCode: { code: DEDUCTIBLE }, costShareIncludes: [say('Medical', 'Atención médica')] },
      {
        benefitCode: { code: OUT_OF_POCKET_MAXIMUM },
        costShareIncludes: [say('Medical', 'Atención médica'), ...(isMedicare ? [] : [say('Pharmacy', 'Farmacia')])],
      },
    ],
    planLevels: {
      members: people.map(({ firstName, mbrUid }, index) => ({ firstName, mbrUid, memberCode: memberCode(index) })),
      planInfo: {
        ...Object.fromEntries(people.map((person, index) => [memberCode(index), levelsOf([person], 1)])),
        [FAMILY_CODE]: levelsOf(people, Math.min(people.length, 2)),
      },
    },
    quarterlyOutOfPocket: isMedicare
      ? level(
          'quarterlyoutofpocket',
          say('Quarterly Maximum', 'Máximo trimestral'),
          say(
            'The most you pay for Part B drugs in a quarter.',
            'Lo máximo que usted paga por medicamentos de la Parte B en un trimestre.',
          ),
          600,
          145,
        )
      : undefined,
  };
}
