import { useMemo } from 'react';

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

export function App({ initialState }: { initialState: AppState }) {
  const state = useAppContext(initialState);
  const { businessContext } = state;
  const navigationHandler = useMemo(
    () => new TavrinNavigationHandler(businessContext, getLinkingConfig),
    [businessContext],
  );
  const appContext = useMemo(() => ({ ...state, navigationHandler }), [state, navigationHandler]);

  useVendors(businessContext);
  useBackButtonHandler(navigationRef, appContext);
  useLoginTrace(businessContext);

  return (
    <AppProviders appContext={appContext}>
      <AppInit unavailable={<AppNavigation navigationHandler={navigationHandler} unavailable />}>
        <AppNavigation navigationHandler={navigationHandler} />
      </AppInit>
      <CommonModal />
    </AppProviders>
  );
}
