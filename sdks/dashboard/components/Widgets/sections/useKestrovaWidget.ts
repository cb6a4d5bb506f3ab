/*
 * Prepares the texts and cards of the pharmacy section. The prescriptions card gains a footer
 * about transfers when both features are on and the pharmacy service returns a result. All cards
 * then go through the shared selection in useDashboardSectionCards.
 */
import { useCallback } from 'react';

import { useApi } from '@core/hooks';
import { AppUrl, Dashboard } from '@core/models';

import { DASHBOARD_TAGS, DashboardFeatures } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';
import { type CardFooter, useDashboardSectionCards } from './useDashboardSectionCards';

const { LinkType, Subcategory } = Dashboard.ActionItem;

/** The hint that a prescription could move to home delivery. The section does without it when the call fails. */
function useTransferFooter(): CardFooter | undefined {
  const { content, features, pharmacyService } = useDashboardContextOnly();
  const isOffered =
    features.isEnabled(DashboardFeatures.TRANSFER_OPPORTUNITIES_NOTIFICATION) &&
    features.isEnabled(DashboardFeatures.PHARMACY);
  // When the hint is not offered, this resolves to false without calling the service, and the
  // check on data below then gives no footer.
  const load = useCallback(async () => isOffered && pharmacyService.getOpportunities(), [isOffered, pharmacyService]);
  if (!useApi(load, []).data) return undefined;
  return {
    analyticTag: DASHBOARD_TAGS.ACTIONS.KESTROVA_PHARMACY.FOOTER_ANALYTICS.TRANSFER_OPPORTUNITIES_ANALYTICS,
    destination: { route: AppUrl.PRESCRIPTIONS },
    linkType: LinkType.APP_LINK,
    text: content.prescriptionsTransferOpportunity.notificationTitle,
  };
}

export function useKestrovaWidget() {
  const pharmacySection = useDashboardContextOnly().content.section.pharmacy;
  const footer = useTransferFooter();
  // The footer goes onto a copy of the card, which leaves the shared content unchanged. While it
  // is undefined, the card can show its recommendation's content in that place.
  const cards = useDashboardSectionCards(
    pharmacySection.cards.map((card) => (card.id === Subcategory.PRESCRIPTIONS ? { ...card, footer } : card)),
  );
  // cards has to come after the spread, so that the selected list replaces the configured one.
  return { ...pharmacySection, cards };
}
