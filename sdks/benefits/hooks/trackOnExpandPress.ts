/*
 * Reports that a benefit or a section was opened or closed, with its name written into the action
 * tag.
 */
import { capitalizeOnly, formatLabel } from '@core/format';
import type { Metrics } from '@core/host';

import { BENEFITS_TAGS } from '../contract';

const { ACTIONS } = BENEFITS_TAGS;

export function trackOnExpandPress(
  expanded: boolean,
  metrics: Pick<Metrics, 'trackAction'>,
  benefitName?: string,
  sectionName?: string,
): void {
  // The benefit name wins when both are given; with neither, or with empty strings, nothing is
  // tracked.
  if (benefitName) {
    const tag = expanded ? ACTIONS.EXPAND_BENEFIT_DETAILS : ACTIONS.COLLAPSE_BENEFIT_DETAILS;
    // Every hyphen becomes a space: 'primary-care-visit' is reported as 'primary care visit'.
    metrics.trackAction(formatLabel(tag, { benefitName: benefitName.replaceAll('-', ' ') }));
  } else if (sectionName) {
    const tag = expanded ? ACTIONS.BENEFITS_DETAILS_EXPANDED : ACTIONS.BENEFITS_DETAILS_COLLAPSED;
    metrics.trackAction(formatLabel(tag, { benefitName: capitalizeOnly(sectionName) }));
  }
}
