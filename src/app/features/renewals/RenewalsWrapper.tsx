/*
 * Mounts the renewals SDK with a config whose app state is narrowed to the member context.
 */
import { useMemo } from 'react';

import { RenewalsSDK } from '@sdks/renewals';

import { defaultSDKConfig, useTavrinContext } from '../../state';

export function RenewalsWrapper() {
  const appContext = useTavrinContext();
  // The appState key follows the spread, so it replaces one from the defaults.
  const config = useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'renewals'),
      appState: { memberContext: appContext.appState.memberContext },
    }),
    [appContext],
  );
  return <RenewalsSDK config={config} />;
}
