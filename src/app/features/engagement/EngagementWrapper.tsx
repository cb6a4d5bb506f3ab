import { useBehaviorSubject } from '@core/hooks';
import { EngagementSDKComponent } from '@sdks/engagement';
import { MyHealthDashboardNavigator } from '@sdks/myhealthdashboard';
import { ScreenLoading } from '@ui';

import { startState } from './startState';
import { useLegacyEngagementNavigation } from './useLegacyEngagementNavigation';

/** The My Health tab. */
export function EngagementWrapper() {
  const [start] = useBehaviorSubject(startState);
  const { additionalScreens, initialRouteName, legacyEngagementConfig } = useLegacyEngagementNavigation(start);
  // A link may lead to a screen that is known only once the area has started.
  if (start === 'waiting') return <ScreenLoading />;

  return (
    <EngagementSDKComponent config={legacyEngagementConfig}>
      <MyHealthDashboardNavigator additionalScreens={additionalScreens} initialRouteName={initialRouteName} />
    </EngagementSDKComponent>
  );
}
