/*
 * Answers benefit searches from the catalogue of medical services: suggested keywords, a result
 * list and the details of one service. The results and the details both go through networkOf, so a
 * service shows the same price and places in either. Every service is reported once for each
 * network, in the order of the networks array.
 */
import { matchesSearch } from '@core/format';

import type { NlpBenefitDetails, NlpDetailsNetwork } from '../services/types';
import type { NlpSummaryResponse } from '../services/wire';
import { type CatalogueService, isAfterDeductible, medicalServices, networkName, priceOf } from './catalog';
import type { Say } from './plan';

const networks = ['INN', 'OON'] as const;

const networkOf = (service: CatalogueService, code: 'INN' | 'OON', say: Say) => ({
  costShares: [priceOf(service, code, say)],
  networkCode: { code, description: networkName(code, say) },
  serviceLocations: service.places,
});

/**
 * Suggests full service names in catalogue order, using the same name matching as searchResults.
 */
export function keywordsFor(keyword: string, say: Say): string[] {
  return medicalServices(say)
    .map(({ name }) => name)
    .filter((name) => matchesSearch(name, keyword));
}

export function searchResults(
  keyword: string,
  say: Say,
  services: CatalogueService[] = medicalServices(say),
): NlpSummaryResponse {
  // The keyword can be a category code, which must match exactly, or text to look for in the name.
  // A service without a category can still be found by name.
  const found = services.filter(
    ({ category, name }) => category?.toString() === keyword || matchesSearch(name, keyword),
  );
  // Five matches give ten summaries, one per network, but only the first three become treatments.
  return {
    benefitsSummaries: found.flatMap((service) =>
      networks.map((code) => ({
        benefit: { benefitSysId: service.id, name: service.name },
        network: networkOf(service, code, say),
      })),
    ),
    docId: 'plan-document-1',
    treatments: found
      .slice(0, 3)
      .map(({ id, name }) => ({ id, name: say(`${name}, first appointment`, `${name}, primera cita`) })),
  };
}

export function searchDetails(service: CatalogueService, say: Say): NlpBenefitDetails {
  const { group, name, needsApproval = false, visits } = service;
  const count = (number: number) =>
    number === 1 ? say('1 visit', '1 visita') : say(`${number} visits`, `${number} visitas`);
  // Stays undefined for a service without a visit limit. With 19 of 20 visits used, it shows '19
  // visits' spent and '1 visit' remaining.
  const serviceLimits = visits && [
    {
      name: 'visits',
      remaining: count(visits.limit - visits.used),
      sharedServices: medicalServices(say)
        .filter(({ id }) => visits.sharedWith?.includes(id))
        .map((shared) => shared.name),
      spent: count(visits.used),
      value: `${count(visits.limit)} ${say('per calendar year', 'por año calendario')}`,
    },
  ];
  // Both networks carry the same serviceLimits, because visits in either count toward one limit.
  const detailsOf = (code: 'INN' | 'OON'): NlpDetailsNetwork => ({
    ...networkOf(service, code, say),
    deductibleDescription: isAfterDeductible(service, code) ? say('Yes', 'Sí') : 'No',
    isPriorAuthorizationRequired: needsApproval,
    serviceLimits,
  });
  return {
    category: group,
    excludedServices: [say('Care that is not medically necessary', 'Atención que no sea médicamente necesaria')],
    includedServices: [
      say('Evaluation and treatment', 'Evaluación y tratamiento'),
      say('Supplies used during your care', 'Suministros usados durante la atención'),
    ],
    limitations: visits && [
      say(
        'Visits in and out of network count toward the same limit',
        'Las visitas dentro y fuera de la red cuentan para el mismo límite',
      ),
    ],
    name,
    networks: networks.map(detailsOf),
    serviceType: say('Medical', 'Médico'),
  };
}
