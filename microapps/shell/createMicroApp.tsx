import {
  type AnalyticsMapping,
  AnalyticsProvider,
  CacheClientProvider,
  createDecoratedAnalyticsHandler,
  DeviceTypeProvider,
  getInitialRouteNameFromPathname,
  isPublicContext,
  MicroappAuthSync,
  type MicroAppContext,
  MicroAppContextProvider,
  MicroappIntegrationConfigProvider,
  MicroappLoggerContextProvider,
  type NavigationPathConfig,
  useGenerateConfig,
} from '@microapps/runtime';
import { ComponentsContentProvider, kitContent, ThemeProvider } from '@microapps/ui';
import { microappContextSchemaOf } from '@models/lib/common';
import type { MountedMicroAppName } from '@tenants/index';
import { type ComponentType, Fragment, type ReactNode, useMemo } from 'react';
import type { z } from 'zod';

import { MicroappRemoteConfigProvider } from './MicroappRemoteConfig';

interface MicroAppDefinition<Name extends string> {
  name: MountedMicroAppName;
  /** What the host's `data` must hold. */
  dataSchema: z.ZodType;
  /** From `createRpcBinding`. */
  rpc: { RpcProvider: ComponentType<{ children: ReactNode }> };
  /** From `createTenantAnalyticsMapping`. */
  getAnalyticsMapping: (tenant: string) => Promise<AnalyticsMapping>;
  /** Called when the micro app is first drawn, so that no screen is evaluated before. */
  getNavigator: () => ComponentType<{ initialRouteName?: Name }>;
  pathConfig: NavigationPathConfig<Name>;
  /** What the screens share. */
  Providers?: ComponentType<{ children: ReactNode }>;
  /** For the form that is shown before login. */
  isPublic?: boolean;
}

export interface MicroAppProps<Name extends string = string> {
  context: MicroAppContext;
  initialRouteName?: Name;
  /** Starts the micro app without drawing a screen. */
  preloadOnly?: boolean;
}

/**
 * Builds a micro app's one component, which the host mounts with its context. It draws nothing until its
 * configuration is there, nor in a context of the other form.
 */
export function createMicroApp<Name extends string>({
  dataSchema,
  getAnalyticsMapping,
  getNavigator,
  isPublic = false,
  name,
  pathConfig,
  Providers = Fragment,
  rpc: { RpcProvider },
}: MicroAppDefinition<Name>): ComponentType<MicroAppProps<Name>> {
  const contextSchema = microappContextSchemaOf(dataSchema);
  const SignOn = isPublic ? Fragment : MicroappAuthSync;

  return function MicroApp({ context, initialRouteName, preloadOnly = false }) {
    const { analyticsHandler, basePath, data, language } = useMemo(() => {
      contextSchema.parse(context);
      return context;
    }, [context]);

    const decoratedContext = useMemo(
      () => ({
        ...context,
        analyticsHandler: createDecoratedAnalyticsHandler(getAnalyticsMapping(data.tenant), analyticsHandler),
      }),
      [analyticsHandler, context, data.tenant],
    );

    const config = useGenerateConfig(context, name);
    const isReady = isPublic ? isPublicContext(context) : Boolean(data.member && data.accessToken);
    if (!config || !isReady) return null;

    const Navigator = getNavigator();
    const screens = preloadOnly ? null : (
      <Providers>
        <Navigator initialRouteName={initialRouteName ?? getInitialRouteNameFromPathname(pathConfig, basePath)} />
      </Providers>
    );
    return (
      <DeviceTypeProvider>
        <ComponentsContentProvider content={language === 'es' ? kitContent.ES : {}}>
          <MicroAppContextProvider value={decoratedContext}>
            <ThemeProvider themeKey={data.themeKey}>
              <MicroappIntegrationConfigProvider value={config}>
                <CacheClientProvider language={language}>
                  <SignOn>
                    <RpcProvider>
                      <MicroappRemoteConfigProvider>
                        <MicroappLoggerContextProvider>
                          {isPublic ? (
                            screens
                          ) : (
                            <AnalyticsProvider handler={decoratedContext.analyticsHandler}>{screens}</AnalyticsProvider>
                          )}
                        </MicroappLoggerContextProvider>
                      </MicroappRemoteConfigProvider>
                    </RpcProvider>
                  </SignOn>
                </CacheClientProvider>
              </MicroappIntegrationConfigProvider>
            </ThemeProvider>
          </MicroAppContextProvider>
        </ComponentsContentProvider>
      </DeviceTypeProvider>
    );
  };
}
