/*
 * Provides the care team SDK to its children, with the service of the member's line of business
 * and a theme adjusted for long titles. The theme is derived first, because the config that goes
 * to the SDK includes it.
 */
import { type ReactNode, useMemo } from 'react';

import type { Theme } from '@core/host';
import { CareTeamSDK, type CareTeamSDKConfig, CommercialCareTeamService, TolvaCareTeamService } from '@sdks/careteam';

import type { BusinessContext } from '../../business';
import { getLocationService } from '../../location';
import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';

/**
 * The line picks a class, not an instance; the SDK's context reaches the constructor later, when
 * the factory runs. The location factory takes no context and relies on the businessContext it
 * closes over.
 */
function getCareTeamSDKConfig(businessContext: BusinessContext): Pick<CareTeamSDKConfig, 'services'> {
  const Service = businessContext.forLine({ COMMERCIAL: CommercialCareTeamService, TOLVA: TolvaCareTeamService });
  return {
    services: { careTeam: (context) => new Service(context), location: () => getLocationService(businessContext) },
  };
}

/** Its titles keep their size and wrap. */
function withWrappingTitles(theme: Theme): Theme {
  // The app's theme is copied, not changed, so other screens keep their shrinking titles.
  const { internal } = theme.headers;
  return {
    ...theme,
    headers: { ...theme.headers, internal: (options) => internal({ ...options, adjustsFontSizeToFit: false }) },
  };
}

export function CareTeamContext({ children }: { children?: ReactNode }) {
  const appContext = useSignedInContext('Care Team SDK requires logged in user');
  const appTheme = appContext.businessContext.theme;
  // Keyed on the theme alone, so a new appContext with the same theme does not produce another
  // header function.
  const theme = useMemo(() => withWrappingTitles(appTheme), [appTheme]);
  const config = useMemo(() => {
    return {
      ...defaultSDKConfig(appContext, 'careTeam'),
      ...getCareTeamSDKConfig(appContext.businessContext),
      appState: { memberContext: appContext.appState.memberContext },
      theme,
    };
  }, [appContext, theme]);
  return <CareTeamSDK config={config}>{children}</CareTeamSDK>;
}
