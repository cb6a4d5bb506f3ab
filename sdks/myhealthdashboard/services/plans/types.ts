import type { DateTime } from 'luxon';

import type { Engagement } from '@core/models';

/** What a plan's content entry gives to its records. */
interface PlanTexts {
  deviceRequired: boolean;
  images: { card: string };
  name: string;
  planDetailDescription: string;
  planDetailTitle: string;
  planListActivePlanSubtitle: string;
  planListSubtitle: string;
  widgetSubtitle: string;
}

interface PlanRecord extends PlanTexts {
  category: Engagement.ActionPlanCategory;
  id: string;
  programs: { description: string; id: string; imageUrl: string; name: string }[];
  status: Engagement.ActionPlanStatus;
  totalSteps: number;
}

/** An entry of the list of plans. */
export interface ActionPlanSummary extends PlanRecord {
  activityType?: Engagement.ActivityType;
  createdDate?: DateTime;
  currentActivityId?: string;
  currentStepId?: string;
  stepsCompleted?: number;
}

/** One plan with its steps. */
export interface ActionPlanDetails extends PlanRecord {
  steps: StepDetails[];
  stepsCompleted: number;
}

export interface StepDetails {
  actionPlanId: string;
  activities: StepActivity[];
  duration: number;
  id: string;
  isMandatory: boolean;
  /** Counted from 1. */
  order: number;
  status?: Engagement.ActionPlanStepStatus;
  /** Its label, such as "Step 1:". */
  stepNumber: string;
  title: string;
}

export interface ActivityFeedback {
  question: string;
  questionId: string;
}

export interface StepActivity {
  actionPlanId: string;
  createdDate?: DateTime;
  feedback: ActivityFeedback[];
  id: string;
  /** The id of the article, video, challenge or meal plan that it opens. */
  referenceId: string;
  status?: Engagement.ActionPlanActivityStatus;
  taskId: string;
  title?: string;
  type: Engagement.ActivityType;
}

export interface ActionPlanImage {
  height: number;
  uri: string;
  width: number;
}

export interface ChallengeItem {
  id: string;
  title: string;
  type?: 'article' | 'recipe' | 'video';
}

export interface ChallengeDayFields {
  articles?: ChallengeItem[];
  id: string;
  recipe?: ChallengeItem[];
  text: string;
  textWithHtml?: string;
  title: string;
  videos?: ChallengeItem[];
}

export interface ChallengeDay extends ChallengeDayFields {
  image?: string;
}

export interface ChallengeImage {
  aspectRatio?: string;
  id: string;
  uri?: string;
}

export interface ChallengeDetails {
  contentType: string;
  days: ChallengeDay[];
  id: string;
  image: ActionPlanImage;
  images: ChallengeImage[];
  subtitle: string;
  title: string;
}

/** Which fields an element has depends on its `fieldName`: "TextBlock", "TextList" or "Recipe". */
export interface MealPlanElement {
  fieldName: string;
  id?: string;
  items?: string[];
  text?: string;
  title?: string;
}

export interface MealPlanSlot {
  calories?: number;
  carbs?: number;
  timeSlot?: string;
  uiElements?: MealPlanElement[];
}

export interface MealPlanDay {
  /** Counted from 0, which may be left out. */
  idx?: number;
  slots?: MealPlanSlot[];
}

export interface MealPlanLevel {
  days?: MealPlanDay[];
  uiElements?: MealPlanElement[];
}

export interface MealPlanDetails {
  id: string;
  image?: ActionPlanImage;
  levels: MealPlanLevel[];
  subtitle?: string;
  title: string;
}

/** What a rating earned. */
export interface ActionPlanReward {
  earnedBadge?: string;
  earnedPoints?: number;
}

/** One activity of one step. */
export interface ActivityRequest {
  actionPlanId: string;
  activityId: string;
  stepId: string;
}

export interface RateActivityRequest extends ActivityRequest {
  feedback?: ActivityFeedback;
  helpful: boolean;
}

export interface RatePlanRequest {
  actionPlanId: string;
  /** From 1 to 5 stars. */
  rating: number;
}
