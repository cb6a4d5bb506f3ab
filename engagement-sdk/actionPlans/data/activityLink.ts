import { EngagementRoutes } from '../../contract';
import { ActivityType } from './ActionPlan';

const routes: Partial<Record<string, EngagementRoutes>> = {
  [ActivityType.ARTICLE]: EngagementRoutes.HEALTH_NEWS_DETAIL_ARTICLE,
  [ActivityType.CHALLENGE]: EngagementRoutes.ACTION_PLAN_CHALLENGE,
  [ActivityType.MEALPLAN]: EngagementRoutes.ACTION_PLAN_MEALPLAN,
  [ActivityType.VIDEO]: EngagementRoutes.HEALTH_NEWS_DETAIL_VIDEO,
};

interface LinkedActivity {
  actionPlanId: string;
  activityId: string;
  /** In any case. */
  activityType: string;
  inProgress: boolean;
  referenceId: string;
  taskId: string;
}

/** The screen of an activity, with all that its kinds of screen read. */
export function getActivityLink({
  actionPlanId,
  activityId,
  activityType,
  inProgress,
  referenceId,
  taskId,
}: LinkedActivity): [route: EngagementRoutes, params: Record<string, unknown>] {
  const type = activityType.toLowerCase();
  return [
    routes[type] ?? EngagementRoutes.ACTION_PLAN_SELECT,
    {
      actionPlanActivity: { activityId, activityType, referenceId },
      actionPlanId,
      activityId,
      activityReferenceId: referenceId,
      activityType: type,
      challengeId: referenceId,
      fromActionPlan: type === ActivityType.CHALLENGE ? 'multi-day' : 'single-day',
      hideActions: true,
      inProgress,
      stepId: taskId,
      taskId,
      topicId: referenceId,
    },
  ];
}
