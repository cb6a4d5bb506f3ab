/*
 * Looks up the title and the picture address of an activity through the services passed in. Both
 * lookups choose their source by activity type and find the content by referenceId, and a failing
 * service call reaches the caller as a rejection. A type without a case gives an empty title and
 * no picture.
 */
import { consoleLog } from '@core/utils';

import type { EngagementServices } from '../../core/services';
import { type Activity, ActivityType } from '../data/ActionPlan';
import { contentPicture } from '../services/ActivityContentTransformer';

type Services = Pick<EngagementServices, 'actionPlansService' | 'activityContentService'>;

async function findTitle({ actionPlansService, activityContentService }: Services, activity: Activity) {
  const { activityType, referenceId } = activity;
  switch (activityType) {
    case ActivityType.ARTICLE:
      return (await activityContentService.getArticle(referenceId)).title;
    case ActivityType.CHALLENGE:
      return (await activityContentService.getChallenge(referenceId)).title;
    case ActivityType.MEALPLAN:
      return (await activityContentService.getMealPlan(referenceId)).title;
    case ActivityType.VIDEO:
      // A video that is not found gives undefined here instead of throwing.
      return (await actionPlansService.getVideo(referenceId))?.title;
    default:
      consoleLog.warn('Unexpected activity type ', activity);
      return undefined;
  }
}

export async function fetchActivityTitle(services: Services, activity: Activity): Promise<string> {
  // ' Walk ' becomes 'Walk'; a missing title and one of spaces alone both become an empty string.
  return (await findTitle(services, activity))?.trim() ?? '';
}

/** The address of the activity's picture. */
export async function fetchActivityThumbnail(
  { activityContentService }: Services,
  referenceId: string,
  activityType: ActivityType,
): Promise<string | undefined> {
  switch (activityType) {
    case ActivityType.ARTICLE: {
      const { imagePath, images } = await activityContentService.getArticle(referenceId);
      // For an article the first of the images wins and imagePath is the fallback; a challenge
      // does the reverse and prefers its single image.
      return images[0]?.uri ?? imagePath;
    }
    case ActivityType.CHALLENGE: {
      const { image, images } = await activityContentService.getChallenge(referenceId);
      return image ?? images[0]?.uri;
    }
    case ActivityType.MEALPLAN:
      // An empty string is turned into undefined too, which ?? would let through.
      return (await activityContentService.getMealPlan(referenceId)).image || undefined;
    case ActivityType.VIDEO:
      return contentPicture(referenceId);
    default:
      return undefined;
  }
}
