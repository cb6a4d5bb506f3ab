/*
 * Mounts the service centers SDK with the app's default config plus the host's geolocation.
 */
import { useMemo } from 'react';

import { QuillonServiceCentersSDK } from '@sdks/quillonservicecenters';

import { getGeolocation } from '../../location';
import { defaultSDKConfig, useTavrinContext } from '../../state';

export function QuillonServiceCentersWrapper() {
  const appContext = useTavrinContext();
  // Memoized, so the SDK gets the same config object until the app context changes.
  const config = useMemo(
    () => ({ ...defaultSDKConfig(appContext, 'quillonServiceCenters'), getGeolocation }),
    [appContext],
  );
  return <QuillonServiceCentersSDK config={config} />;
}
