/*
 * Mounts the preventive care guide SDK for a signed-in member, with one service class whatever the
 * line of business.
 */
import { useMemo } from 'react';

import {
  PreventiveCareGuideSDK,
  type PreventiveCareGuideSDKConfig,
  PreventiveCareGuideService,
} from '@sdks/preventivecare';

import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';

export function PreventiveCareGuideWrapper() {
  const appContext = useSignedInContext('Preventive Care Guide SDK requires logged in member');
  // appState and services follow the spread, so they win over defaults of the same name.
  const config = useMemo(
    (): PreventiveCareGuideSDKConfig => ({
      ...defaultSDKConfig(appContext, 'preventiveCareGuide'),
      appState: { memberContext: appContext.appState.memberContext },
      services: { preventiveCareGuide: (context) => new PreventiveCareGuideService(context) },
    }),
    [appContext],
  );
  return <PreventiveCareGuideSDK config={config} />;
}
