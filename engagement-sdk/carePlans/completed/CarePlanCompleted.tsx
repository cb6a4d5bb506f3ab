/*
 * Tells the member that a care plan is finished and offers two ways on, to the dashboard or to the
 * care plan goals. The plan comes from usePlan and may be missing; then the sentence that names it
 * is left out and the buttons stay. The page view is tracked on opening, and a press is tracked
 * under its own tag before it navigates.
 */
import { BodyCopy, Button, ButtonType, H1, H3 } from '@components';
import { useEffect } from 'react';
import { Image, View } from 'react-native';

import { capitalize } from '@core/format';
import { ScrollView } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useImages, useStyles } from '../../core/hooks';
import { CarePlanAnalytics } from '../tags';
import { usePlan } from '../usePlan';

/**
 * Stands outside the component so that both buttons get the same object on each render.
 */
const flat = { stretchGuard: { flex: 0 } };

/** After the last step of a care plan. */
export function CarePlanCompleted(props: Parameters<typeof usePlan>[0]) {
  const { plan, viewModel } = usePlan(props);
  const texts = useContent().carePlan.carePlanCompletedContent;
  const { carePlanGoal } = useImages().png;
  const styles = useStyles().carePlan.carePlanCompleted;
  // Both functions are called apart from the view model, so they must not rely on being called as
  // its methods.
  const { navigate, track } = viewModel;

  // Runs on opening, and again only if track itself changes. The arrow hands track's result to
  // React, which would take a returned function as cleanup, so track has to return nothing.
  useEffect(
    () => track(EngagementRoutes.CAREPLAN_COMPLETED, CarePlanAnalytics.GOAL_COMPLETED, undefined, 'trackState'),
    [track],
  );
  // Builds the press handler and does nothing yet, which is why it can be called while rendering.
  // Without a plan, carePlanType is undefined.
  const leaveFor = (route: EngagementRoutes, tag: string) => () => {
    track(EngagementRoutes.CAREPLAN_COMPLETED, tag);
    navigate(route, { params: { carePlanType: plan?.programCode } });
  };

  return (
    <ScrollView styles={{ contentContainer: styles.rootContainer }}>
      <View style={styles.headerContentWrapper}>
        <Image aria-hidden source={carePlanGoal} style={styles.image} />
        <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.title }}>
          {texts.header}
        </H1>
        <H3 styleOverrides={{ h3: styles.subTitle }}>{texts.success}</H3>
        {plan && (
          <BodyCopy styleOverrides={{ bodyCopy: styles.goalDescription }}>
            {capitalize(`${texts.completed} ${plan.name}`)}
          </BodyCopy>
        )}
      </View>
      <View style={styles.buttonsContainer}>
        <Button
          buttonText={texts.buttonText}
          onPress={leaveFor(EngagementRoutes.DASHBOARD, CarePlanAnalytics.MANAGE_MY_HEALTH)}
          styleOverrides={flat}
          type={ButtonType.LARGE_PRIMARY_ACTIVE}
        />
        <Button
          buttonText={texts.paramsButtonText}
          onPress={leaveFor(EngagementRoutes.CAREPLAN_GOALS, CarePlanAnalytics.CARE_PLANS)}
          styleOverrides={flat}
          type={ButtonType.LARGE_SECONDARY_ACTIVE}
        />
      </View>
    </ScrollView>
  );
}
