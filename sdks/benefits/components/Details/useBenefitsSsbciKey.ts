/*
 * Supplies the texts, styles and link handlers for the chronic illness notice. The category
 * selects one of two tag sets, and navigateTo then turns each destination and its tag into a
 * handler, or into undefined when the destination can't be linked to.
 */
import { AppUrl, Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';

const { ACTIONS } = BENEFITS_TAGS;

const supplementalTags = {
  careTeam: ACTIONS.BENEFITS_SUPPLEMENTAL_REVIEW_CARE_TEAM,
  forms: ACTIONS.BENEFITS_SUPPLEMENTAL_VIEW_FORMS_LINK,
};
const essentialTags = {
  careTeam: ACTIONS.EVERYDAY_EXTRA_BENEFIT_DETAIL_REVIEW_CARE_TEAM,
  forms: ACTIONS.EVERYDAY_EXTRA_BENEFIT_DETAIL_VIEW_FORMS_LINK,
};

export function useBenefitsSsbciKey(category: Benefits.BenefitsCategoryName) {
  const { content, getIconNode, metrics, navigationHandler, styles } = useBenefitsContextOnly();
  // Essential benefits have their own tags; any other category falls back to the supplemental
  // ones.
  const tags = category === Benefits.BenefitsCategoryName.ESSENTIAL_BENEFITS ? essentialTags : supplementalTags;

  /** Nothing for a destination that the member cannot reach. */
  function navigateTo(action: AppUrl, tag: string) {
    // Checked while rendering, not on press, so the component can decide from the result whether
    // to draw the link.
    if (!navigationHandler.canLinkTo(action)) return undefined;
    return () => {
      // The press is recorded before navigation starts.
      metrics.trackAction(tag);
      navigationHandler.linkTo({ action });
    };
  }

  return {
    chronicConditionsContent: content.chronicConditionsContent,
    content: content.benefitsSsbciKey,
    getIconNode,
    navigateToCareTeam: navigateTo(AppUrl.CARE_TEAM, tags.careTeam),
    navigateToFormsView: navigateTo(AppUrl.FORMS, tags.forms),
    styles,
  };
}
