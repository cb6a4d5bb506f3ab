/*
 * Defines the types of the incentives context and creates it. The context value joins the content,
 * styles, features and state of the SDK with the incentives service, and `createSDKContext`
 * supplies the provider and hooks, which are exported under names of their own.
 */
import type { SDKConfig, ServiceFactories } from '@core/host';
import type { Environment, MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BaseServiceContext } from '@core/service';

import type { IncentivesContent } from './content';
import type { IncentivesFeatures, IncentivesParamList } from './contract';
import type { IncentivesService } from './services/IncentivesService';
import type { IncentivesStyles } from './styles';

interface IncentivesState {
  environment: Environment;
  memberContext: MemberContext;
}

export interface IncentivesSDKConfig extends SDKConfig {
  appState: IncentivesState;
  /**
   * The config takes a factory for the service, whereas the context value holds the service
   * itself.
   */
  services: ServiceFactories<{ incentives: IncentivesService }, BaseServiceContext>;
}

export interface IncentivesContextValue extends SDKContext<
  IncentivesContent,
  IncentivesStyles,
  IncentivesFeatures,
  IncentivesState
> {
  incentivesService: IncentivesService;
}

export const {
  Context: IncentivesContext,
  Provider: IncentivesContextProvider,
  useContext: useIncentivesContext,
  useContextOnly: useIncentivesContextOnly,
} = createSDKContext<IncentivesContextValue, IncentivesParamList>('Incentives');
