/*
 * Wraps its children in the care SDK, configured from the signed-in app context. The shared
 * defaults come first, and the care service, the member context and the webview settings are laid
 * over them.
 */
import { type ReactNode, useMemo } from 'react';

import { Business } from '@core/models';
import { CareSDK, type CareSDKConfig, CareService } from '@sdks/care';

import { InAppBrowserWrapper } from '../../browser';
import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';

/** One service serves both lines. */
function getCareSDKConfig(): Pick<CareSDKConfig, 'services'> {
  return { services: { care: (context) => new CareService(context) } };
}

export function CareContext({ children }: { children?: ReactNode }) {
  const appContext = useSignedInContext('Care SDK requires logged in user');
  // Memoized so that the SDK gets the same config object until appContext changes. Keys after the
  // spreads win over any default of the same name.
  const config = useMemo(() => {
    const { appState, businessContext } = appContext;
    // An absent care entry is fine: the visit then does not open outside.
    const { care } = businessContext.getAppConfig().externalUrls;
    return {
      ...defaultSDKConfig(appContext, 'care'),
      ...getCareSDKConfig(),
      appState: { memberContext: appState.memberContext },
      visitOpensOutside: businessContext.business === Business.TOLVA && Boolean(care?.virtualVisit),
      webview: InAppBrowserWrapper,
      webviewUrlProvider: businessContext.getWebviewUrlProvider(),
    };
  }, [appContext]);
  return <CareSDK config={config}>{children}</CareSDK>;
}
