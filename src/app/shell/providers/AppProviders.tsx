/*
 * Wraps the app in the providers it needs, from the error boundary outside to the shared
 * components' context inside. appContext is the single input: theme, business, logger and language
 * are taken from it and handed to the layers that cannot read TavrinContext, since they stand
 * above it.
 */
import type { ReactNode } from 'react';
import { Dimensions, StatusBar } from 'react-native';
import { initialWindowMetrics, type Metrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { tavrinContent } from '@context/shared/content';
import { CommonContext } from '@core/sdk';
import { SpokenLanguage } from '@platform/spokenLanguage';
import { ModalContextProvider } from '@ui';

import { TavrinContext, type TavrinContextValue, useAppCommonContext } from '../../state';
import { ScreenErrorBoundary } from '../errors/ScreenErrorBoundary';
import { FendraComponentsContext } from './FendraComponentsContext';

/** A browser has no metrics at first, and without any the provider draws nothing until it has measured. */
function wholeWindow(): Metrics {
  // Taken as the starting frame with no insets, and used only where the library has no initial
  // metrics of its own.
  const { height, width } = Dimensions.get('window');
  return { frame: { height, width, x: 0, y: 0 }, insets: { bottom: 0, left: 0, right: 0, top: 0 } };
}

export function AppProviders({ appContext, children }: { appContext: TavrinContextValue; children: ReactNode }) {
  const { business, logger, theme } = appContext.businessContext;
  const { appLanguage: language, appLocale } = appContext.appState;

  // The boundary is outermost so that it also catches a failure in the providers. It therefore
  // gets its theme and logger from here, and its texts are the English ones whatever the app's
  // language.
  return (
    <ScreenErrorBoundary
      getContent={() => tavrinContent.EN}
      getTheme={() => theme}
      onError={(error, info) => logger.error('App Crashed', { error, ...info, remote: true })}
    >
      <SpokenLanguage value={appLocale}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics ?? wholeWindow()}>
          <StatusBar barStyle="light-content" />
          <FendraComponentsContext business={business} language={language} logger={logger} theme={theme}>
            <ModalContextProvider>
              <TavrinContext value={appContext}>
                <HostCommonContext>{children}</HostCommonContext>
              </TavrinContext>
            </ModalContextProvider>
          </FendraComponentsContext>
        </SafeAreaProvider>
      </SpokenLanguage>
    </ScreenErrorBoundary>
  );
}

/** Lets the host's own screens draw shared components. */
function HostCommonContext({ children }: { children: ReactNode }) {
  // The hook is called in a component of its own so that it runs beneath the providers; called in
  // AppProviders, it would not see the contexts supplied there.
  return (
    <CommonContext source="app" value={useAppCommonContext()}>
      {children}
    </CommonContext>
  );
}
