/*
 * Holds the state of a benefit card, meaning the page in sight and whether the note is open, and
 * prepares its texts and link. It also reports the card to analytics through useAnalyticsOnFocus.
 */
import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { InlineBenefitsBlock } from '../../services/types';
import { CHATBOT_ANALYTIC_TAGS } from '../../tags';

export function useInlineBenefit({ benefit }: { benefit: InlineBenefitsBlock['benefits'] }) {
  const context = useChatbotContextOnly();
  const { canFollowTag, content, metrics, styles, tagNavigation } = context;
  const { benefitsSummaryUrl, benefitsSummaryUrlParams, coveredMember, planProgress: pages } = benefit;
  const [currentPage, onIndexChange] = useState(0);
  const [expanded, setExpanded] = useState(false);
  useAnalyticsOnFocus({ tag: CHATBOT_ANALYTIC_TAGS.benefits.state.DISPLAYED });

  function handlePlanSummaryLinkPress(): void {
    metrics.trackAction(CHATBOT_ANALYTIC_TAGS.benefits.action.PLAN_DETAILS_SELECTED);
    void tagNavigation(benefitsSummaryUrl, benefitsSummaryUrlParams);
  }

  // The link handler is undefined when the address can't be followed, which hides the link. The
  // subtitle reads 'A | B' for member A and network B; if either is missing, the separator goes
  // too.
  return {
    expanded,
    handlePlanSummaryLinkPress: canFollowTag(benefitsSummaryUrl) ? handlePlanSummaryLinkPress : undefined,
    labels: content.blockKit.inlineBenefit,
    onIndexChange,
    pages,
    setExpanded,
    styles: styles.blockKit.inlineBenefit.styles,
    subtitle: [coveredMember, pages[currentPage]?.planNetwork].filter(Boolean).join(' | '),
  };
}
