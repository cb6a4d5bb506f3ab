import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { tavrinContent } from '@context/shared/content';
import { CommonContext } from '@core/sdk';
import { ModalContextProvider } from '@ui';

import { TavrinContext, type TavrinContextValue, useAppCommonContext } from '../../state';
import { ScreenErrorBoundary } from '../errors/ScreenErrorBoundary';
import { FendraComponentsContext } from './FendraComponentsContext';

export function AppProviders({ appContext, children }: { appContext: TavrinContextValue; children: ReactNode }) {
  const { business, logger, theme } = appContext.businessContext;
  const language = appContext.appState.appLanguage;

  return (
    <ScreenErrorBoundary
      getContent={() => tavrinContent.EN}
      getTheme={() => theme}
      onError={(error, info) => logger.error('App Crashed', { error, ...info, remote: true })}
    >
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <StatusBar barStyle="light-content" />
        <FendraComponentsContext business={business} language={language} logger={logger} theme={theme}>
          <ModalContextProvider>
            <TavrinContext value={appContext}>
              <HostCommonContext>{children}</HostCommonContext>
            </TavrinContext>
          </ModalContextProvider>
        </FendraComponentsContext>
      </SafeAreaProvider>
    </ScreenErrorBoundary>
  );
}

/** Lets the host's own screens draw shared components. */
function HostCommonContext({ children }: { children: ReactNode }) {
  return (
    <CommonContext source="app" value={useAppCommonContext()}>
      {children}
    </CommonContext>
  );
}
