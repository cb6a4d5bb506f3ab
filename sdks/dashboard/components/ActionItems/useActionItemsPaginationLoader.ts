import { Dashboard } from '@core/models';

import { DASHBOARD_TAGS, DashboardFeatures } from '../../contract';
import { useDashboardContextOnly, useOriginContext } from '../../DashboardContext';
import { ACTION_ITEMS_PER_PAGE, type ListType, usePagination } from './PaginationContext';
import { hasDynamicSeeds, useTrackActionItemsImpression } from './useTrackActionItemsImpression';

const { NbaSubDestination, Origin, UIInteractionEvent } = Dashboard.ActionItem;

export function useActionItemsPaginationLoader(actionItemsType: ListType, totalItems: number) {
  const { features, logger, metrics, personalizationService } = useDashboardContextOnly();
  const { maxItemsToRender, updateItemsToRender } = usePagination();
  const maxItems = maxItemsToRender[actionItemsType];
  const origin = useOriginContext();
  const trackImpression = useTrackActionItemsImpression();

  function report(shown: number) {
    if (!personalizationService.hasEngine) return;
    if (hasDynamicSeeds(features)) {
      trackImpression({
        destination: Origin.HOME,
        maxActionItemCount: shown,
        subDestination: NbaSubDestination.LOAD_MORE,
      });
      return;
    }
    const event = `${UIInteractionEvent.SLIDE_OUT}-${Math.trunc((shown - 1) / ACTION_ITEMS_PER_PAGE)}`;
    personalizationService
      .publishActionItemEvent({ event, origin, subOrigin: UIInteractionEvent.LOAD_MORE })
      .catch((error) => logger.debug('A new page of action items was not reported', { error }));
  }

  function onLoadMorePress() {
    metrics.trackAction(DASHBOARD_TAGS.ACTIONS.ACTION_ITEMS.LOAD_MORE_BUTTON);
    const shown = Math.min(totalItems, maxItems + ACTION_ITEMS_PER_PAGE);
    updateItemsToRender(shown);
    if (actionItemsType === 'active' && features.isEnabled(DashboardFeatures.MANAGE_ALL_ACTION_ITEMS)) report(shown);
  }

  return { maxItems, onLoadMorePress };
}
