/*
 * Rules for the resources section that depend on nothing but their arguments and the content,
 * apart from one logged warning. useTools uses the first two, and PlanDefinitions the last.
 */
import { Benefits } from '@core/models';
import { consoleLog } from '@core/utils';

import type { BenefitsContent } from '../../content';
import type { BenefitCoverageType } from '../../contract';
import { getValueFromContent } from '../../utils/costShares/lookups';

const { DENTAL, MEDICAL, PHARMACY } = Benefits.CoverageTypeCode;

/**
 * Dental has no card here; useTools decides about it before it would ask.
 */
const toolCards: Partial<Record<Benefits.CoverageTypeCode, Benefits.VisibilityRules>> = {
  [MEDICAL]: Benefits.VisibilityRules.MEDICAL_TOOLS_RESOURCE_CARD,
  [PHARMACY]: Benefits.VisibilityRules.PHARMACY_TOOL_RESOURCE_CARD,
};

export function showBenefitToolsData({ coverageInfo, visibilityRules = [] }: BenefitCoverageType): boolean {
  // A coverage without a card gives false and a warning, whatever its rules say. Missing rules
  // count as none, so the tools stay hidden.
  const card = toolCards[coverageInfo.code];
  if (!card) consoleLog.warn('returning false when new coverages code occurs');
  return card !== undefined && visibilityRules.includes(card);
}

export function findEmployerResources<T>(
  groups: Partial<Record<string, T>>,
  groupId: string,
  subGroupId?: string,
): T | undefined {
  // The more specific entry wins: G1 with S2 tries G1_S2 first and then G1. Without a subgroup the
  // first lookup is skipped, so no key ending in undefined is built.
  return (
    (subGroupId ? getValueFromContent(`${groupId}_${subGroupId}`, groups) : undefined) ??
    getValueFromContent(groupId, groups)
  );
}

export interface DefinitionsOptions {
  hasSurnelDentalSystem: boolean;
  isGroupRetireeSolutions: boolean;
  planType: Benefits.CoverageTypeCode;
}

export function getPlanDefinitions(
  content: BenefitsContent['planDefinitions'],
  { hasSurnelDentalSystem, isGroupRetireeSolutions, planType }: DefinitionsOptions,
) {
  // Retirees get a list of their own as the base, not an addition to the general one.
  const base = isGroupRetireeSolutions ? content.grsPlanDefinitions : content.medicalPlanDefinitions;
  // This returns the content's own array, so callers must not change it.
  if (!hasSurnelDentalSystem || planType !== DENTAL) return base;
  // Spreading into a new array matters because sort works in place and would otherwise reorder the
  // shared content. Sorting places dental entries between the base ones, such as 5 between 4 and
  // 6.
  return [...base, ...content.dentalPlanDefinitions].sort((a, b) => a.sortOrder - b.sortOrder);
}
