/*
 * Compares two plans and puts a kind of plan into words, without touching any state.
 */
import { getCommercialAccountType, getMedicaidAccountType } from '@core/format';
import type { BusinessContextConfig } from '@core/models';

import type { ColdStateContent } from '../../content';

type PlanNames = ColdStateContent['menuLanding']['selectMemberMenu']['showPlanName'];

/**
 * `a` needs a business: the first comparison then fails for an undefined `b`, before `b.state` is
 * read.
 */
export function isSamePlan(a: BusinessContextConfig, b: BusinessContextConfig | undefined): boolean {
  return a.business === b?.business && a.state === b.state && a.planCode === b.planCode;
}

/**
 * A plan code outranks a business unit. With neither, any non-empty config counts as an employer
 * group plan.
 */
export function getAccountType(
  config: Partial<BusinessContextConfig> | undefined,
  labels: PlanNames,
): string | undefined {
  if (!config || Object.keys(config).length === 0) return undefined;
  if (config.planCode) return getMedicaidAccountType(config.planCode, labels.medicaidAccount);
  if (!config.memberBusinessUnit) return labels.commercialAccountTypes.employerGroupPlan;
  return getCommercialAccountType(config.memberBusinessUnit, labels.commercialAccountTypes);
}
