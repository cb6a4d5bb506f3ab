/*
 * Builds the onboarding summary of costs and programs, and extracts the address of the welcome
 * video from an encoded answer. Cost shares are split by benefit type, once for the whole plan and
 * once for each service.
 */
import { Benefits } from '@core/models';
import { getStringProp, hasProp } from '@core/utils';
import { fromBase64, fromUtf8Bytes } from '@platform/crypto';

import type { OnboardingBenefitSummary, OnboardingCoverage } from '../types';
import type { OnboardingSummaryResponse, WelcomeVideoResponse } from '../wire';
import { BenefitsAdapter } from './BenefitsAdapter';

const { COINSURANCE, COPAYMENT, DEDUCTIBLE, OUT_OF_POCKET_MAXIMUM } = Benefits.BenefitType;

/**
 * Keeps the received order and gives an empty list when no cost share has the type, so callers
 * need no check for undefined.
 */
const ofType = (costShares: OnboardingCoverage[], type: Benefits.BenefitType) =>
  costShares.filter(({ benefitType }) => benefitType === type);

export class CommercialOnboardingBenefitSummaryAdapter extends BenefitsAdapter {
  transformResponse({ costShares, programs = [], services }: OnboardingSummaryResponse): OnboardingBenefitSummary {
    // A missing programs list counts as empty, which sets both program flags to false. Program
    // names must match exactly, including case.
    return {
      costShareDetails: {
        deductible: ofType(costShares, DEDUCTIBLE),
        outOfPocketMaximum: ofType(costShares, OUT_OF_POCKET_MAXIMUM),
      },
      hasEssentialExtras: programs.includes('ESSENTIAL_EXTRAS'),
      hasRxHomeDelivery: programs.includes('RX_HOME_DELIVERY'),
      medicalCostDetails: services.map((service) => ({
        coinsurance: ofType(service.costShares, COINSURANCE),
        copayment: ofType(service.costShares, COPAYMENT),
        serviceName: service.serviceNm,
      })),
    };
  }
}

/**
 * The payload is JSON in UTF-8 bytes, sent as base64, so it is unwrapped in the reverse order.
 * Text that is not valid JSON throws in JSON.parse.
 */
export function decodeWelcomeVideoUrl({ response }: WelcomeVideoResponse): string {
  const video: unknown = JSON.parse(fromUtf8Bytes(fromBase64(response)));
  // The decoded value is unknown, so each level is checked before it is read. For {"_links":
  // {"video-stream": [{"href": "a"}, {"href": "b"}]}} the result is "a"; a missing level or an
  // empty href ends in the error below.
  const links = hasProp(video, '_links') ? video._links : undefined;
  const streams = hasProp(links, 'video-stream') ? links['video-stream'] : undefined;
  const href = Array.isArray(streams) ? getStringProp(streams[0], 'href') : undefined;
  if (!href) throw new Error('The welcome video has no stream');
  return href;
}

export class CommercialOnboardingWelcomeVideoUrlAdapter extends BenefitsAdapter {
  transformResponse(body: WelcomeVideoResponse): { videoUrl: string } {
    return { videoUrl: decodeWelcomeVideoUrl(body) };
  }
}
