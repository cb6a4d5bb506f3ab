import { type ReactNode, useCallback, useMemo, useRef } from 'react';

import { AppEvent, MessageCenterEvent } from '@core/events';
import { useEventBus } from '@core/hooks';
import { resourceCache, useSDKContext, useSDKServices } from '@core/sdk';

import { DigitalCareGuideLevel } from './components/CareGuide/progress';
import { dashboardContent } from './content';
import { DashboardFeatures } from './contract';
import { DashboardContextProvider, type DashboardSDKConfig, type DashboardState } from './DashboardContext';
import { DashboardNavigator } from './DashboardNavigator';
import { getIllustration } from './illustrations';
import { createGetImage } from './illustrations/images';
import { defaultStyles } from './styles';

const INITIAL_STATE: Omit<DashboardState, 'memberContext'> = {
  digitalCareGuideLevel: DigitalCareGuideLevel.Welcome,
  lastSubmittedLevel: 0,
  showBenefitsOnboardingModal: false,
  unreadMessagesCount: 0,
};

export function DashboardSDK({ config, children }: { config: DashboardSDKConfig; children?: ReactNode }) {
  const { appState, brandLogo, personalizationService } = config;
  const sdkContext = useSDKContext(config, {
    content: dashboardContent,
    featureNames: DashboardFeatures,
    getIllustration: getIllustration,
    getImage: useMemo(() => createGetImage(appState.memberContext, brandLogo), [appState.memberContext, brandLogo]),
    initialState: { ...INITIAL_STATE, ...appState },
    styles: defaultStyles,
    syncState: appState,
  });
  const services = useSDKServices(sdkContext, config);
  const refreshSeedsRef = useRef<() => void>(undefined);
  const value = useMemo(() => ({ ...sdkContext, ...services, refreshSeedsRef }), [sdkContext, services]);

  const { setState } = sdkContext;
  useEventBus(
    MessageCenterEvent.UNREAD_COUNT,
    useCallback(({ unreadCount }) => setState({ unreadMessagesCount: unreadCount }), [setState]),
  );
  // What the member is asked to do depends on the profile.
  useEventBus(
    AppEvent.PROFILE_UPDATE,
    useCallback(() => resourceCache(personalizationService.loadActionItems).clear(), [personalizationService]),
  );

  return <DashboardContextProvider value={value}>{children ?? <DashboardNavigator />}</DashboardContextProvider>;
}
