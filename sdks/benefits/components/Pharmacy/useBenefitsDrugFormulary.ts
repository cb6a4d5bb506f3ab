/*
 * Provides the formulary link's texts and press handler. With the Medicare feature enabled, a
 * press scrolls to the plan documents on the same page; otherwise it opens the formulary outside.
 * It relies on the benefit summary context for scrolling, so it has to be used within that screen.
 */
import { openOutside } from '@core/device';
import { useAsyncResource } from '@core/sdk';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, BenefitsFeatures } from '../../contract';
import { useBenefitSummaryContext } from '../../screens/BenefitSummary/BenefitSummaryContext';

export function useBenefitsDrugFormulary(contractUid: string) {
  const { benefitsService, content, features, getIcon, metrics } = useBenefitsContextOnly();
  const { planDocumentLayoutYCoordinate, scrollHandler } = useBenefitSummaryContext();
  const [readFormulary] = useAsyncResource(benefitsService.getPharmacyDrugFormularyInfo, contractUid);
  // Read in both cases, though the address is used just when the Medicare feature is off.
  const { url } = readFormulary();
  const { fallbackLink, linkAction, linkDescription, linkText, medicareLinkDescription } =
    content.pharmacyPlanSummary.formularyLink;
  // A Medicare plan's formulary is one of its plan documents.
  const isMedicare = features.isEnabled(BenefitsFeatures.MEDICARE_FORMULARY_MESSAGE);

  function onDrugFormularyLinkPress() {
    metrics.trackAction(BENEFITS_TAGS.ACTIONS.DRUG_FORMULARY_SEARCH);
    // The position is the one held by the summary context at the last render. For other plans, an
    // empty or missing url gives way to the fallback link from the content.
    if (isMedicare) scrollHandler(0, planDocumentLayoutYCoordinate);
    else openOutside(url || fallbackLink);
  }

  return {
    drugFormularyData: {
      linkAction,
      linkDescription: isMedicare ? medicareLinkDescription : linkDescription,
      linkTitle: linkText,
    },
    getIcon,
    onDrugFormularyLinkPress,
  };
}
