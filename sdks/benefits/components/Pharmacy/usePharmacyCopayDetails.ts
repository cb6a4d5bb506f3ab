/*
 * Gives the copay notes a press handler that records a tag chosen by link type and then navigates.
 */
import { type AppUrl, Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';

const { ACTIONS } = BENEFITS_TAGS;

/**
 * Partial on purpose of lookup: a type without an entry has no tag, and its link still navigates
 * but isn't recorded. A new type needs an entry here to be tracked.
 */
const linkTags: Partial<Record<Benefits.SSOTypes, string>> = {
  [Benefits.SSOTypes.PHARMACY_ALL_PRESCRIPTIONS]: ACTIONS.PHARMACY_COPAY_ALL_PRESCRIPTIONS,
  [Benefits.SSOTypes.PHARMACY_FIND_PHARMACY]: ACTIONS.PHARMACY_COPAY_FIND_A_PHARMACY,
  [Benefits.SSOTypes.PHARMACY_PRICE_A_MEDICATION]: ACTIONS.PHARMACY_COPAY_PRICE_A_MEDICATION,
};

export function usePharmacyCopayDetails() {
  const { metrics, navigationHandler } = useBenefitsContextOnly();

  function onBenefitPharmacyLinkPress(action: AppUrl, ssoType: Benefits.SSOTypes) {
    const tag = linkTags[ssoType];
    if (tag) metrics.trackAction(tag);
    navigationHandler.linkTo({ action });
  }

  return { onBenefitPharmacyLinkPress };
}
