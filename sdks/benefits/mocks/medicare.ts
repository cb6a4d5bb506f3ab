/*
 * Builds the grouped benefit list, the searchable list for retirees and the onboarding summary,
 * which also serves plans that aren't Medicare. Costs come from the catalogue's services and
 * follow its rule for care outside the network. The allowances, such as the over-the-counter
 * money, are no catalogue services: they are described once here and then fitted into the first
 * two answers.
 */
import { formatCurrency, matchesSearch } from '@core/format';
import { Benefits } from '@core/models';

import { BenefitType, BenefitValueType, type OnboardingCoverage } from '../services/types';
import type {
  NssBenefitResponse,
  OnboardingSummaryResponse,
  RetireeBenefitsResponse,
  WireNssGroup,
  WireNssItem,
  WireRetireeService,
} from '../services/wire';
import {
  type CatalogueService,
  dentalServices,
  hasOwnCost,
  isAfterDeductible,
  medicalServices,
  networkName,
  priceOf,
} from './catalog';
import { planYear, type Say } from './plan';
import type { Limits } from './progress';

/**
 * Renamed because the services module exports a different BenefitType, which this code uses for
 * the allowances.
 */
const { BenefitType: CostType, CoverageTypeCode: Code } = Benefits;

/**
 * A Set keeps the order in which names are first met. Each name then filters the whole list, so
 * services of a group needn't stand next to each other.
 */
function byGroup(services: CatalogueService[]): [string, CatalogueService[]][] {
  return [...new Set(services.map(({ group }) => group))].map((name) => [
    name,
    services.filter(({ group }) => group === name),
  ]);
}

/**
 * Name and text are kept apart from fields because the two answers put them under different keys,
 * while fields is spread unchanged onto both.
 */
function allowances(say: Say) {
  // Deriving the available amount keeps the three figures consistent: 480 deposited less 185 spent
  // leaves 295.
  const balance = (amountSpent: number, depositAmount: number) => ({
    amountSpent,
    benefitsAvailable: depositAmount - amountSpent,
    depositAmount,
    depositDate: `${planYear()}-01-01`,
  });
  // For the allowances that the member has to confirm before use, as the flag tells the client.
  const confirmed = (benefitType: BenefitType, name: string, text: string) => ({
    fields: { benefitType, selfConfirmationRequired: true },
    name,
    text,
  });
  return [
    {
      fields: {
        benefitType: BenefitType.OVER_THE_COUNTER,
        enableNationBenefitSSO: true,
        nationsBenefitsBalanceData: balance(185, 480),
      },
      name: say('Over-the-Counter Items', 'Artículos de venta libre'),
      text: say('$480 a year for health and wellness products.', '$480 al año para productos de salud y bienestar.'),
    },
    {
      fields: {},
      name: say('Fitness Program', 'Programa de ejercicio'),
      text: say('Gym membership at no extra cost.', 'Membresía de gimnasio sin costo adicional.'),
    },
    confirmed(
      BenefitType.HEALTHY_MEALS,
      say('Healthy Meals', 'Comidas saludables'),
      say('Two meals a day, delivered for up to 90 days.', 'Dos comidas al día, a domicilio, hasta por 90 días.'),
    ),
    confirmed(
      BenefitType.FLEX_ACCOUNT_UTILITIES,
      say('Utilities', 'Servicios públicos'),
      say('$150 a quarter toward gas, water and electricity.', '$150 por trimestre para gas, agua y electricidad.'),
    ),
    confirmed(
      BenefitType.PEST_CONTROL,
      say('Pest Control', 'Control de plagas'),
      say('One treatment of your home each quarter.', 'Un tratamiento de su hogar cada trimestre.'),
    ),
  ];
}

/**
 * Gives two rows for each place, one per network, so physical therapy with its two places has
 * four.
 */
function nssItems(service: CatalogueService, say: Say): WireNssItem[] {
  // A missing percentage turns into a message without a value. 0 stays a percentage, as for the
  // vaccines.
  const percent = (value?: number) =>
    value === undefined
      ? { notes: say('Not covered', 'Sin cobertura'), valueType: BenefitValueType.MESSAGE }
      : { value: String(value), valueType: BenefitValueType.PERCENTAGE };
  return service.places.flatMap((place) => {
    // The place has no separate code in the catalogue, so its display text fills both place
    // fields.
    const item = {
      authorizationRequiredDesc: service.needsApproval
        ? say('Prior approval is required.', 'Se requiere aprobación previa.')
        : 'Unknown',
      description: service.name,
      placeOfService: place,
      placeOfServiceDesc: place,
    };
    // The copay comes first here too, as in priceOf, but value and unit are kept apart: 35 with a
    // dollar type, not "$35".
    const inNetwork =
      service.copay === undefined
        ? percent(service.coinsurance)
        : { value: String(service.copay), valueType: BenefitValueType.DOLLAR };
    // The emergency room shows its $250 in both rows. Physical therapy shows $35 and then 40
    // percent.
    return [
      { ...item, ...inNetwork, networkType: 'INN' },
      { ...item, ...(hasOwnCost(service, 'OON') ? percent(service.outOfNetwork) : inNetwork), networkType: 'OON' },
    ];
  });
}

