/*
 * Introduces a plan and offers two ways on: to its steps or back to the dashboard.
 * handleNavigation sends the member here while no step is done, with the plan's type in the
 * params. This screen loads nothing itself; it passes those params on, and the next screen finds
 * the plan by them.
 */
import { BodyCopy, Button, ButtonType, H1 } from '@components';
import { useEffect } from 'react';
import { View } from 'react-native';

import { ScrollView } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { CarePlanAnalytics } from '../tags';

/** Introduces a care plan that nobody has begun. */
export function CarePlanStart(props: Parameters<typeof useNavigationParams>[0]) {
  const params = useNavigationParams(props);
  // These are called without their object, so they must keep working when detached from the view
  // model.
  const [{ navigate, navigateReplace, track }] = useViewModel('carePlanDashboard');
  const { dashboard, planStartButton, planStartHeading, planStartTitle } =
    useContent().carePlan.carePlanDashboardContent;
  const styles = useStyles().carePlan.carePlanStart;

  // Reports the visit on mount and again only if track changes identity. The arrow returns what
  // track returns, which React would call as a cleanup if it were a function.
  useEffect(
    () => track(EngagementRoutes.CAREPLAN_START, CarePlanAnalytics.CAREPLAN_START, undefined, 'trackState'),
    [track],
  );
  const onViewPress = () => {
    track(EngagementRoutes.CAREPLAN_START, CarePlanAnalytics.VIEW_PLAN_BUTTON);
    // The params go on unchanged: without carePlanType, usePlan would settle for the first plan,
    // which is the wrong one for a member who opened the second.
    navigateReplace({ params, routeName: EngagementRoutes.CAREPLAN_GOALS });
  };

  return (
    <ScrollView styles={{ contentContainer: styles.rootContainer }}>
      <View style={styles.bodyContainer}>
        <H1 maxFontSizeMultiplier={1.2} styleOverrides={{ h1: styles.title }}>
          {planStartHeading}
        </H1>
        <BodyCopy styleOverrides={{ bodyCopy: styles.contentText }}>{planStartTitle}</BodyCopy>
      </View>
      <View style={styles.button}>
        <Button
          buttonText={planStartButton}
          onPress={onViewPress}
          styleOverrides={{ stretchGuard: { flex: 0 } }}
          testID="engagement.carePlans.start"
          type={ButtonType.LARGE_PRIMARY_WHITE}
        />
        <Button
          buttonText={dashboard}
          onPress={() => navigate(EngagementRoutes.DASHBOARD)}
          styleOverrides={{ stretchGuard: { flex: 0 } }}
          type={ButtonType.LARGE_SECONDARY_WHITE}
        />
      </View>
    </ScrollView>
  );
}
