/*
 * Mounts the care gap SDK without children, on a config built from the signed-in app context.
 */
import { useMemo } from 'react';

import { CareGapSDK, type CareGapSDKConfig, CommercialCareGapService } from '@sdks/caregaps';

import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';

export function CareGapWrapper() {
  const appContext = useSignedInContext('Care Gap SDK requires logged in user');
  // The explicit appState and services come after the defaults and so replace any of the same
  // name; the object is rebuilt only with a new appContext.
  const config = useMemo(
    (): CareGapSDKConfig => ({
      ...defaultSDKConfig(appContext, 'careGap'),
      appState: { memberContext: appContext.appState.memberContext },
      services: { careGap: (context) => new CommercialCareGapService(context) },
    }),
    [appContext],
  );
  return <CareGapSDK config={config} />;
}
