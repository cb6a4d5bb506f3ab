/*
 * Assembles the wellness SDK's configuration from the signed-in member's app context, adding the
 * host's own interest components to the defaults.
 */
import { useMemo } from 'react';

import type { EngagementSDKConfig } from '@sdks/engagement';
import { UpdateInterestsDrawer } from '@sdks/myhealthdashboard';

import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';
import { Interests } from './Interests';

export function useEngagementSDKConfig(): EngagementSDKConfig {
  const appContext = useSignedInContext('Engagement SDK requires logged in member');
  // The spread comes first, so the entries below it win over the defaults. The object stays the
  // same until the context changes.
  return useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'engagement'),
      appState: { memberContext: appContext.appState.memberContext },
      interests: Interests,
      interestsDrawer: UpdateInterestsDrawer,
      videoAccount: appContext.businessContext.getAppConfig().brightcove,
      webviewUrlProvider: appContext.businessContext.getWebviewUrlProvider(),
    }),
    [appContext],
  );
}
