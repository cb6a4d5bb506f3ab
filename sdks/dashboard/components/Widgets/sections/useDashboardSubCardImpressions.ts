/*
 * Supplies the ref and layout callback that tie a card to the dashboard's scrolling. On layout the
 * card is handed to onVisible together with a callback that sends an impression for its one
 * recommendation.
 */
import { useRef } from 'react';

import { Dashboard } from '@core/models';

import type { ActionItem } from '../../../contract';
import { useTrackActionItemsImpression } from '../../ActionItems/useTrackActionItemsImpression';
import { useScrollContext, type ViewRef } from '../../DashboardScrollContext';

const { NbaSubDestination, Origin } = Dashboard.ActionItem;

/** Reports a card's recommendation when the card scrolls into view. */
export function useDashboardSubCardImpressions(subCardSeed: ActionItem | undefined) {
  const { onVisible } = useScrollContext();
  const trackImpression = useTrackActionItemsImpression();
  const viewRef: ViewRef = useRef(null);

  const onSubcardVisible = (seed: ActionItem) =>
    trackImpression({
      category: seed.category,
      destination: Origin.HOME,
      maxActionItemCount: 1,
      subCardImpressionItems: [seed],
      subCategory: seed.subcategory,
      subDestination: NbaSubDestination.SUB_CARD,
    });

  // Without a recommendation there is no layout callback, so nothing is registered. Waiting for
  // layout means that viewRef is already attached, provided that the caller puts both on the same
  // view.
  return { onLayout: subCardSeed && (() => onVisible(viewRef, () => onSubcardVisible(subCardSeed))), viewRef };
}
