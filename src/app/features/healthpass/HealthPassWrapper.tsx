/*
 * Mounts the health pass SDK for a signed-in member. The business line picks the service class,
 * and the app's defaults, member context and secure storage are merged into one config.
 */
import { useMemo } from 'react';

import { HealthPassSDK, type HealthPassSDKConfig, HealthPassService, TolvaHealthPassService } from '@sdks/healthpass';

import type { BusinessContext } from '../../business';
import { defaultSDKConfig } from '../../state';
import { getSecureStorage, SecureStorageNamespace } from '../../storage';
import { useSignedInContext } from '../useSignedInContext';

function getHealthPassSDKConfig({ forLine }: BusinessContext): Pick<HealthPassSDKConfig, 'services'> {
  // Picks the class here, but an instance is made when the SDK calls the factory with its context.
  const Service = forLine({ COMMERCIAL: HealthPassService, TOLVA: TolvaHealthPassService });
  return { services: { healthPass: (context) => new Service(context) } };
}

export function HealthPassWrapper() {
  const appContext = useSignedInContext('HealthPass SDK requires logged in member');
  // Kept until the app context changes, so a plain re-render hands the SDK the same config object.
  const config = useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'healthPass'),
      ...getHealthPassSDKConfig(appContext.businessContext),
      appState: { memberContext: appContext.appState.memberContext },
      secureStorage: getSecureStorage(SecureStorageNamespace.HealthPass),
    }),
    [appContext],
  );
  return <HealthPassSDK config={config} />;
}
