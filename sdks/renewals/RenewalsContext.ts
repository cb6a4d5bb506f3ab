/*
 * Defines the type of the renewals context and creates the provider and the hook from it, so that
 * both agree on content, styles, features and state.
 */
import type { SDKConfig } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';

import type { RenewalsContent } from './content';
import type { RenewalsFeatures } from './contract';
import type { RenewalsStyles } from './styles';

interface RenewalsState {
  memberContext: MemberContext;
}

/**
 * Makes the host supply the feature's state, including memberContext, along with the general
 * config.
 */
export interface RenewalsSDKConfig extends SDKConfig {
  appState: RenewalsState;
}

export type RenewalsContextValue = SDKContext<RenewalsContent, RenewalsStyles, RenewalsFeatures, RenewalsState>;

export const { Provider: RenewalsContextProvider, useContextOnly: useRenewalsContextOnly } =
  createSDKContext<RenewalsContextValue>('Renewals');
