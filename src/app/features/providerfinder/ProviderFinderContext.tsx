/*
 * Wraps its children in the provider finder SDK, which also works with the services of benefits,
 * care team and profile. Those three contexts must therefore be mounted above it. Their services
 * join the finder's own, chosen by line of business, and the app's location and browser helpers in
 * one config.
 */
import { type ReactNode, useMemo } from 'react';

import { useRequiredContext } from '@core/hooks';
import { outsideUrl, settings } from '@platform/settings';
import { BenefitsContext } from '@sdks/benefits';
import { CareTeamContext } from '@sdks/careteam';
import { ProfileContext } from '@sdks/profile';
import {
  CommercialProviderFinderService,
  ProviderFinderSDK,
  type ProviderFinderSDKConfig,
  TolvaProviderFinderService,
} from '@sdks/providerfinder';

import { InAppBrowserWrapper } from '../../browser';
import type { BusinessContext } from '../../business';
import { getGeolocation, getLocationService } from '../../location';
import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';

/** In miles. */
const SEARCH_DISTANCE = 20;

function getProviderFinderSDKConfig(businessContext: BusinessContext): Pick<ProviderFinderSDKConfig, 'services'> {
  const Service = businessContext.forLine({
    COMMERCIAL: CommercialProviderFinderService,
    TOLVA: TolvaProviderFinderService,
  });
  return {
    services: {
      // Takes no SDK context, unlike the factory below: the location service comes from the
      // business context captured here.
      location: () => getLocationService(businessContext),
      providerFinder: (context) => new Service(context),
    },
  };
}

export function ProviderFinderContext({ children }: { children: ReactNode }) {
  const appContext = useSignedInContext('Provider Finder SDK requires logged in member');
  // Each requirement has its own message, so that a wrong nesting names the context that is
  // absent.
  const { benefitsService } = useRequiredContext(BenefitsContext, 'Provider Finder SDK requires benefitsContext');
  const { careTeamService } = useRequiredContext(CareTeamContext, 'Provider Finder SDK requires careTeamContext');
  const { profileService } = useRequiredContext(ProfileContext, 'Provider Finder SDK requires profileContext');

  // The three borrowed services are dependencies too, so a replaced service yields a new config
  // and the finder does not go on with the former one. The search distance, getGeolocation and the
  // URL are module-level values and need no entry.
  const config = useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'providerFinder'),
      ...getProviderFinderSDKConfig(appContext.businessContext),
      appState: { memberContext: appContext.appState.memberContext },
      benefitsService,
      careTeamService,
      defaultSearchDistance: SEARCH_DISTANCE,
      getGeolocation,
      profileService,
      reroRaroServiceBaseUrl: outsideUrl(settings.findCareUrl),
      webview: InAppBrowserWrapper,
    }),
    [appContext, benefitsService, careTeamService, profileService],
  );
  return <ProviderFinderSDK config={config}>{children}</ProviderFinderSDK>;
}
