/*
 * Turns catalogue services into the answers for the benefit index, the detail of one benefit and
 * the headline costs of a plan. The detail and the headlines both go through situationOf, which
 * prices one service at one place for the two networks, with the help of the visit ranges from
 * tiersOf. Limits are added to the detail only. Amounts and counts leave here as strings.
 */
import { Benefits } from '@core/models';

import type {
  BenefitDetailResponse,
  BenefitIndexResponse,
  PlanBenefitDetailsResponse,
  WireCostShare,
  WireServiceLimit,
  WireSituation,
} from '../services/wire';
import { type CatalogueService, hasOwnCost, medicalServices } from './catalog';
import type { Say } from './plan';

/**
 * A cost share without type or value stands for a service that isn't covered.
 */
const notCovered: WireCostShare = {};
const percent = (value?: number): WireCostShare =>
  value === undefined ? notCovered : { type: 'Coinsurance', unit: 'Percentage', value: String(value) };

/** Every cost names the visits that it holds for, or the same visits would be listed twice. */
function tiersOf({ tiers }: CatalogueService, say: Say) {
  // One entry with nothing in it makes the loops in situationOf run once and add no range.
  if (!tiers) return [{ coinsurance: [], range: {} }];
  const rangeUnitDesc = say('visits', 'visitas');
  // With early 10, fromVisit 7 and later 30, visits 1 to 6 carry 10% and visits from 7 on carry
  // 30%. The second range has no rangeMax because it is open-ended.
  return [
    {
      coinsurance: [percent(tiers.early)],
      range: { rangeMax: String(tiers.fromVisit - 1), rangeMin: '1', rangeUnitDesc },
    },
    { coinsurance: [percent(tiers.later)], range: { rangeMin: String(tiers.fromVisit), rangeUnitDesc } },
  ];
}

function situationOf(service: CatalogueService, desc: string, say: Say): WireSituation {
  // Built even for a service without a copay, where its value would read "undefined". The choice
  // of share below takes it only where a copay exists.
  const copay = {
    periodDesc: say('per visit', 'por visita'),
    type: 'Copayment',
    unit: 'Dollars',
    value: String(service.copay),
  };
  const penalty = service.needsApproval ? [{ type: 'NonContractingPenalty', unit: 'Dollars', value: '250' }] : [];
  const share = service.copay === undefined ? percent(service.coinsurance) : copay;
  const tiers = tiersOf(service, say);
  // The main share is repeated in each range, followed by that range's coinsurance. Acupuncture
  // gives four costs: $30 and 10% for visits 1 to 6, then $30 and 30% from visit 7.
  const inNetwork = tiers.flatMap(({ coinsurance, range }) =>
    [share, ...coinsurance].map((costShare) => ({ ...costShare, ...range })),
  );
  // Outside the network the percentage is the same in every range, yet it is listed once for each.
  // Emergency care reuses the in-network costs as they are.
  const outOfNetwork = hasOwnCost(service, 'OON')
    ? tiers.map(({ range }) => ({ ...percent(service.outOfNetwork), ...range }))
    : inNetwork;
  return {
    desc,
    networks: [
      { cd: 'INN', costShares: inNetwork, desc: 'In Network' },
      { cd: 'OON', costShares: [...outOfNetwork, ...penalty], desc: 'Out of Network' },
    ],
  };
}

/**
 * Both networks are named on each limit, as use in either counts toward it.
 */
const network = [
  { cd: 'INN', desc: 'In Network' },
  { cd: 'OON', desc: 'Out of Network' },
];

function limitsOf({ childAllowance, visits }: CatalogueService, services: CatalogueService[]): WireServiceLimit[] {
  // A dollar allowance takes precedence: a service with both kinds of limit would report only this
  // one, with nothing spent so far.
  if (childAllowance) {
    const amount = String(childAllowance);
    return [
      {
        accumulated: '0',
        benefit: [],
        limitName: 'DOLLAR_LIMIT',
        limitValue: amount,
        maxAge: '18',
        minAge: '0',
        network,
        period: 'LIFETIME',
        remaining: amount,
        unitDesc: 'Dollar(s)',
      },
    ];
  }
  if (!visits) return [];
  // Partners are named only if they are in the list passed in, and without sharedWith there are
  // none. For physical therapy, 30 visits less 12 used leaves 18.
  return [
    {
      accumulated: String(visits.used),
      benefit: services
        .filter(({ id }) => visits.sharedWith?.includes(id))
        .map(({ id, name }) => ({ benefitDesc: name, benefitId: id, sharesLimit: true })),
      limitName: 'VISIT_LIMIT',
      limitValue: String(visits.limit),
      network,
      period: 'CALENDAR_YEAR',
      remaining: String(visits.limit - visits.used),
      unitDesc: 'Visit(s)',
    },
  ];
}

export const benefitIndex = (services: CatalogueService[]): BenefitIndexResponse => ({
  benefit: services.map(({ id, name }) => ({ desc: name, id })),
});

export function benefitDetail(
  service: CatalogueService,
  services: CatalogueService[],
  say: Say,
): BenefitDetailResponse {
  const { group, id, name, places } = service;
  return {
    benefitHierarchy: { benefit: [{ benefitDesc: name, benefitId: id }], benefitDesc: group, benefitId: 'group' },
    benefitLimit: limitsOf(service, services),
    desc: name,
    id,
    situation: places.map((place) => situationOf(service, place, say)),
  };
}

/**
 * Services whose id isn't a key here have no headline and are left out of the plan's details.
 */
const headlines: Partial<Record<string, Benefits.CostShareType>> = {
  'emergency-room': Benefits.CostShareType.EMERGENCY_ROOM,
  'primary-care': Benefits.CostShareType.EXAM_VISIT,
  'urgent-care': Benefits.CostShareType.URGENT_CARE_CENTER,
};

export function planBenefitDetails(
  say: Say,
  services: CatalogueService[] = medicalServices(say),
): PlanBenefitDetailsResponse {
  return {
    benefitDetails: services.flatMap((service) => {
      // An empty array disappears in flatMap, so this one step both filters and maps.
      const desc = headlines[service.id];
      return desc
        ? { desc, name: service.id, situation: service.places.map((place) => situationOf(service, place, say)) }
        : [];
    }),
  };
}
