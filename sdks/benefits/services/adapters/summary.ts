/*
 * Translates plan benefit answers into the shapes used for summaries, cost details, exclusions and
 * vendor cards. Codes are normalised first, because the labels are then looked up in the context's
 * content by those codes or by the description sent. Situations take two steps through the shared
 * cost share helpers, while exclusions and vendor cards are mapped field by field.
 */
import { Benefits } from '@core/models';
import { requireList } from '@core/service';

import { getLabelFromContent } from '../../utils/costShares/lookups';
import { formatSituation, transformBenefitsServiceRanges } from '../../utils/costShares/serviceRanges';
import type { BenefitSummary, CarveOutVendor, ExcludedBenefit, PlanBenefitDetail } from '../types';
import type {
  BenefitSummaryResponse,
  CarveOutResponse,
  ExcludedBenefitsResponse,
  PlanBenefitDetailsResponse,
} from '../wire';
import { BenefitsAdapter } from './BenefitsAdapter';

/** The dental system spells the carryover maximum in three words. */
export function toBenefitCode(wireCode: string): string {
  // Lower-casing comes first, so "Carry Over Maximum" in any case maps to the shared constant, and
  // every other code is returned in lower case.
  const code = wireCode.toLowerCase();
  return code === 'carry over maximum' ? Benefits.BenefitCode.CARRYOVER_MAXIMUM : code;
}

export class CommercialBenefitSummaryAdapter extends BenefitsAdapter {
  transformResponse(body: BenefitSummaryResponse): BenefitSummary {
    const { benefitShareContent, planProgress } = this.context.content;
    return {
      benefits: requireList(body, 'benefit').map(({ cd, desc, includes, network }) => {
        // The normalised code serves as both the returned code and the lookup key, so the two
        // cannot drift apart. The code itself stands in when the benefit has no description.
        const code = toBenefitCode(cd);
        return {
          benefitCode: { code, name: getLabelFromContent(code, benefitShareContent.benefitCode, desc ?? code) },
          costShareIncludes: includes,
          networks: network.map(({ benefitOptionDesc, benefitOptionNm, costShare }) => ({
            benefitOption: {
              code: benefitOptionNm.toLowerCase(),
              description: getLabelFromContent(
                benefitOptionDesc,
                planProgress.benefitOptionNamesMap,
                benefitOptionDesc,
              ),
            },
            costShare,
          })),
        };
      }),
      isTestKitPaidByPBM: body.isTestKitPaidByPBM ?? false,
      isValueBasedProvider: body.isValueBasedProvider ?? false,
    };
  }
}

/**
 * A benefit without situations gives an empty list. The description is returned as sent, and is
 * also the key under which the title is looked up.
 */
export class CommercialPlanBenefitDetailsAdapter extends BenefitsAdapter {
  transformResponse(body: PlanBenefitDetailsResponse): PlanBenefitDetail[] {
    const { costShareContent, planAtGlance } = this.context.content;
    return requireList(body, 'benefitDetails').map(({ desc, name, situation = [] }) => ({
      description: desc,
      name,
      situations: situation.map((raw) => {
        // The order matters: formatSituation yields the serviceRanges that
        // transformBenefitsServiceRanges then takes as its input.
        const { description, serviceRanges } = formatSituation(raw, costShareContent);
        return { description, serviceRanges: transformBenefitsServiceRanges(serviceRanges) };
      }),
      title: getLabelFromContent(desc, planAtGlance.costShareType, desc),
    }));
  }
}

/**
 * The value and description both come from the nested name object; other fields of an excluded
 * benefit are not passed on.
 */
export class CommercialExcludedBenefitsAdapter extends BenefitsAdapter {
  transformResponse(body: ExcludedBenefitsResponse): ExcludedBenefit[] {
    return requireList(body, 'excludedBenefits').map(({ name }) => ({
      data: { description: name.desc, value: name.value },
    }));
  }
}

/**
 * A REDIRECT card is given the EXTERNAL link type, while other link types pass through unchanged.
 * carveOutSSO is set even when the card has no ssoInfo, so test its fields rather than the object.
 * A null redirectUrl becomes undefined.
 */
export class CommercialCarveOutVendorAdapter extends BenefitsAdapter {
  transformResponse({ carveoutResponse: card }: CarveOutResponse): CarveOutVendor {
    return {
      buttonText: card.buttonText,
      carveOutSSO: { groupId: card.ssoInfo?.groupId, ssoVendor: card.ssoInfo?.ssoVendor },
      description: card.desc1,
      header: card.header,
      linkType: card.linkType === Benefits.CarveoutType.REDIRECT ? Benefits.LinkType.EXTERNAL : card.linkType,
      redirectUrl: card.redirectUrl ?? undefined,
      subDescription: card.desc2,
      vendor: card.vendor,
    };
  }
}
