/*
 * Puts the incentives SDK around its children, with a config made from the app context. Unlike
 * features that demand a signed-in member, it reads the plain app context.
 */
import { type ReactNode, useMemo } from 'react';

import { IncentivesSDK, type IncentivesSDKConfig, IncentivesService } from '@sdks/incentives';

import { defaultSDKConfig, useTavrinContext } from '../../state';

/** One service serves both lines. */
function getIncentivesSDKConfig(): Pick<IncentivesSDKConfig, 'services'> {
  return { services: { incentives: (context) => new IncentivesService(context) } };
}

export function IncentivesContext({ children }: { children?: ReactNode }) {
  const appContext = useTavrinContext();
  // The children are not part of the config, so new children alone do not rebuild it.
  const config = useMemo(() => {
    const { environment, memberContext } = appContext.appState;
    return {
      ...defaultSDKConfig(appContext, 'incentives'),
      ...getIncentivesSDKConfig(),
      appState: { environment, memberContext },
    };
  }, [appContext]);
  return <IncentivesSDK config={config}>{children}</IncentivesSDK>;
}
