import { ImageAsset } from '@context/shared/branding';
import { needsRenewal, renewalPage } from '@context/tolva';
import { TolvaStateCode } from '@core/models';
import { asEnumOrUndefined } from '@core/utils';
import {
  CommercialCareGuideService,
  CommercialGenAiService,
  CommercialInAppNotificationService,
  type DashboardSDKConfig,
  TolvaCareGuideService,
  TolvaGenAiService,
  TolvaInAppNotificationService,
} from '@sdks/dashboard';

import type { BusinessContext } from '../../business';
import { getPersonalizationService } from './getPersonalizationService';

export function getDashboardSDKConfig(
  businessContext: BusinessContext,
): Pick<
  DashboardSDKConfig,
  'brandLogo' | 'hasPlanProgress' | 'medicaidRenewalUrl' | 'personalizationService' | 'services'
> {
  const { CareGuide, GenAi, hasPlanProgress, Notifications } = businessContext.forLine({
    COMMERCIAL: {
      CareGuide: CommercialCareGuideService,
      GenAi: CommercialGenAiService,
      hasPlanProgress: true,
      Notifications: CommercialInAppNotificationService,
    },
    TOLVA: {
      CareGuide: TolvaCareGuideService,
      GenAi: TolvaGenAiService,
      hasPlanProgress: false,
      Notifications: TolvaInAppNotificationService,
    },
  });
  const { planCode, state } = businessContext.state.current.memberContext;
  const medicaidState = asEnumOrUndefined(TolvaStateCode)(state);
  return {
    brandLogo: businessContext.getImage(ImageAsset.BRAND_LOGO),
    hasPlanProgress,
    medicaidRenewalUrl: medicaidState && needsRenewal(planCode) ? renewalPage(medicaidState) : undefined,
    personalizationService: getPersonalizationService(businessContext),
    services: {
      careGuideService: (context) => new CareGuide(context),
      genAiService: (context) => new GenAi(context),
      inAppNotificationService: (context) => new Notifications(context),
    },
  };
}
