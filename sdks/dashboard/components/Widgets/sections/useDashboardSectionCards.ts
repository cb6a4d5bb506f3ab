/*
 * Turns a section's configured cards into those the member can use, each with a press handler and,
 * where there is one, its recommendation. A card must pass the access check and then have
 * something to open; failing either removes it. Recommendations load separately into state, so the
 * cards render first without them and again once they arrive.
 */
import { useCallback, useState } from 'react';

import { checkAccess } from '@core/features';
import { useEffectAsync } from '@core/hooks';
import { Dashboard } from '@core/models';
import { waitForAsyncResource } from '@core/sdk';

import type { SectionCard } from '../../../content/sections';
import { type ActionItem, DASHBOARD_TAGS, DashboardFeatures, DashboardUrlConfig } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';
import { type Target, useDestinations } from '../../../hooks/useDestinations';
import { useActionItemsContext } from '../../ActionItems/ActionItemsContext';

const { LinkType, Subcategory } = Dashboard.ActionItem;

/**
 * A footer is itself a Target, so it can be passed to open as it is.
 */
export interface CardFooter extends Target {
  analyticTag: string;
  text: string;
}

export type CardWithFooter = SectionCard & { footer?: CardFooter };

export interface OfferedCard extends CardWithFooter {
  onCTACardPress: () => void;
  /** The recommendation that concerns this card. */
  subCardSeed?: ActionItem;
}

/** The current action items once they have come. The cards do not wait for them. */
function useSeeds(): ActionItem[] {
  const isSeeded = useDashboardContextOnly().features.isEnabled(DashboardFeatures.DYNAMIC_SEEDS);
  const { actionItemsReader } = useActionItemsContext();
  const [seeds, setSeeds] = useState<ActionItem[]>([]);
  useEffectAsync(
    useCallback(
      async (signal) => {
        // With the flag off the reader is not awaited and the list stays as it was, which is empty
        // at the start.
        if (!isSeeded) return;
        // A failed load counts as having no recommendations, so the cards stay usable.
        const { items } = await waitForAsyncResource(actionItemsReader).catch(() => ({ items: [] }));
        // The signal may have been aborted during the wait, and a late result must not overwrite
        // the state then.
        if (!signal.aborted) setSeeds(items);
      },
      [actionItemsReader, isSeeded],
    ),
  );
  return seeds;
}

/** The cards of a section that the member may see and that lead somewhere. */
export function useDashboardSectionCards(
  cards: CardWithFooter[],
  onDigitalCareGuideDrawerOpen?: () => void,
): OfferedCard[] {
  const { features, medicaidRenewalUrl = '', metrics, state } = useDashboardContextOnly();
  const { canOpen, open } = useDestinations();
  const seeds = useSeeds();

  // A card that names no business takes the member's own as its default and so always matches. One
  // that names another business is dropped whatever its authorization rule says.
  const isAllowed = ({ authorizationRule, business = state.memberContext.business }: SectionCard) =>
    business === state.memberContext.business && checkAccess(authorizationRule, [...features.enabledFeatures]);

  // Returns undefined when there is nothing to open, which tells the caller to drop the card.
  function openerOf({ id, linkType = LinkType.APP_LINK, routes }: SectionCard) {
    // The guide opens in a drawer, so its routes and link type are not looked at.
    if (id === Subcategory.DIGITAL_CARE_GUIDE) return onDigitalCareGuideDrawerOpen;
    // Routes are tried in order: for [A, B], where canOpen refuses A and accepts B, the card opens
    // B. The MEDICAID_RENEWAL entry is a marker that is swapped for the member's renewal URL
    // before canOpen sees it.
    const target = routes
      .map((route) => (route === DashboardUrlConfig.MEDICAID_RENEWAL ? medicaidRenewalUrl : route))
      .map((route) => ({ destination: { route }, linkType }))
      .find(canOpen);
    return target && (() => open(target));
  }

  // Returning an empty list from flatMap removes a card, while the others keep their order.
  return cards.filter(isAllowed).flatMap((card) => {
    const openCard = openerOf(card);
    if (!openCard) return [];
    const onCTACardPress = () => {
      metrics.trackAction(DASHBOARD_TAGS.ACTIONS.sectionCard(card.id));
      openCard();
    };
    // The first recommendation whose subcategory equals the card's id is used; later ones for the
    // same card are ignored.
    return { ...card, onCTACardPress, subCardSeed: seeds.find(({ subcategory }) => subcategory === card.id) };
  });
}
