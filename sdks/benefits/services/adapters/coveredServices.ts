/*
 * Reshapes benefit responses into lists that a screen can show: covered services grouped by first
 * letter, retiree services with renamed fields, and plan summaries numbered in order. Each adapter
 * takes one response body in transformResponse and returns a new object, leaving the body as it
 * came. Only the covered-services adapter also reads the context, for the title of its catch-all
 * section.
 */
import { findList, requireList } from '@core/service';

import type { BenefitIndex, NlpBenefitSummaries, RetireeBenefitDetails, RetireeService } from '../types';
import type { BenefitIndexResponse, NlpSummaryResponse, RetireeBenefitsResponse, WireRetireeService } from '../wire';
import { transformNationsBenefitsBalance } from './balance';
import { BenefitsAdapter } from './BenefitsAdapter';

/** The letter that a name is listed under: "Óptica" under O. */
export function initialOf(name: string): string {
  // NFD splits "Ó" into a plain "O" and a separate accent, so the first character is the bare
  // letter. An empty or blank name gives an empty string.
  return name.trim().normalize('NFD').charAt(0).toUpperCase();
}

export class CommercialFindCoveredServiceAdapter extends BenefitsAdapter {
  transformResponse(body: BenefitIndexResponse): BenefitIndex {
    const { otherSectionTitle } = this.context.content.findCoveredServices;
    // A title such as "3D imaging" starts with "3", fails the A to Z test and goes to the
    // catch-all section, as does an empty title.
    const sectionOf = (title: string) => (/[A-Z]/.test(initialOf(title)) ? initialOf(title) : otherSectionTitle);
    const items = requireList(body, 'benefit')
      .map(({ desc, id }) => ({ benefitId: id, title: desc }))
      .sort((a, b) => a.title.localeCompare(b.title));
    // A Set keeps insertion order, so sections follow the sorted items, and the catch-all section
    // stands wherever its first title sorts.
    const titles = new Set(items.map(({ title }) => sectionOf(title)));
    return {
      sections: [...titles].map((title) => ({ data: items.filter((item) => sectionOf(item.title) === title), title })),
    };
  }
}

/**
 * Fields that get a new name or shape are taken out by name, so that asSent carries only the rest
 * and no old wire names reach the result.
 */
function transformRetireeService({
  enableNationBenefitSSO,
  nationsBenefitsBalanceData,
  serviceNm,
  situations = [],
  ...asSent
}: WireRetireeService): RetireeService {
  return {
    ...asSent,
    enableNationsBenefitsSSO: enableNationBenefitSSO,
    nationsBenefitsBalanceData: transformNationsBenefitsBalance(nationsBenefitsBalanceData),
    serviceName: serviceNm,
    situations: situations.map(({ networks = [] }) => ({
      networks: networks.map(({ costshares, ...network }) => ({ ...network, costShares: costshares })),
    })),
  };
}

export class CommercialGroupRetireeSolutionsBenefitDetailsAdapter extends BenefitsAdapter {
  transformResponse(body: RetireeBenefitsResponse): RetireeBenefitDetails {
    return {
      serviceCategory: requireList(body, 'serviceCategory').map((category) => ({
        planType: category.planType,
        // A search may find none of them.
        services: findList(category, 'services', 'planType').map(({ categoryNm, service }) => ({
          categoryName: categoryNm,
          service: service.map(transformRetireeService),
        })),
      })),
    };
  }
}

export class CommercialNLPBenefitSummaryAdapter extends BenefitsAdapter {
  transformResponse(body: NlpSummaryResponse): NlpBenefitSummaries {
    return {
      ...body,
      benefitsSummaries: findList(body, 'benefitsSummaries', 'docId').map((summary, sortOrder) => ({
        ...summary,
        sortOrder,
      })),
    };
  }
}
