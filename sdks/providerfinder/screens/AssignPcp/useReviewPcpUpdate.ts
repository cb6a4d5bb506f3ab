/*
 * Sends the change of doctor, one write for each contract it touches, and reports what became of
 * each. Contracts that went through are kept in state, so a second submit sends only the rest. The
 * drawer lists successes and failures together; closing it leaves the flow only when all contracts
 * went through, and otherwise the user stays on the review and can submit again.
 */
import { StackActions } from '@react-navigation/native';
import { useState } from 'react';

import { formatDate, formatLabel, getFullName } from '@core/format';
import { useAction, useLateNotice } from '@core/hooks';
import { type ContentBlock, DateFormat } from '@core/models';
import { UnsettledWriteError } from '@core/service';

import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ModifiedPcp, PcpContract } from '../../services/types';
import { fillBlock } from '../../utils/fillBlock';
import { getChangedContracts } from '../../utils/pcpPlans';
import { useAssignPcpContext } from './AssignPcpContext';
import { usePlanLabel } from './useSelectPlan';

interface Outcome {
  isComplete: boolean;
  message: ContentBlock[];
  title: string;
}

export function useReviewPcpUpdate() {
  const context = useProviderFinderContext('reviewPcpUpdate');
  const { content, logger, providerFinderService, setState, state } = context;
  const tellLate = useLateNotice();
  const flow = useAssignPcpContext();
  const { navigation, provider, selectedMember, selectedPcpId, selectedPlan, selectedReason } = flow;
  // The steps before store these in the context. Checking them once here lets the code below use
  // them without further tests.
  if (!selectedMember || !selectedPcpId || !selectedPlan || !selectedReason) {
    throw new Error('expected every choice of the steps before to be set');
  }
  const getPlanLabel = usePlanLabel();
  const contracts = getChangedContracts(selectedPlan, flow.activeContract, flow.futureContract);
  const [changed, setChanged] = useState<{ contract: PcpContract; result: ModifiedPcp }[]>([]);
  const [outcome, setOutcome] = useState<Outcome>();
  const [isDrawerShown, setDrawerShown] = useState(false);
  const { providerName } = provider;
  const names = { memberName: getFullName(selectedMember), providerName };

  const submission = useAction(async () => {
    // A copy, because state must not be changed in place and `changed` keeps its old value for the
    // whole run.
    const done = [...changed];
    // Worked out anew on each call: before the loop it tells what to send, after it what failed.
    // Contracts are compared by reference, so a retry skips one only if `getChangedContracts`
    // gives the same objects again.
    const getMissing = () => contracts.filter((one) => !done.some(({ contract }) => contract === one));
    const unsettled = new Set<PcpContract>();
    // One that went through is not sent again.
    for (const contract of getMissing()) {
      const { contractStatus, contractUid } = contract;
      // Caught for each contract on its own, so that one failure does not keep the next from being
      // sent. The writes run one after another.
      try {
        const result = await providerFinderService.modifyPrimaryCarePhysician({
          contractStatus,
          contractUid,
          fromSeed: false,
          pcpId: selectedPcpId.pcpId,
          providerName,
          reasonCode: selectedReason.code,
          selectedMbrUid: selectedMember.mcid,
        });
        done.push({ contract, result });
      } catch (error) {
        logger.error('Could not change the PCP', { error });
        // Remembered because such a failure gets a text of its own below.
        if (error instanceof UnsettledWriteError) unsettled.add(contract);
      }
    }
    setChanged(done);
    // With two contracts and one failure, 1 is not 2: the title is that of a failure, over one
    // line for the change made and one for the other.
    const isComplete = done.length === contracts.length;
    const changes = done.map(({ contract, result: { effectiveDate } }) =>
      fillBlock(effectiveDate ? content.changedFrom : content.changed, {
        ...names,
        date: formatDate(effectiveDate, DateFormat.MM_DD_YYYY),
        planName: contract.plans[0]?.name,
      }),
    );
    const missing = getMissing();
    const failures = missing.map((contract) =>
      fillBlock(unsettled.has(contract) ? content.unsettled : content.notChanged, {
        ...names,
        planName: contract.plans[0]?.name,
      }),
    );
    setOutcome({
      isComplete,
      message: [...changes, ...failures],
      title: isComplete ? content.successTitle : content.failureTitle,
    });
    setDrawerShown(true);
    if (isComplete) return;
    // The late notice names just the contracts that failed, each by its first plan.
    const planNames = missing.map(({ plans }) => plans[0]?.name).join(', ');
    tellLate({ message: formatLabel(content.late, { ...names, planNames }), title: content.failureTitle });
  });

  return {
    ...context,
    isReadOnly: Boolean(state.memberContext.emulation),
    isSending: submission.loading,
    member: selectedMember,
    onPrevious: navigation.goBack,
    onSubmit: () => void submission.run(),
    pcpId: selectedPcpId,
    pcpMessageDrawerProps: {
      message: outcome?.message,
      onDismiss() {
        setDrawerShown(false);
        // Only the drawer closes after a partial result, which leaves the rest to be sent again.
        if (!outcome?.isComplete) return;
        // The care team is that of the member who has the new doctor.
        const isInPlan = state.contractsByMember[selectedMember.mcid]?.includes(state.selectedPlan ?? '');
        // The member is selected only if the plan now selected in the state is among their
        // contracts; otherwise the selection stays as it was.
        if (isInPlan) setState({ selectedMemberUid: selectedMember.mcid });
        // Goes back to that screen and does not push another copy of it over the finished steps.
        navigation.dispatch(StackActions.popTo(Screen.MY_CARETEAM));
      },
      title: outcome?.title,
      visible: isDrawerShown,
    },
    planNames: contracts.map(getPlanLabel),
    provider,
    reason: selectedReason,
  };
}
