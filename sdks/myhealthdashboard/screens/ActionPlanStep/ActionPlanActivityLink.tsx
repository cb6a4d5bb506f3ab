/*
 * Renders one activity of a step as a link and sends a press to the screen that suits its type.
 * Challenges and meal plans have screens of their own, while articles and videos share the content
 * screen, which is told that it was opened from a plan. Each press is tracked first with the data
 * supplied by the step screen.
 */
import { Engagement, Icon } from '@core/models';
import { NavigationLink } from '@ui';

import { MY_HEALTH_DASHBOARD_TAGS, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { StepActivity } from '../../services/plans/types';

const { ActionPlanActivityStatus, ActivityType } = Engagement;

interface ActionPlanActivityLinkProps {
  activity: StepActivity;
  /**
   * Sent unchanged with the press, so the caller has to include the activity's own name and type.
   */
  analyticsData: Record<string, unknown>;
}

export function ActionPlanActivityLink({ activity, analyticsData }: ActionPlanActivityLinkProps) {
  const { content, getIconNode, metrics, navigation, styles, testId } =
    useMyHealthDashboardContext('actionPlanActivityLink');
  const { actionPlanId, id, referenceId, status, taskId, title = '', type } = activity;

  function onPress() {
    metrics.trackAction(MY_HEALTH_DASHBOARD_TAGS.ACTIONS.ACTION_PLANS_STEP_DETAIL_ACTIVITY_LINK, analyticsData);
    // The chain has no final else: a press on another type is tracked but opens nothing.
    if (type === ActivityType.Challenge) {
      // The target looks its activity up by referenceId and step, not by the activity's own id.
      navigation.navigate(Screen.ACTION_PLAN_CHALLENGE, { challengeId: referenceId, stepId: taskId, title });
    } else if (type === ActivityType.MealPlan) {
      navigation.navigate(Screen.ACTION_PLAN_MEAL_PLAN, { mealPlanId: referenceId, stepId: taskId, title });
    } else if (type === ActivityType.Article || type === ActivityType.Video) {
      navigation.navigate(Screen.HEALTH_NEWS_CONTENT, {
        actionPlanActivity: { activityId: id },
        actionPlanId,
        fromActionPlan: 'single-day',
        healthwise: false,
        id: referenceId,
        taskId,
        type: type === ActivityType.Article ? 'article' : 'video',
      });
    }
  }

  // An activity without a status is labelled as inactive.
  return (
    <NavigationLink
      icon={getIconNode(type === ActivityType.Video ? Icon.PLAY_ROUND : Icon.MENU)}
      label={title}
      onPress={onPress}
      styles={styles.link}
      subtitle={content.status[status ?? ActionPlanActivityStatus.Inactive]}
      testID={testId`activity-${id}`}
    />
  );
}
