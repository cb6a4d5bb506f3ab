import { isOfEnumType, MemberUnit, PlanCode } from '../models';

export interface AccountTypeLabels {
  employerGroupPlan: string;
  individualAndFamily: string;
  medicare: string;
}

const labelByUnit: Partial<Record<MemberUnit, keyof AccountTypeLabels>> = {
  [MemberUnit.INDIVIDUAL]: 'individualAndFamily',
  [MemberUnit.LARGE_GROUP]: 'employerGroupPlan',
  [MemberUnit.NATIONAL]: 'employerGroupPlan',
  [MemberUnit.SMALL_GROUP]: 'employerGroupPlan',
  [MemberUnit.SENIOR]: 'medicare',
  [MemberUnit.SENIOR_INDIVIDUAL]: 'medicare',
  [MemberUnit.SNR_EGR]: 'medicare',
};

export function getCommercialAccountType(
  memberUnit: MemberUnit | undefined,
  labels: AccountTypeLabels,
): string | undefined {
  const label = memberUnit && labelByUnit[memberUnit];
  return label && labels[label];
}

const isPlanCode = isOfEnumType(PlanCode);

export function getMedicaidAccountType(planCode: string | undefined, label: string): string | undefined {
  return isPlanCode(planCode) ? label : undefined;
}
