import type { Features } from '@core/features';
import type { Dashboard } from '@core/models';
import { waitForAsyncResource } from '@core/sdk';

import { type ActionItem, DashboardFeatures } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import { useActionItemsContext } from './ActionItemsContext';

interface Impression {
  category?: Dashboard.ActionItem.Category;
  destination: Dashboard.ActionItem.Origin;
  maxActionItemCount: number;
  /** What was seen, when that is not the list itself. */
  subCardImpressionItems?: ActionItem[];
  subCategory?: Dashboard.ActionItem.Subcategory;
  subDestination: Dashboard.ActionItem.NbaSubDestination;
}

export const hasDynamicSeeds = (features: Features<DashboardFeatures>) =>
  features.isEnabled(DashboardFeatures.DYNAMIC_SEEDS) && features.isEnabled(DashboardFeatures.WELCOME_DASHBOARD);

/** Reports which items the member has seen. A failure changes nothing on screen. */
export function useTrackActionItemsImpression(): (impression: Impression) => void {
  const { features, logger, personalizationService } = useDashboardContextOnly();
  const { actionItemsReader } = useActionItemsContext();

  async function publish({ maxActionItemCount, subCardImpressionItems, ...place }: Impression) {
    if (!personalizationService.hasEngine) return;
    const list = await waitForAsyncResource(actionItemsReader);
    if (list.items.length === 0 || !hasDynamicSeeds(features)) return;

    const actionList = (subCardImpressionItems ?? list.items).slice(0, maxActionItemCount).map((item, index) => ({
      id: item.id,
      likelihoodscore: item.likelihoodScore,
      relevancyscore: item.relevancyWeight,
      uiDisplayOrder: index + 1,
    }));
    await personalizationService.publishImpressionItemEvent({
      actions: [
        {
          ...place,
          actionList,
          experimentationId: list.nbaExperimentationId,
          modelId: list.nbaModelId,
          responseId: list.nbaResponseId,
        },
      ],
      personFactsLastUpdatedTimestamp: list.personFactsLastUpdatedTimestamp,
      responseId: list.nbaRootResponseId,
      sessionId: list.personalizedSessionId,
    });
  }

  return (impression) =>
    void publish(impression).catch((error) => logger.debug('An impression was not reported', { error }));
}
