import type { ContentArea } from '@context/shared/content';
import type { CommonContextValue, SDKConfig } from '@core/host';
import { useSameRecord } from '@core/sdk';

import { type TavrinContextValue, useTavrinContext } from './TavrinContext';

function commonContext({ businessContext, navigationHandler }: TavrinContextValue): CommonContextValue {
  const { getIcon, metrics, theme } = businessContext;
  return { getIcon, getIconNode: getIcon, metrics, navigationHandler, theme };
}

/**
 * The base of a feature's configuration. The wrapper lays `get<X>SDKConfig(businessContext)` and its own fields
 * over it, in a `useMemo` on the app context. It carries every enabled flag and not only the feature's own, because
 * the access rules in a feature's content name flags of other features.
 */
export function defaultSDKConfig(appContext: TavrinContextValue, sdkName: ContentArea): SDKConfig {
  const { appState, businessContext } = appContext;
  return {
    ...commonContext(appContext),
    contentOverrides: businessContext.getContentOverrides(sdkName),
    enabledFeatures: businessContext.enabledFeatures,
    language: appState.appLanguage,
    logger: businessContext.logger,
    serviceProvider: businessContext.serviceProvider,
  };
}

/** The value of `CommonContext` for the host's own screens. */
export function useAppCommonContext(): CommonContextValue {
  return useSameRecord(commonContext(useTavrinContext()));
}
