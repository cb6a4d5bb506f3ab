/*
 * Assembles the app around one app state: a navigation handler is derived from the state's
 * business context, and both go down together as the app context. `AppInit` decides whether the
 * normal navigation or its unavailable variant is drawn. The common modal stands beside that gate,
 * so it is mounted in every start-up status. The vendors wait outside the providers until the
 * first paint has passed.
 */
import { useEffect, useMemo, useState } from 'react';

import { prepareAnimations } from '@platform/animations';
import { afterFirstPaint } from '@platform/firstPaint';
import { settings } from '@platform/settings';

import type { BusinessContext } from '../business/BusinessContext';
import { AppNavigation } from '../navigation/AppNavigation';
import { navigationRef } from '../navigation/navigationRef';
import { getLinkingConfig } from '../navigation/registeredScreens';
import { TavrinNavigationHandler } from '../navigation/TavrinNavigationHandler';
import { useBackButtonHandler } from '../navigation/useBackButtonHandler';
import { type AppState, useAppContext } from '../state';
import { useVendors } from '../vendors';
import { AppInit } from './init/AppInit';
import { AppProviders } from './providers/AppProviders';
import { CommonModal } from './providers/CommonModal';
import { useLoginTrace } from './useLoginTrace';

// Not in `bootstrap`, which would bring the views and the navigator into a browser's first script.
prepareAnimations();
// The tour reads from it which screen is open.
if (settings.sandboxUrl) Object.assign(globalThis, { __navigation: navigationRef });

/** A component of its own, so that a vendor that becomes ready does not draw the whole app again. */
function Vendors({ businessContext }: { businessContext: BusinessContext }) {
  useVendors(businessContext);
  return null;
}

function useFirstPaint(): boolean {
  const [isPainted, setIsPainted] = useState(false);
  // The flag only goes from false to true, so vendors that have been mounted are not taken away by
  // it.
  useEffect(() => afterFirstPaint(() => setIsPainted(true)), []);
  return isPainted;
}

export function App({ initialState }: { initialState: AppState }) {
  const state = useAppContext(initialState);
  const { businessContext } = state;
  // A new business context brings a new handler; other state changes keep the old one, and with it
  // the navigation's props.
  const navigationHandler = useMemo(
    () => new TavrinNavigationHandler(businessContext, getLinkingConfig),
    [businessContext],
  );
  useEffect(() => {
    const getAppUrl = (screenName: string) => navigationHandler.getAppUrlForScreen(screenName);
    if (settings.sandboxUrl) Object.assign(globalThis, { __getAppUrl: getAppUrl });
  }, [navigationHandler]);
  // The spread makes a new object, so without the memo each draw of `App` would hand the context's
  // readers a new value.
  const appContext = useMemo(() => ({ ...state, navigationHandler }), [state, navigationHandler]);

  useBackButtonHandler(navigationRef, appContext);
  useLoginTrace(businessContext);
  const hasFirstPaint = useFirstPaint();

  return (
    <>
      <AppProviders appContext={appContext}>
        <AppInit unavailable={<AppNavigation navigationHandler={navigationHandler} unavailable />}>
          <AppNavigation navigationHandler={navigationHandler} />
        </AppInit>
        <CommonModal />
      </AppProviders>
      {hasFirstPaint && <Vendors businessContext={businessContext} />}
    </>
  );
}
