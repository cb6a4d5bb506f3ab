import { AppType, SupportedPlatform } from '@models/lib/common';
import { createContext, type ReactNode, use, useLayoutEffect, useMemo } from 'react';

import { device } from '@platform/device';
import { system } from '@platform/system';

import { useMicroappIntegrationConfig } from '../config/MicroappIntegrationConfig';
import type { MicroAppLogger } from '../context/handlers';
import { useMicroAppContext } from '../context/useMicroAppContext';
import { isWebPage } from '../device';
import { useServiceClient } from '../rpc/createRpcBinding';
import { RemoteTransport } from './RemoteTransport';

const LoggerContext = createContext<MicroAppLogger | undefined>(undefined);

/** Below it, what the micro app logs goes to its own back end as well as to the host's log. */
export function MicroappLoggerContextProvider({ children }: { children: ReactNode }) {
  const { logger } = useMicroAppContext();
  const { name, version } = useMicroappIntegrationConfig();
  const { mutate } = useServiceClient();

  const transport = useMemo(() => {
    const platform = system.select({ android: SupportedPlatform.ANDROID, ios: SupportedPlatform.IOS });
    const applicationInfo = isWebPage()
      ? { name, os: navigator.userAgent, platform: SupportedPlatform.WEB, type: AppType.WEB, version }
      : { name, os: device.osVersion, platform, type: AppType.NATIVE, version };
    return new RemoteTransport({ applicationInfo, sendLogs: (batch) => mutate('utility.v1.log', batch) });
  }, [mutate, name, version]);

  // The last batch must leave before the sign-on above it forgets its token.
  useLayoutEffect(() => {
    transport.start();
    return () => void transport.stop();
  }, [transport]);

  const remoteLogger = useMemo(() => logger.child({}, [transport]), [logger, transport]);
  return <LoggerContext value={remoteLogger}>{children}</LoggerContext>;
}

/** A logger whose entries name the component that wrote them. */
export function useComponentLogger(componentKey: string): MicroAppLogger {
  const context = useMicroAppContext();
  const logger = use(LoggerContext) ?? context.logger;
  return useMemo(() => logger.child({ location: componentKey }), [componentKey, logger]);
}
