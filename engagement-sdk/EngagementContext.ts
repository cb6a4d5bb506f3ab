import type { ComponentType } from 'react';

import type { SDKConfig, WebviewUrlProvider } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';

import type { EngagementFeatures } from './contract';
import type { SdkStyles } from './styles';

export interface EngagementState {
  memberContext: MemberContext;
}

/** What the host hands over and the screens use as it is. */
interface FromHost {
  /** The dashboard's card for the member's interests. */
  interests: ComponentType;
  /** In which the member changes them. */
  interestsDrawer: ComponentType<{ onRequestClose: () => void; onSaved: () => void; visible: boolean }>;
  /** With the host of the videos. */
  videoAccount: { accountId: string; policyKey: string };
  webviewUrlProvider: WebviewUrlProvider;
}

export interface EngagementSDKConfig extends SDKConfig, FromHost {
  appState: EngagementState;
}

interface EngagementContextValue extends SDKContext<object, SdkStyles, EngagementFeatures, EngagementState>, FromHost {}

export const {
  Context: EngagementContext,
  Provider: EngagementContextProvider,
  useContext: useEngagementContext,
  useContextOnly: useEngagementContextOnly,
} = createSDKContext<EngagementContextValue>('Engagement');