export function nssBenefits(say: Say): NssBenefitResponse {
  // The coverage code is given by the caller since the services don't know whether they are
  // medical or dental.
  const groupsOf = (services: CatalogueService[], benefitGroupType: Benefits.CoverageTypeCode): WireNssGroup[] =>
    byGroup(services).map(([description, members]) => ({
      benefit: members.map((service) => ({ benefitData: nssItems(service, say), description: service.name })),
      benefitGroupType,
      description,
    }));
  // Each allowance forms a group of its own holding a single benefit, priced at $0 in network. It
  // gets no row for the other network.
  const supplemental = allowances(say).map(({ fields, name, text }): WireNssGroup => ({
    benefit: [
      {
        ...fields,
        additionalInfo: text,
        benefitData: [
          {
            description: say('Your cost', 'Su costo'),
            networkType: 'INN',
            value: '0',
            valueType: BenefitValueType.DOLLAR,
          },
        ],
        description: name,
      },
    ],
    benefitGroupType: Code.SUPPLEMENTAL,
    description: name,
  }));
  // Medical groups come first, then dental, then the allowances, each with its own coverage code.
  return {
    benefitDataSourceType: Benefits.ServiceTypeCode.BRT,
    plan: [
      {
        benefitGroup: [
          ...groupsOf(medicalServices(say), Code.MEDICAL),
          ...groupsOf(dentalServices(say), Code.DENTAL),
          ...supplemental,
        ],
      },
    ],
  };
}

function retireeService(service: CatalogueService, say: Say): WireRetireeService {
  // priceOf marks a service that isn't covered with a constant, which is swapped here for words in
  // the chosen language. The deductible flag is asked for the same network as the price, so
  // physical therapy has N in network and Y outside.
  const network = (code: 'INN' | 'OON') => {
    const { name, value } = priceOf(service, code, say);
    return {
      code,
      costshares: [
        { type: name, value: value.replace(Benefits.CostShareValues.NOT_COVERED, say('Not covered', 'Sin cobertura')) },
      ],
      deductibleApplies: isAfterDeductible(service, code) ? 'Y' : 'N',
      precertRequired: service.needsApproval ? 'Y' : 'N',
      type: networkName(code, say),
    };
  };
  // Without a limit the limitations are undefined, not an empty list.
  const limit = service.visits?.limit;
  return {
    includedServices: [say('Evaluation and treatment', 'Evaluación y tratamiento')],
    limitations: limit
      ? [`#L12  ${say('Visits per calendar year:', 'Visitas por año calendario:')} ${limit}`]
      : undefined,
    serviceNm: service.name,
    situations: [{ networks: [network('INN'), network('OON')] }],
  };
}

export function retireeBenefits(keyword: string, say: Say): RetireeBenefitsResponse {
  // Services and allowances are brought into one shape first, so that a single search can run over
  // both. Allowances have no situations, as they carry no cost by network.
  const services = [
    ...byGroup(medicalServices(say)).map(([categoryNm, members]) => ({
      categoryNm,
      service: members.map((service) => retireeService(service, say)),
    })),
    {
      categoryNm: say('Additional Benefits', 'Beneficios adicionales'),
      service: allowances(say).map(({ fields, name, text }) => ({
        ...fields,
        additionalInfo: [text],
        serviceNm: name,
        situations: [],
      })),
    },
  ];
  // The category's name is searched along with the service's, so a word found only in the category
  // can still bring up its services. Categories left with no services are dropped, and a keyword
  // that matches nothing gives an empty list.
  const found = services
    .map(({ categoryNm, service }) => ({
      categoryNm,
      service: service.filter(({ serviceNm }) => matchesSearch(`${categoryNm} ${serviceNm}`, keyword)),
    }))
    .filter(({ service }) => service.length > 0);
  return { serviceCategory: [{ planType: Code.MEDICAL, services: found }] };
}

export function onboardingSummary(
  { deductible, outOfPocket }: Limits,
  isMedicare: boolean,
  say: Say,
): OnboardingSummaryResponse {
  const perYear = say('per year', 'al año');
  // The value is a list even when there is one amount. Leaving out the period, as the coinsurance
  // does, sets it to undefined.
  const cost = (
    benefitType: Benefits.BenefitType,
    network: 'INN' | 'OON',
    coverageValue: string[],
    period?: string,
  ): OnboardingCoverage => ({
    benefitType,
    coverageLevel: networkName(network, say),
    coverageValue,
    period,
  });
  const dollars = (amount: number) => [formatCurrency(amount)];
  // The out-of-pocket maximum doubles outside the network, from 5000 to 10000, and no deductible
  // is listed there. The three services picked by id must each have a copay and a percentage
  // outside the network, as both are written out without a check. The copay goes out as a bare
  // number such as 25, while the coinsurance carries its sign, as in 40%.
  return {
    costShares: [
      cost(CostType.DEDUCTIBLE, 'INN', dollars(deductible), perYear),
      cost(CostType.OUT_OF_POCKET_MAXIMUM, 'INN', dollars(outOfPocket), perYear),
      cost(CostType.OUT_OF_POCKET_MAXIMUM, 'OON', dollars(outOfPocket * 2), perYear),
    ],
    programs: isMedicare ? ['ESSENTIAL_EXTRAS', 'RX_HOME_DELIVERY'] : ['RX_HOME_DELIVERY'],
    services: medicalServices(say)
      .filter(({ id }) => ['primary-care', 'specialist', 'urgent-care'].includes(id))
      .map(({ copay, name, outOfNetwork }) => ({
        costShares: [
          cost(CostType.COPAYMENT, 'INN', [String(copay)], say('per visit', 'por visita')),
          cost(CostType.COINSURANCE, 'OON', [`${outOfNetwork}%`]),
        ],
        serviceNm: name,
      })),
  };
}
