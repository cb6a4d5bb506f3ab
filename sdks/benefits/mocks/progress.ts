import { Benefits } from '@core/models';

import type { MemberPlanLevels, PlanLevel, PlanLevelInformation } from '../services/types';
import type { PlanProgressResponse, WireProgressCostShare, WireProgressNetwork } from '../services/wire';
import type { PlanPerson, Say } from './plan';

const { DEDUCTIBLE, OUT_OF_POCKET_MAXIMUM } = Benefits.BenefitCode;

/** One person's limits in network. A family's are twice that, and out of network they double again. */
export interface Limits {
  deductible: number;
  outOfPocket: number;
}

export interface Ledger {
  limits: Limits;
  people: PlanPerson[];
  /** Without one, the figures are the whole family's. */
  selectedMbrUid?: string;
}

/** What each person has paid so far, by their place on the plan. */
const PAID = [1120, 385, 240, 65];
const FAMILY_CODE = '99';

const memberCode = (index: number) => `${index + 1}0`;
const paidBy = (index: number, share = 1) => Math.round((PAID[index] ?? 0) * share);
const paidByAll = (people: PlanPerson[], share = 1) =>
  people.reduce((sum, _person, index) => sum + paidBy(index, share), 0);

const membersOf = (people: PlanPerson[]) =>
  people.map(({ dateOfBirth, firstName, lastName }, index) => ({
    dob: dateOfBirth,
    firstNm: firstName,
    lastNm: lastName,
    mbrCd: memberCode(index),
  }));

function accum(limit: number, paid: number, mbrCd?: string) {
  const accumulated = Math.min(paid, limit);
  return { accumulated: String(accumulated), limit: String(limit), mbrCd, remaining: String(limit - accumulated) };
}

function network(
  { people, selectedMbrUid }: Ledger,
  code: 'INN' | 'OON',
  limit: number,
  share: number,
  say: Say,
): WireProgressNetwork {
  const option = { benefitOptionDesc: code === 'INN' ? 'In Network' : 'Out of Network', benefitOptionNm: code };
  const index = people.length === 1 ? 0 : people.findIndex(({ mbrUid }) => mbrUid === selectedMbrUid);
  const costShare: WireProgressCostShare =
    index < 0
      ? {
          ...option,
          accums: [accum(limit * 2, paidByAll(people, share))],
          coverageCd: 'FAMILY',
          coverageLevel: say('Family', 'Familiar'),
          value: String(limit * 2),
        }
      : {
          ...option,
          accums: [accum(limit, paidBy(index, share), memberCode(index))],
          coverageCd: 'INDIVIDUAL',
          coverageLevel: 'Individual',
          value: String(limit),
        };
  return { costShare: [costShare] };
}

// Copays count toward the maximum but not toward the deductible.
const WITH_COPAYS = 1.4;

export function medicalProgress(ledger: Ledger, say: Say): PlanProgressResponse {
  const { deductible, outOfPocket } = ledger.limits;
  const networks = (limit: number, share: number) => [
    network(ledger, 'INN', limit, share, say),
    network(ledger, 'OON', limit * 2, 0.25, say),
  ];
  const deductibles = networks(deductible, 1);
  const maximums = networks(outOfPocket, WITH_COPAYS);
  const isMet = ([first]: WireProgressNetwork[]) => first?.costShare[0]?.accums[0]?.remaining === '0';
  return {
    planProgressReply: {
      benefit: [
        { cd: 'Deductible', network: deductibles },
        { cd: 'OutOfPocketMaximum', network: maximums },
      ],
      contractCd: '4K2P',
      coveredBenefits: [
        { desc: say('Medical', 'Atención médica') },
        { appliesTo: [OUT_OF_POCKET_MAXIMUM], desc: say('Pharmacy', 'Farmacia') },
      ],
      member: membersOf(ledger.people),
      planAtGlance: {
        planInfo: [
          { key: 'Deductible', levelCompleted: isMet(deductibles) },
          { key: 'OutOfPocketMaximum', levelCompleted: isMet(maximums) },
        ],
      },
    },
  };
}

export function pharmacyProgress(ledger: Ledger, say: Say): PlanProgressResponse {
  return {
    planProgressReply: {
      benefit: [
        { cd: 'Deductible', network: [network(ledger, 'INN', 250, 0.15, say)] },
        { cd: 'OutOfPocketMaximum', network: [network(ledger, 'INN', 2000, 0.3, say)] },
      ],
      coveredBenefits: [{ desc: say('Pharmacy', 'Farmacia') }],
      member: membersOf(ledger.people),
    },
  };
}

export function dentalProgress(ledger: Ledger, say: Say): PlanProgressResponse {
  const includes = [say('Basic services', 'Servicios básicos'), say('Major services', 'Servicios mayores')];
  const benefit = (benefitCd: string, limit: number, share: number) => ({
    benefitCd,
    groups: [{ coverageLevel: [{ members: [{ networks: [network(ledger, 'INN', limit, share, say)] }] }], includes }],
  });
  return {
    ddsPlanProgressReply: {
      benefit: [benefit('Deductible', 50, 0.04), benefit('Annual Maximum', 1500, 0.35)],
      member: membersOf(ledger.people),
    },
  };
}

export function planLevels({ limits, people }: Ledger, say: Say, hasQuarterlyMaximum = false): PlanLevelInformation {
  const level = (benefitCode: string, name: string, description: string, limit: number, paid: number): PlanLevel => ({
    accumulator: { accumulatedAmount: Math.min(paid, limit), limit, remainingAmount: Math.max(limit - paid, 0) },
    benefitCode,
    description,
    familyLimitReached: false,
    name,
  });
  const levelsOf = (paid: number, times: number): MemberPlanLevels => ({
    additionalLevels: [
      level(
        'pharmacydeductible',
        say('Pharmacy Deductible', 'Deducible de farmacia'),
        say(
          'What you pay for brand-name drugs before your plan starts to pay.',
          'Lo que usted paga por medicamentos de marca antes de que su plan empiece a pagar.',
        ),
        250 * times,
        Math.round(paid * 0.15),
      ),
    ],
    levels: [
      level(
        DEDUCTIBLE,
        say('Deductible', 'Deducible'),
        say(
          'You pay for covered care until you meet your deductible.',
          'Usted paga la atención cubierta hasta alcanzar su deducible.',
        ),
        limits.deductible * times,
        paid,
      ),
      level(
        OUT_OF_POCKET_MAXIMUM,
        say('Out-of-Pocket Maximum', 'Gasto máximo de bolsillo'),
        say(
          'You share costs with your plan until you reach this limit.',
          'Usted comparte los costos con su plan hasta llegar a este límite.',
        ),
        limits.outOfPocket * times,
        Math.round(paid * WITH_COPAYS),
      ),
    ],
  });
  return {
    coveredBenefits: [
      { benefitCode: { code: DEDUCTIBLE }, costShareIncludes: [say('Medical', 'Atención médica')] },
      {
        benefitCode: { code: OUT_OF_POCKET_MAXIMUM },
        costShareIncludes: [say('Medical', 'Atención médica'), say('Copays', 'Copagos')],
      },
    ],
    planLevels: {
      members: people.map(({ firstName, mbrUid }, index) => ({ firstName, mbrUid, memberCode: memberCode(index) })),
      planInfo: {
        ...Object.fromEntries(people.map((_person, index) => [memberCode(index), levelsOf(paidBy(index), 1)])),
        [FAMILY_CODE]: levelsOf(paidByAll(people), Math.min(people.length, 2)),
      },
    },
    quarterlyOutOfPocket: hasQuarterlyMaximum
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
