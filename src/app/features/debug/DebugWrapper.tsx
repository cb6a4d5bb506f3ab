import { MICROAPP_VERSIONS } from '@tenants/index';
import { use, useMemo } from 'react';

import { COMMERCIAL_ENVIRONMENTS, TOLVA_ENVIRONMENTS } from '@context/shared/appConfig';
import { lazyComponent } from '@core/sdk';
import { analyticsDebugging } from '@platform/vendors';
import { DebugSDK, type DebugSDKConfig } from '@sdks/debug';

import { defaultEnvironment } from '../../environment';
import { deleteLogs, getPersistedLogs } from '../../logging';
import { AppInitContext, defaultSDKConfig, useTavrinContext } from '../../state';
import { tavrinFeatures } from '../../tavrinFeatures';

// Signed out, this menu is part of the first script.
const WellnessDemo = lazyComponent('WellnessDemo', () => import('./WellnessDemo'));

export function DebugWrapper() {
  const appContext = useTavrinContext();
  const { appUpdateAvailable, reloadApp } = use(AppInitContext);

  const config = useMemo((): DebugSDKConfig => {
    const { appState, businessContext, changeEnvironment, updateFeatureFlagOverrides, updateMockMode } = appContext;
    const { debugFeatureFlagOverrides = {}, environment, loggedIn, mockMode, recordOrPlayMode } = appState;
    const { enabledFeatures, forLine } = businessContext;
    const featureFlags = Object.fromEntries(
      tavrinFeatures.map((name) => [name, { enabled: enabledFeatures.has(name) }]),
    );

    return {
      ...defaultSDKConfig(appContext, 'debug'),
      appState: { environment, featureFlagOverrides: debugFeatureFlagOverrides, featureFlags, loggedIn, mockMode },
      appUpdate: { isAvailable: appUpdateAvailable },
      changeEnvironment,
      defaultEnvironment,
      deleteLogs,
      getPersistedLogs,
      microappVersions: MICROAPP_VERSIONS,
      recordOrPlayMode,
      reloadApp,
      startAnalyticsDebuggingSession: (url) => analyticsDebugging.startSession(url),
      supportedEnvironments: forLine({ COMMERCIAL: COMMERCIAL_ENVIRONMENTS, TOLVA: TOLVA_ENVIRONMENTS }),
      updateFeatureFlagOverrides,
      updateMockMode,
      wellnessDemo: WellnessDemo,
    };
  }, [appContext, appUpdateAvailable, reloadApp]);

  return <DebugSDK config={config} />;
}
