/*
 * Links from the dashboard to the activity tracking screen. ValidicSessionBackground is mounted
 * along with the link, so it lives as long as this part of the dashboard does and does not wait
 * for the link to be pressed.
 */
import { Icon } from '@core/models';
import { NavigationLink } from '@ui';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { ValidicSessionBackground } from './ValidicSessionBackground';

/** The dashboard's way into activity tracking. */
export function ActivityTrackingModule() {
  const { content, getIconNode, navigation, testId } = useMyHealthDashboardContext('activityTrackingModule');
  return (
    <>
      <NavigationLink
        icon={getIconNode(Icon.FITNESS_TRACKER)}
        label={content.title}
        onPress={() => navigation.navigate(Screen.ACTIVITY_TRACKING_LANDING)}
        subtitle={content.subtitle}
        testID={testId`link`}
      />
      <ValidicSessionBackground />
    </>
  );
}
