/*
 * Fetches the welcome video and the benefits summary for Medicare onboarding. Both requests need
 * the member's primary id, and they differ in how they fail: the video gives undefined, the
 * summary rejects.
 */
import { Benefits } from '@core/models';
import type { ServiceProvider } from '@core/service';
import { consoleLog } from '@core/utils';
import { decodeWelcomeVideoUrl } from '@sdks/benefits/services/adapters/onboarding';
import { endpoints } from '@sdks/benefits/services/endpoints';

import type { BusinessContext } from '../../business';

export function getMedicareOnboardingServiceCommercial(
  { state }: Pick<BusinessContext, 'state'>,
  serviceProvider: ServiceProvider,
) {
  // Read anew at each call, so a service created before login finds the id once the member has
  // signed in.
  const getMcid = () => state.current.memberContext.profile?.primaryId;

  return {
    /** The video is optional, so this never rejects. */
    async getVideoUrl(): Promise<string | undefined> {
      const mcid = getMcid();
      if (!mcid) return undefined;
      try {
        // The await stays inside the try, so that a failed request is caught here as well as an
        // answer that cannot be decoded.
        return decodeWelcomeVideoUrl(
          await serviceProvider.callService(endpoints.GET_WELCOME_VIDEO_URL.setParams({ mcid })),
        );
      } catch (error) {
        consoleLog.warn('Failed to load the welcome video', error);
        return undefined;
      }
    },

    async getMedicareOnBoardingBenefitSummary(coverageKey: string) {
      const mcid = getMcid();
      if (!mcid) throw new Error('Failed to pull benefits');
      const params = { mcid, coverageKey, serviceTypeCode: Benefits.ServiceTypeCode.BRT };
      return serviceProvider.callService(endpoints.GET_MEDICARE_ONBOARDING_BENEFITS_SUMMARY.setParams(params));
    },
  };
}
