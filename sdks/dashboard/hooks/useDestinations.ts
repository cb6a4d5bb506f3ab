/*
 * Decides whether an item's link can be followed, and follows it. Targets fall into three kinds,
 * the onboarding route, external links and in-app routes, and both functions test them in that
 * order, so a change to one has to be matched in the other. open does not consult canOpen, so a
 * caller asks canOpen first.
 */
import { useMemo } from 'react';

import { openLink } from '@core/device';
import { Dashboard } from '@core/models';
import { isAllowedLink } from '@core/safety';

import { type ActionItem, BENEFITS_ONBOARDING_ROUTE } from '../contract';
import { useDashboardContextOnly } from '../DashboardContext';

export type Target = Pick<ActionItem, 'destination' | 'linkType'>;

const isExternal = ({ linkType }: Target) => linkType === Dashboard.ActionItem.LinkType.EXTERNAL_LINK;

/** Follows the link of an action item or a card. One that would lead nowhere is not offered. */
export function useDestinations() {
  const { benefitsOnboardingComponent, logger, navigationHandler, setState } = useDashboardContextOnly();
  const hasOnboarding = benefitsOnboardingComponent !== undefined;

  // The pair keeps its identity until a listed value changes, so it can itself be a hook
  // dependency.
  return useMemo(
    () => ({
      canOpen(target: Target): boolean {
        const { route } = target.destination;
        if (route === BENEFITS_ONBOARDING_ROUTE) return hasOnboarding;
        // An in-app route must be non-empty before the navigation handler is asked about it.
        return isExternal(target) ? isAllowedLink(route) : route !== '' && navigationHandler.canLinkTo(route);
      },
      open(target: Target): void {
        const { parameters, route } = target.destination;
        if (route === BENEFITS_ONBOARDING_ROUTE) setState({ showBenefitsOnboardingModal: true });
        else if (isExternal(target)) openLink(route).catch((error) => logger.warn('Failed to open a link', { error }));
        else navigationHandler.linkTo({ action: route, params: parameters });
      },
    }),
    [hasOnboarding, logger, navigationHandler, setState],
  );
}
