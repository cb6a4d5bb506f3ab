/*
 * Decides what the tools section shows for a coverage: the employer's resources and the tools that
 * can be used. The two are independent, so a hidden tools list doesn't hide the resources.
 */
import { useEffect } from 'react';

import { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitCoverageType } from '../../contract';
import { findEmployerResources, showBenefitToolsData } from './resourceRules';

export interface ToolsOptions {
  coverageType: BenefitCoverageType;
  groupId: string;
  /**
   * Matters for dental coverage alone; the others go by their visibility rules.
   */
  showDentalTools: boolean;
  subGroupId?: string;
}

export function useTools({ coverageType, groupId, showDentalTools, subGroupId }: ToolsOptions) {
  const { content, features, logger, navigationHandler } = useBenefitsContextOnly();
  const { code } = coverageType.coverageInfo;
  const employerResources = findEmployerResources(content.benefitEmployerResources.groups, groupId, subGroupId);

  // Logged in an effect so that a new render doesn't repeat the warning while the group and its
  // resources are unchanged.
  useEffect(() => {
    if (!employerResources) logger.warn(`content not available for groupid: ${groupId}`);
  }, [employerResources, groupId, logger]);

  // A tool must belong to the coverage and have its feature enabled, if it names one. Internal
  // links must also be reachable in this app, while others pass unchecked. For fertility tools the
  // group's fields are spread last and replace the general ones; a group without an entry changes
  // nothing.
  const tools = content.benefitTools.toolsData
    .filter((tool) => tool.coverageType === code && (!tool.featureFlag || features.isEnabled(tool.featureFlag)))
    .filter(({ link, linkType }) => linkType !== Benefits.LinkType.INTERNAL || navigationHandler.canLinkTo(link))
    // Some employers have their own arrangement with the fertility vendor.
    .map((tool) => (tool.infertilityText ? { ...tool, ...content.fertilityGroup.groups[groupId] } : tool));
  // Dental must not reach showBenefitToolsData, which has no dental card and would warn and answer
  // false. With no tools left, neither is asked.
  const showBenefitTools =
    tools.length > 0 &&
    (code === Benefits.CoverageTypeCode.DENTAL ? showDentalTools : showBenefitToolsData(coverageType));

  return { employerResources, title: content.benefitSummary.tools, tools: showBenefitTools ? tools : [] };
}
