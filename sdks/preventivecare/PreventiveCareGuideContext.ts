/*
 * Defines what the preventive care screens share and creates the context that carries it. The
 * host's config supplies the member and a factory for the service; the context value adds that
 * service to the content, styles, features and state. Apart from createSDKContext the imports are
 * types only, so they load nothing at run time.
 */
import type { SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext, PreventiveCareGuide } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BaseServiceContext } from '@core/service';

import type { PreventiveCareGuideContent } from './content';
import type { PreventiveCareGuideFeatures, PreventiveCareGuideParamList } from './contract';
import type { PreventiveCareGuideService } from './services/PreventiveCareGuideService';
import type { PreventiveCareGuideStyles } from './styles';

/**
 * serviceCode and showMarkAsDoneDrawer are separate, so the type allows an open drawer without a
 * code, and readers have to handle undefined. An answer that arrives late should be matched
 * against serviceCode, as the drawer may be for another service by then.
 */
export interface PreventiveCareGuideState {
  /** The drawer that was open last has marked its service as done. */
  markedAsDone: boolean;
  memberContext: MemberContext;
  /** The service that the drawer is for. */
  serviceCode?: PreventiveCareGuide.ServiceCode;
  showMarkAsDoneDrawer: boolean;
}

export interface PreventiveCareGuideSDKConfig extends SDKConfig {
  appState: { memberContext: MemberContext };
  services: ServiceFactories<{ preventiveCareGuide: PreventiveCareGuideService }, BaseServiceContext>;
}

export interface PreventiveCareGuideContextValue extends SDKContext<
  PreventiveCareGuideContent,
  PreventiveCareGuideStyles,
  PreventiveCareGuideFeatures,
  PreventiveCareGuideState
> {
  preventiveCareGuideService: PreventiveCareGuideService;
}

/**
 * The general names are changed to ones specific to this feature, so imports from several contexts
 * don't clash.
 */
export const {
  Provider: PreventiveCareGuideContextProvider,
  useContext: usePreventiveCareGuideContext,
  useContextOnly: usePreventiveCareGuideContextOnly,
} = createSDKContext<PreventiveCareGuideContextValue, PreventiveCareGuideParamList>('PreventiveCareGuide');
