/*
 * Lists the activities of one step of the active plan. The step's data comes from two places: the
 * plan already in hand supplies the title, name and order, and getActionPlanStep supplies the
 * activities. Coming back to the screen drops the cached step, so that statuses changed on an
 * activity's screen can be read anew.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { useAnalyticsOnFocus, useRefocusEffect } from '@core/hooks';
import { resourceCache, useAsyncResource } from '@core/sdk';
import { ScrollView, Text } from '@ui';

import { NoActionPlan } from '../../components/plans/NoActionPlan';
import { MY_HEALTH_DASHBOARD_TAGS, type MyHealthDashboardParamList, type Screen } from '../../contract';
import { type ActiveActionPlan, useActiveActionPlan } from '../../hooks/useActiveActionPlan';
import { useMyHealthDashboardContext, useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import { ActionPlanActivityLink } from './ActionPlanActivityLink';

function Step({ actionPlan }: { actionPlan: ActiveActionPlan }) {
  const { actionPlansService, content, navigation } = useMyHealthDashboardContext('actionPlanStep');
  const { actionPlans } = useMyHealthDashboardContextOnly().content;
  const { stepId } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.ACTION_PLAN_STEP>>().params;
  const { getActionPlanStep } = actionPlansService;
  // Serves both as the argument of the read and as the key for deleting its cache entry, so the
  // two have to stay the same.
  const request = { actionPlanId: actionPlan.id, stepId };
  const [readStep] = useAsyncResource(getActionPlanStep, request);
  useRefocusEffect(() => resourceCache(getActionPlanStep).delete(request));

  // The route's stepId may not occur in the plan. The header title is then blank and the analytics
  // fields are undefined, but the request is still made.
  const step = actionPlan.steps.find(({ id }) => id === stepId);
  // A step number such as "Step 2:" becomes "Step 2"; only the first colon is removed.
  const title = step?.stepNumber.replace(':', '') ?? '';
  // A layout effect sets the header before the screen is painted, and its dependencies keep it
  // from running on every render.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const analyticsData = {
    'a.actionPlanName': actionPlans[actionPlan.id]?.title,
    'a.actionPlanStepName': step?.title,
    'a.actionPlanStepOrder': step?.order,
  };
  useAnalyticsOnFocus({ data: analyticsData, tag: MY_HEALTH_DASHBOARD_TAGS.STATES.ACTION_PLAN_STEP_DETAIL });

  return (
    <ScrollView>
      <Text h1 role="heading">
        {content.title}
      </Text>
      {readStep().activities.map((activity) => (
        <ActionPlanActivityLink
          activity={activity}
          analyticsData={{
            ...analyticsData,
            'a.actionPlanActivityName': activity.title,
            'a.actionPlanActivityType': activity.type,
          }}
          key={activity.id}
        />
      ))}
    </ScrollView>
  );
}

/** One step of the plan in progress, with the activities to choose from. */
export function ActionPlanStep() {
  // Step needs the plan's id for its request, so it is mounted only once a plan is known.
  const { actionPlan } = useActiveActionPlan();
  return actionPlan ? <Step actionPlan={actionPlan} /> : <NoActionPlan />;
}
