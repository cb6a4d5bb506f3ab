/*
 * Puts together the context in which the host runs a micro app: the member's data, the settings
 * and the handlers through which it reaches the phone and the rest of the app. App state, services
 * and navigation come from useTavrinContext, while the caller names the micro app and passes the
 * session. Two memos build on each other: the first makes the data from session and profile, the
 * second joins it with the handlers, so new data also means a new context.
 */
import type { MicroAppContext, MicroAppData } from '@microapps/runtime';
import { MicroAppName } from '@models/lib/common';
import type { MountedMicroAppName } from '@tenants/index';
import { useMemo } from 'react';

import { useTavrinContext } from '@app/state';
import { AppUrl, Business, getMbrUid, ID } from '@core/models';

import { microAppEnvironments } from './environments';
import { getLandingOptions } from './getLandingOptions';
import { createAnalyticsHandler } from './handlers/analytics';
import { createFileOperations } from './handlers/files';
import { createMicroAppLogger } from './handlers/logger';
import { createNavigationHandler } from './handlers/navigation';
import { createChatHandler, createSsoHandler } from './handlers/partners';
import { persistentStorageAdapter } from './handlers/persistentStorage';
import { documentPicker, imagePicker } from './handlers/pickers';
import { walletApi } from './handlers/wallet';
import type { LumenoSession } from './services/endpoints';
import { getLumenoAuthenticateService } from './services/LumenoAuthenticateService';

/**
 * The Record type asks for a path for every mounted micro app, so adding one without a path does
 * not compile.
 */
const BASE_PATHS: Record<MountedMicroAppName, AppUrl> = {
  [MicroAppName.CLAIMS]: AppUrl.LUMENO_CLAIMS,
  [MicroAppName.IDCARD]: AppUrl.IDCARD_LANDING,
  [MicroAppName.SPENDING_ACCOUNTS]: AppUrl.LUMENO_SPENDING_ACCOUNTS,
};

interface LumenoMicroAppOptions {
  microAppType: MountedMicroAppName;
  /** Absent where nobody is signed in. */
  session?: Required<LumenoSession>;
}

/** Everything that a micro app gets from the host. A new object comes only when one of its fields changes. */
export function useLumenoMicroApp({ microAppType, session }: LumenoMicroAppOptions): MicroAppContext {
  const { appState, businessContext, navigationHandler } = useTavrinContext();
  const { appLanguage, environment, memberContext, mockMode } = appState;
  const { brandingContext, business, logger, metrics, theme } = businessContext;
  const { themeKey } = brandingContext;
  const { authenticate } = getLumenoAuthenticateService(businessContext);

  const data = useMemo<MicroAppData>(() => {
    // Spread after the session further down, so a session field of the same name cannot replace
    // these values.
    const shared = { features: [], themeKey };
    // With nobody signed in there are no tokens and no member, only a tenant and the shared
    // fields.
    if (!session) return { ...shared, tenant: 'orlith-commercial' };
    // Without a profile both names become empty texts and the card number stays undefined, so the
    // member still has an id.
    const { firstName = '', ids, lastName = '' } = memberContext.profile ?? {};
    // On the other line a family may share the number.
    const healthCardId = business === Business.TOLVA ? ids?.[ID.HCID] : undefined;
    const member = { id: getMbrUid(memberContext), firstName, healthCardId, lastName };
    // What else the sign-on says may be about another micro app, which this one would refuse.
    return { ...session, ...shared, content: {}, member };
  }, [business, memberContext, session, themeKey]);

  // Whatever is read inside has to be among the dependencies, or the micro app keeps an outdated
  // handler. A dependency that is new at every render would bring a new context each time. Of
  // memberContext only the emulation is listed, since the other member data arrives through data.
  return useMemo(() => {
    const screenOptions = theme.headers.internal();
    // Mock mode goes before the environment, any language but ES becomes English, and an emulation
    // of whatever kind makes the micro app read-only.
    return {
      analyticsHandler: createAnalyticsHandler(metrics),
      basePath: BASE_PATHS[microAppType],
      chatHandler: createChatHandler(navigationHandler),
      data,
      documentPicker,
      environment: mockMode ? 'mock' : microAppEnvironments[environment],
      fileOperations: createFileOperations(appLanguage),
      imagePicker,
      isReadOnly: memberContext.emulation !== undefined,
      language: appLanguage === 'ES' ? 'es' : 'en',
      logger: createMicroAppLogger(logger),
      navigationHandler: createNavigationHandler(navigationHandler),
      persistentStorageAdapter,
      screenOptions,
      screenOptionsLanding: getLandingOptions(theme, microAppType),
      signOnAgain: authenticate,
      ssoHandler: createSsoHandler(navigationHandler),
      walletApi,
    };
  }, [
    appLanguage,
    authenticate,
    data,
    environment,
    logger,
    memberContext.emulation,
    metrics,
    microAppType,
    mockMode,
    navigationHandler,
    theme,
  ]);
}
