/*
 * Mounts React Navigation's container around the signed-in or the signed-out tree, chosen by the
 * app state and by whether start-up failed. The signed-in tree comes from a lazily loaded module,
 * and a loading view takes the container's place until it arrives. The navigation handler supplies
 * the linking options and the maintenance interceptor, and opens a pending link once the container
 * is ready.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';

import { NavigationInterceptionProvider } from '@core/navigation';
import { ExposeUnsafeSuspense, useLazyModule } from '@core/sdk';
import { announceFirstScreen } from '@platform/firstPaint';

import { AppColdState } from '../shell/cold/AppColdState';
import { signedInApp } from '../shell/hot/signedInApp';
import { AppLoading } from '../shell/init/AppLoading';
import { useTavrinContext } from '../state';
import { navigationRef } from './navigationRef';
import { SlideGuard } from './SlideGuard';
import type { TavrinNavigationHandler } from './TavrinNavigationHandler';
import { useNavigationState } from './useNavigationState';

/**
 * Held at module level, so the container gets the same theme object at every render.
 */
const SIGNED_OUT_THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

interface AppNavigationProps {
  navigationHandler: TavrinNavigationHandler;
  /** Start-up failed: only the signed-out tree is shown, and incoming links stay pending. */
  unavailable?: boolean;
}

/** The navigation container. It is built anew at every login and logout, so no screen outlives its member. */
export function AppNavigation({ navigationHandler, unavailable }: AppNavigationProps) {
  const { appState, businessContext } = useTavrinContext();
  const { onNavigationStateChange } = useNavigationState(navigationHandler);
  // A failed start-up counts as logged out here, even when the app state says otherwise.
  const loggedIn = appState.loggedIn && !unavailable;
  const treeKey = loggedIn ? 'logged in' : 'logged out';
  const signedIn = useLazyModule(signedInApp, loggedIn);
  // The linking configuration has no screens until this module is loaded, so a container mounted
  // now could not resolve its first link. The return stands after the hooks, which must run in
  // every render.
  if (loggedIn && !signedIn) return <AppLoading delayed />;

  function onReady() {
    announceFirstScreen();
    // The container reports only later changes through `onStateChange`, so the first state is
    // passed on here.
    onNavigationStateChange();
    // Not before this point: a link is dropped while `navigationRef` is not ready.
    if (!unavailable) void navigationHandler.incomingLinks.openPendingLink();
  }

  return (
    <ExposeUnsafeSuspense message="AppNavigation Suspended; likely you forgot to wrap a useAsyncResource call in an error/suspense boundary">
      <NavigationContainer
        key={unavailable ? 'appUnavailable' : treeKey}
        documentTitle={{ enabled: false }}
        fallback={<AppLoading delayed />}
        linking={unavailable ? undefined : navigationHandler.linkingOptions}
        onReady={onReady}
        onStateChange={onNavigationStateChange}
        onUnhandledAction={({ type }) => businessContext.logger.debug(`No navigator handled ${type}`)}
        ref={navigationRef}
        theme={loggedIn ? DefaultTheme : SIGNED_OUT_THEME}
      >
        <NavigationInterceptionProvider maintenanceInterceptor={navigationHandler.maintenanceInterceptor}>
          <SlideGuard>{loggedIn && signedIn ? <signedIn.SignedInTree /> : <AppColdState />}</SlideGuard>
        </NavigationInterceptionProvider>
      </NavigationContainer>
    </ExposeUnsafeSuspense>
  );
}
