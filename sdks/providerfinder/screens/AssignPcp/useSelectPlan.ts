/*
 * Runs the plan step and supplies the plan labels that the review uses as well. A pick goes into
 * the shared context at once. Next first drops a kept member or id that does not fit the plan,
 * then opens the member step or, when there is no one else to show, checks the only member
 * directly.
 */
import { formatLabel } from '@core/format';
import { ProviderFinder } from '@core/models';

import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { PcpContract } from '../../services/types';
import { getChangedContracts, getPlanId, getPlanOptions } from '../../utils/pcpPlans';
import { useAssignPcpContext } from './AssignPcpContext';
import { useMemberCheck } from './useMemberCheck';

const { ContractStatus } = ProviderFinder;

/** Names a plan by what tells it from the others. */
export function usePlanLabel() {
  // Reads the texts of the plan step by key, so the labels are the same when the review calls
  // this.
  const { content } = useProviderFinderContext('pcpSelectPlan');
  return ({ contractStatus, plans: [plan] }: PcpContract): string => {
    if (contractStatus === ContractStatus.ACTIVE) {
      return formatLabel(content.labelForActivePlan, { coverageStatus: plan?.coverageStatus, planName: plan?.name });
    }
    // Any status besides active and future gets one fixed text without a plan name or date.
    if (contractStatus !== ContractStatus.FUTURE) return content.both;
    return formatLabel(content.labelForFuturePlan, {
      planName: plan?.name,
      startDate: plan?.startDate.toFormat('MM/dd/yyyy'),
    });
  };
}

export function useSelectPlan() {
  const context = useProviderFinderContext('pcpSelectPlan');
  const flow = useAssignPcpContext();
  const { memberPcpDetails, providerPcpInfoList, selectedMember, selectedPcpId, selectedPlan } = flow;
  const { checkMember, isNextDisabled, pcpMessageDrawerProps, reset } = useMemberCheck();
  const getLabel = usePlanLabel();
  const { selectable, unselectable } = getPlanOptions(memberPcpDetails);
  const toItem = (plan: PcpContract) => ({ label: getLabel(plan), value: getPlanId(plan) });

  return {
    ...context,
    alertMessages: unselectable.length > 0 ? context.content.unavailablePlans : undefined,
    isNextDisabled: isNextDisabled || !selectedPlan,
    onNext() {
      if (!selectedPlan) return;
      const contracts = getChangedContracts(selectedPlan, flow.activeContract, flow.futureContract);
      // A kept member must be on the chosen plan and on each contract it changes. A contract
      // without a member list counts as not covering them.
      const isCovered = [selectedPlan, ...contracts].every(({ members }) =>
        members?.some(({ mcid }) => mcid === selectedMember?.mcid),
      );
      // The id must occur under the plan's own prefix; the same id under another prefix does not
      // count.
      const isKnownId = providerPcpInfoList.some(
        ({ pcpInfoList, prefix }) =>
          prefix === selectedPlan.surrogatePrefix && pcpInfoList.some(({ id }) => id === selectedPcpId?.pcpId),
      );
      // Written before either way on, so the next steps do not start from a choice made for
      // another plan. Undefined clears the old value.
      flow.update({
        selectedMember: isCovered ? selectedMember : undefined,
        selectedPcpId: isKnownId ? selectedPcpId : undefined,
      });
      // Counted for each contract, not just the chosen plan: with one member on the plan but two
      // on a changed contract, the member step opens and can list the one who cannot be picked.
      if ([selectedPlan, ...contracts].some(({ members = [] }) => members.length > 1)) {
        flow.navigation.navigate(Screen.PCP_SELECT_MEMBER);
        return;
      }
      // At most one member is left here, since more would have opened the member step.
      const [member] = selectedPlan.members ?? [];
      if (!member) throw new Error('selectedplan has no members');
      checkMember(selectedPlan, member);
    },
    onPlanChange(id: string) {
      // Looked up among the selectable plans only, by the same id that `toItem` gives the radio.
      flow.update({ selectedPlan: selectable.find((plan) => getPlanId(plan) === id) });
      reset();
    },
    pcpMessageDrawerProps,
    selectable: selectable.map(toItem),
    selectedPlanId: selectedPlan && getPlanId(selectedPlan),
    unselectable: unselectable.map(toItem),
  };
}
