/*
 * Turns the back end's challenge and meal plan answers into the app's records. Picture ids become
 * addresses under the context's `damImageBasePath`, while texts and levels pass through unchanged.
 * Neither adapter makes a request of its own.
 */
import { AbstractAdapter } from '@core/service';

import type { DashboardServiceContext } from '../../serviceContext';
import type { ActionPlanImage, ChallengeDetails, ChallengeImage, MealPlanDetails } from '../types';
import type { ChallengeResponse, MealPlanResponse } from '../wire';

/** Pictures that the content server has since moved to its image store. */
const FORMER_STORE = '/efssites/dam/engage';

const sized = (uri: string): ActionPlanImage => ({ height: 0, uri, width: 0 });

export class ActionPlanChallengeAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse({ contentType, days, id, images = [], subtitle, title }: ChallengeResponse): ChallengeDetails {
    const { damImageBasePath } = this.context;
    // A 16:9 picture wins, else the first one. With no pictures the header still exists but has an
    // empty uri, because `image` is required.
    const header = images.find(({ aspectRatio }) => aspectRatio === 'SixteenToNine') ?? images[0];
    return {
      contentType,
      days: days.map(({ images: dayImages, ...day }) => ({
        ...day,
        image: dayImages?.[0] && `${damImageBasePath}sme_md_lg_${dayImages[0].id}.jpg`,
      })),
      id,
      image: sized(header ? this.headerAddress(header) : ''),
      images,
      subtitle,
      title,
    };
  }

  private headerAddress({ id, uri }: ChallengeImage): string {
    // An address is kept unless it is missing or points to the former store; then one is built
    // from the id.
    return uri && !uri.includes(FORMER_STORE) ? uri : `${this.context.damImageBasePath}/sme_md_lg_${id}.jpg`;
  }
}

export class ActionPlanMealPlanAdapter extends AbstractAdapter<DashboardServiceContext> {
  /**
   * The subtitle is the last TextBlock of the first level, and undefined if there are no levels.
   */
  transformResponse({ id, image, levels, title }: MealPlanResponse): MealPlanDetails {
    const imageId = image?.imageId;
    return {
      id,
      image: imageId ? sized(`${this.context.damImageBasePath}sme_md_lg_${imageId}.jpg`) : undefined,
      levels,
      subtitle: levels[0]?.uiElements?.findLast(({ fieldName }) => fieldName === 'TextBlock')?.text,
      title,
    };
  }
}
