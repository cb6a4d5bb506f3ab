/*
 * Runs start-up and holds the result that decides which of three views is drawn: loading,
 * unavailable or the app. The status drives the work as well: whenever it is `LOADING`, the layout
 * effect starts a run, whose result replaces the state. Everything below reads the outcome, and
 * the means to reload, from `AppInitContext`. Public features that start-up missed, or that a new
 * business context needs, are fetched beside this without going back to the loading view.
 */
import {
  type ReactNode,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';

import { loadAppFonts } from '@context/shared/theme/loadAppFonts';
import { consoleLog, semanticVersionCompare } from '@core/utils';
import { openAppStorePage } from '@platform/appStore';
import { device } from '@platform/device';
import { crashReporting } from '@platform/vendors';

import { prepareAuthScreen } from '../../features/auth/authScreen';
import { AppInitContext, type AppInitValue, AppStatus, useTavrinContext } from '../../state';
import { AppLoading } from './AppLoading';
import { getPublicFeaturesLoader } from './loaders';
import { startUp, type StartUpResult } from './startUp';
import { useMissedFeatures } from './useMissedFeatures';
import { useNotifyAppUpdateMessage } from './useNotifyAppUpdateMessage';
import { useVpnStatus } from './useVpnStatus';

const STARTING: StartUpResult = { appStatus: AppStatus.LOADING };

function updateApp() {
  openAppStorePage().catch((error: unknown) => consoleLog.warn('Could not open the app store', error));
}

/** The start-up gate: it shows its children once the app is ready, and `unavailable` when it cannot be. */
export function AppInit({ children, unavailable }: { children: ReactNode; unavailable: ReactNode }) {
  const { businessContext } = useTavrinContext();
  const [{ appStatus, isOperatingSystemNotSupported, latestAvailableAppVersion }, setResult] = useState(STARTING);
  const startedWith = useRef(businessContext);

  // An effect event sees the newest business context without being a dependency, so a change of
  // context does not run start-up again.
  const start = useEffectEvent(async () => {
    startedWith.current = businessContext;
    // The fonts load alongside, and the gate opens only when both are done; only the start-up
    // result is kept.
    const [result] = await Promise.all([startUp(businessContext), loadAppFonts()]);
    return result;
  });
  // The calls leave before the loading screen is painted, not after.
  useLayoutEffect(() => {
    if (appStatus === AppStatus.LOADING) void start().then(setResult);
  }, [appStatus]);

  // While the start-up calls are under way.
  useEffect(prepareAuthScreen, []);

  // Another line of business or environment has its own public features. The screen stays while they load.
  useEffect(() => {
    // `start` has already noted its context by now, since layout effects run before this one. The
    // first mount therefore does not ask for the same features twice.
    if (businessContext !== startedWith.current) void getPublicFeaturesLoader(businessContext)();
  }, [businessContext]);
  useMissedFeatures(businessContext);

  // A VPN explains many failed calls.
  const { vpnStatus } = useVpnStatus();
  useEffect(() => void crashReporting.setAttribute('vpn', String(vpnStatus)), [vpnStatus]);

  // An installed 5.1.0 with 5.2.0 available compares above zero and gives true; an equal version,
  // or none known, gives false.
  const appUpdateAvailable =
    !!latestAvailableAppVersion && semanticVersionCompare(latestAvailableAppVersion, device.appVersion) > 0;
  useNotifyAppUpdateMessage({ appStatus, appUpdateAvailable, latestAvailableAppVersion, updateApp });

  // Back to `LOADING`, which unmounts the children and makes the layout effect start again. During
  // a run the state is already this object, so a second call changes nothing.
  const reloadApp = useCallback(() => setResult(STARTING), []);
  const value = useMemo(
    (): AppInitValue => ({
      appStatus,
      appUnavailableErrorContext: appStatus === AppStatus.ERROR ? { isOperatingSystemNotSupported } : undefined,
      appUpdateAvailable,
      reloadApp,
      updateApp,
    }),
    [appStatus, appUpdateAvailable, isOperatingSystemNotSupported, reloadApp],
  );

  return (
    <AppInitContext value={value}>
      {appStatus === AppStatus.LOADING && <AppLoading delayed />}
      {appStatus === AppStatus.ERROR && unavailable}
      {appStatus === AppStatus.READY && children}
    </AppInitContext>
  );
}
