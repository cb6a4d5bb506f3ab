/*
 * Describes the bodies exchanged with the back end, which the adapters translate to and from the
 * records in `types.ts`. Several shapes are derived from those records, so changing a field there
 * can change the expected wire format as well. These are types only, so nothing here checks an
 * answer at run time.
 */
import type { Engagement } from '@core/models';

import type {
  ActionPlanReward,
  ActivityFeedback,
  ChallengeDayFields,
  ChallengeDetails,
  ChallengeImage,
  MealPlanDetails,
} from './types';

export interface ActionPlanDTO {
  actionPlanId: string;
  activityType?: Engagement.ActivityType;
  category: Engagement.ActionPlanCategory;
  createdTMS?: string;
  currentActivityId?: string;
  currentTaskId?: string;
  displayPrograms?: {
    programDescription: string;
    programId: string;
    programImageUrl: string;
    programName: string;
  }[];
  status: Engagement.ActionPlanStatus;
  tasksCompleted?: number;
  totalTasks: number;
}

export interface ActionPlansResponse {
  actionPlans?: ActionPlanDTO[];
}

/**
 * The tasks carry just their ids here; the details of a task come as a `TaskDTO`.
 */
export interface ActionPlanResponse extends ActionPlanDTO {
  tasks?: { taskId: string }[];
}

export interface ActivityDTO {
  activityId: string;
  activityType: Engagement.ActivityType;
  createdTMS?: string;
  feedback?: (ActivityFeedback & { response?: string })[];
  referenceId: string;
  status?: Engagement.ActionPlanActivityStatus;
}

export interface TaskDTO {
  actionPlanId: string;
  activities?: ActivityDTO[];
  /** The plan's current task. The service adds it when it knows it. */
  currentStepId?: string;
  duration: number;
  isMandatory: boolean;
  status?: Engagement.ActionPlanStepStatus;
  taskId: string;
  taskOrder: number;
}

/**
 * The three omitted fields differ on the wire: a day has a list of pictures instead of one
 * address, `images` may be missing, and `image` is worked out by the adapter.
 */
export interface ChallengeResponse extends Omit<ChallengeDetails, 'days' | 'image' | 'images'> {
  days: (ChallengeDayFields & { images?: Pick<ChallengeImage, 'id'>[] })[];
  images?: ChallengeImage[];
}

export interface MealPlanResponse extends Pick<MealPlanDetails, 'id' | 'levels' | 'title'> {
  image?: { imageId?: string };
}

export interface ActivityBody {
  actionPlanId: string;
  activityId: string;
  taskId: string;
}

/**
 * The question is optional but the response isn't, since a rating can be sent without feedback.
 */
export interface RateActivityBody extends ActivityBody {
  feedback: (Partial<ActivityFeedback> & { response: 'no' | 'yes' })[];
}

export interface RatePlanBody {
  actionPlanId: string;
  ratingFeedback: number;
}

export interface RateActivityResponse extends ActionPlanReward {
  isSuccess: boolean;
}
