/*
 * Maps vision plans with their prices, and the limits on how often a service can be used, from
 * wire fields to the app's types. Both adapters keep the nesting and order of the answer and
 * change mainly the names.
 */
import { formatDate } from '@core/format';
import { requireList } from '@core/service';

import type { VisionBenefitDetails, VisionServiceLimits } from '../types';
import type { VisionBenefitResponse, VisionLimitsResponse } from '../wire';
import { BenefitsAdapter } from './BenefitsAdapter';

/**
 * The nesting is plan, service group, then service. Each group's own id and description move into
 * visionServices, beside its list of services.
 */
export class CommercialVisionBenefitAdapter extends BenefitsAdapter {
  transformResponse(body: VisionBenefitResponse): VisionBenefitDetails {
    return {
      visionDetail: requireList(body, 'benefitList').map((benefit) => ({
        planDetail: { code: benefit.id, description: benefit.desc },
        planServicesDetail: benefit.serviceList.map((group) => ({
          servicesDetail: group.services.map(({ desc, id, inNetwork, outNetwork }) => ({
            description: desc,
            id,
            inNetworkPrice: inNetwork,
            outNetworkPrice: outNetwork,
          })),
          visionServices: { code: group.id, description: group.desc },
        })),
      })),
    };
  }
}

/**
 * Eligibility is shown per benefit: when showEligible is false, its services lack both eligibility
 * keys. Otherwise "yes" in any case gives true, other text false, and a missing or empty value
 * undefined, which keeps unknown apart from not eligible. A date that formats to an empty string
 * also becomes undefined.
 */
export class CommercialVisionServiceAdapter extends BenefitsAdapter {
  transformResponse(body: VisionLimitsResponse): VisionServiceLimits {
    return {
      planNotes: body.planNotes,
      visionService: requireList(body, 'serviceLimit').map(({ benefitDesc, benefitId, services, showEligible }) => ({
        header: benefitDesc,
        id: benefitId,
        services: services.map(({ eligible, eligibleAsOfDate, frequency, serviceDesc, serviceId }) => ({
          description: serviceDesc,
          frequency,
          id: serviceId,
          ...(showEligible && {
            eligible: eligible ? eligible.toUpperCase() === 'YES' : undefined,
            eligibleAsOfDate: formatDate(eligibleAsOfDate) || undefined,
          }),
        })),
      })),
    };
  }
}
