/*
 * Supplies sample answers for badges, action plans and activity tracking. The ids form a chain:
 * the plan names its current task, the task names its plan and holds an activity, and the activity
 * refers to the challenge. Plan, task and activity ids come from the same constants and helpers,
 * so the links hold when the plan changes.
 */
import { Engagement } from '@core/models';
import { mocksOf } from '@core/service';

import { activityIdOf, taskIdOf } from '../content/planCatalog';
import type { badgesEndpoints } from '../services/badges/endpoints';
import type { plansEndpoints } from '../services/plans/endpoints';
import type { ActionPlanDTO, TaskDTO } from '../services/plans/wire';
import type { trackingEndpoints } from '../services/tracking/endpoints';

const { ActionPlanCategory, ActionPlanId, ActionPlanStatus, ActivityType, BadgeID, BadgeLevel, MetricType } =
  Engagement;

const planId = ActionPlanId.GET_ACTIVE;
/**
 * The number is the place of the task in the plan and must agree with taskOrder in the sample
 * task.
 */
const taskId = taskIdOf(planId, 1);

/**
 * Used alone in the list of plans, and with its tasks added in the answer for one plan.
 */
export const mockPlan: ActionPlanDTO = {
  actionPlanId: planId,
  category: ActionPlanCategory.GetActive,
  currentTaskId: taskId,
  displayPrograms: [],
  status: ActionPlanStatus.Active,
  tasksCompleted: 0,
  totalTasks: 3,
};

/**
 * With satisfies the object is checked but keeps its own narrower type, so a test can read the
 * fields given here without allowing for absent ones. The reference 'challenge-1' must equal the
 * id of the challenge below.
 */
export const mockTask = {
  actionPlanId: planId,
  activities: [
    {
      activityId: activityIdOf(taskId, 1),
      activityType: ActivityType.Challenge,
      feedback: [{ question: 'Was this helpful?', questionId: 'helpful' }],
      referenceId: 'challenge-1',
    },
  ],
  duration: 5,
  isMandatory: true,
  taskId,
  taskOrder: 1,
} satisfies TaskDTO;

/**
 * Of the two device types one is connected and has a link to disconnect, the other has a link to
 * connect. In the summary, steps already have a chosen device and sleep has no connected one, so
 * useFixActivityTrackingNoTracker finds nothing to repair and sends no update. Take away the
 * chosen device for steps and it would send one.
 */
export const planMocks = mocksOf<typeof badgesEndpoints & typeof plansEndpoints & typeof trackingEndpoints>({
  both: {
    CONSUME_ACTION_PLAN_CONTENT: undefined,
    GET_ACTION_PLAN: { ...mockPlan, tasks: [{ taskId }] },
    GET_ACTION_PLANS: { actionPlans: [mockPlan] },
    GET_ACTION_PLAN_CHALLENGE: {
      contentType: 'challenge',
      days: [{ articles: [], id: 'day-1', recipe: [], text: 'Walk for ten minutes.', title: 'Day 1', videos: [] }],
      id: 'challenge-1',
      images: [{ id: 'walk' }],
      subtitle: 'One small step',
      title: 'Walk after lunch',
    },
    GET_ACTION_PLAN_MEAL_PLAN: {
      id: 'meals-1',
      levels: [{ days: [{ slots: [{ calories: 340, timeSlot: 'Breakfast' }] }], uiElements: [] }],
      title: 'A balanced week',
    },
    GET_ACTION_PLAN_TASK: mockTask,
    GET_ACTIVITY_TRACKING_INTEGRATIONS: {
      deviceTypes: [
        { connectUrl: 'https://devices.example/connect/fitbit', displayName: 'Fitbit', type: 'fitbit' },
        {
          disconnectUrl: 'https://devices.example/disconnect/garmin',
          displayName: 'Garmin',
          isConnected: true,
          type: 'garmin',
        },
      ],
      validicMobileToken: 'mobile-1',
      validicOrgId: 'tavrin',
      validicUserId: 'user-1',
    },
    GET_ACTIVITY_TRACKING_METRICS: { metricLists: [] },
    GET_ACTIVITY_TRACKING_SUMMARY: {
      devices: { conflictInd: false },
      metrics: [
        { connectedDeviceTypes: ['garmin'], name: MetricType.Steps, selectedDeviceType: 'garmin', value: 6120 },
        { name: MetricType.Sleep, value: 27_000 },
      ],
    },
    GET_BADGES: {
      achievements: [
        {
          achievementId: BadgeID.ACHIEVE,
          earnedBadge: BadgeLevel.BRONZE,
          earnedPoints: 1,
          targetBadge: BadgeLevel.SILVER,
          targetPoints: 3,
        },
      ],
    },
    RATE_ACTION_PLAN: { earnedPoints: 0 },
    RATE_ACTION_PLAN_ACTIVITY: { isSuccess: true },
    REGISTER_ACTION_PLAN: undefined,
    REGISTER_ACTION_PLAN_ACTIVITY: undefined,
    UNREGISTER_ACTION_PLAN_ACTIVITY: undefined,
    UPDATE_METRIC_INTEGRATIONS: undefined,
  },
});
