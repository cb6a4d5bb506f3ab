import { getWebviewUrl } from '@context/shared/appConfig';
import { ImageAsset } from '@context/shared/branding';
import {
  CommercialCareGuideService,
  CommercialGenAiService,
  CommercialInAppNotificationService,
  type DashboardSDKConfig,
  TolvaCareGuideService,
  TolvaGenAiService,
  TolvaInAppNotificationService,
} from '@sdks/dashboard';
import { DashboardUrlConfig } from '@sdks/dashboard/contract';

import type { BusinessContext } from '../../business';
import { getPersonalizationService } from './getPersonalizationService';

export function getDashboardSDKConfig(
  businessContext: BusinessContext,
): Pick<DashboardSDKConfig, 'brandLogo' | 'medicaidRenewalUrl' | 'personalizationService' | 'services'> {
  const { CareGuide, GenAi, Notifications } = businessContext.forLine({
    COMMERCIAL: {
      CareGuide: CommercialCareGuideService,
      GenAi: CommercialGenAiService,
      Notifications: CommercialInAppNotificationService,
    },
    TOLVA: { CareGuide: TolvaCareGuideService, GenAi: TolvaGenAiService, Notifications: TolvaInAppNotificationService },
  });
  return {
    brandLogo: businessContext.getImage(ImageAsset.BRAND_LOGO),
    medicaidRenewalUrl: getWebviewUrl(DashboardUrlConfig.MEDICAID_RENEWAL, businessContext.getAppConfig()),
    personalizationService: getPersonalizationService(businessContext),
    services: {
      careGuideService: (context) => new CareGuide(context),
      genAiService: (context) => new GenAi(context),
      inAppNotificationService: (context) => new Notifications(context),
    },
  };
}
