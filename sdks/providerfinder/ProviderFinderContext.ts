/*
 * Fixes the types that the host and the finder's components agree on, and creates the context
 * between them. The host fills in the config; the context value joins its plain fields with the
 * finder's content, styles, features and state, and with the finished services. Components read
 * that value through the exported hooks and not the config.
 */
import type { ReactElement } from 'react';

import type { GetGeolocation, InAppBrowser, LocationService, SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BenefitsService } from '@sdks/benefits/contract';
import type { CareTeamService } from '@sdks/careteam/contract';
import type { ProfileService } from '@sdks/profile/contract';

import type { ProviderFinderContent } from './content';
import type { ProviderFinderFeatures, ProviderFinderParamList } from './contract';
import type { IllustrationProps, ProviderFinderIllustration } from './illustrations';
import type { ProviderFinderService } from './services/ProviderFinderService';
import type { ProviderFinderServiceContext } from './services/ProviderFinderServiceContext';
import type { ProviderFinderState } from './state';
import type { ProviderFinderStyles } from './styles';

/** What the host hands over and the finder uses as it is. */
interface FromHost {
  benefitsService: BenefitsService;
  careTeamService: CareTeamService;
  /** In miles. */
  defaultSearchDistance: number;
  getGeolocation: GetGeolocation;
  profileService: ProfileService;
  /** Fills `FIND_CARE_SERVICE_BASE_URL` in the links of texts. It ends with a slash. */
  reroRaroServiceBaseUrl: string;
  webview: InAppBrowser;
}

/**
 * Sharing `FromHost` with the context value keeps the two in step: a field added there is demanded
 * of the host and promised to the components.
 */
export interface ProviderFinderSDKConfig extends SDKConfig, FromHost {
  /**
   * The finder's first state is built from this, and it is also handed on as the state to sync
   * with.
   */
  appState: { memberContext: MemberContext };
  /**
   * These are factories, not instances. What is made from `location` and `providerFinder` appears
   * in the context value as `locationService` and `providerFinderService`.
   */
  services: ServiceFactories<
    { location: LocationService; providerFinder: ProviderFinderService },
    ProviderFinderServiceContext
  >;
}

export interface ProviderFinderContextValue
  extends
    SDKContext<ProviderFinderContent, ProviderFinderStyles, ProviderFinderFeatures, ProviderFinderState>,
    FromHost {
  getIllustration: (name: ProviderFinderIllustration, props?: IllustrationProps) => ReactElement;
  locationService: LocationService;
  providerFinderService: ProviderFinderService;
}

/**
 * The components call `useProviderFinderContext` with a name for the part that asks.
 * `useProviderFinderContextOnly` takes none, and is the hook that the stacks are given.
 */
export const {
  Context: ProviderFinderContext,
  Provider: ProviderFinderContextProvider,
  useContext: useProviderFinderContext,
  useContextOnly: useProviderFinderContextOnly,
} = createSDKContext<ProviderFinderContextValue, ProviderFinderParamList>('ProviderFinder');
