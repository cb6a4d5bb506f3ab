/*
 * Supplies the pharmacy card with a handler for its main link and a list of shortcuts. A shortcut
 * is listed only if its feature is enabled and the host can open its destination.
 */
import { AppUrl } from '@core/models';

import { DashboardFeatures, LEGACY_DASHBOARD_TAGS } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import { useTrackedLink } from '../../hooks/useTrackedLink';

const TAGS = LEGACY_DASHBOARD_TAGS.ACTIONS;

/**
 * Listed in display order. Each name is both the feature's key and the illustration's, and text is
 * a key of the pharmacy content, so the literal types kept by as const are needed for the lookups.
 */
const SHORTCUTS = [
  { action: AppUrl.FIND_PHARMACY, name: 'FIND_PHARMACY', tag: TAGS.FIND_PHARMACY, text: 'findPharmacy' },
  {
    action: AppUrl.PRICE_A_MEDICATION,
    name: 'PRICE_MEDICATIONS',
    tag: TAGS.PRICE_MEDICATION,
    text: 'priceMedications',
  },
] as const;

export function usePharmacyWidget() {
  const { content, features, navigationHandler } = useDashboardContextOnly();
  const trackedLink = useTrackedLink();
  return {
    onPharmacyPress: trackedLink(TAGS.PHARMACY_VIEW_MORE, { action: AppUrl.PHARMACY_LANDING }),
    pharmacyWidgetFeatures: SHORTCUTS.filter(
      ({ action, name }) => features.isEnabled(DashboardFeatures[name]) && navigationHandler.canLinkTo(action),
    ).map(({ action, name, tag, text }) => ({
      illustration: name,
      onPress: trackedLink(tag, { action }),
      title: content.pharmacy[text],
    })),
  };
}
