/*
 * Holds the pick on the member step and works out who can be picked. The pick stays local until
 * Next; `checkMember` writes it to the context only when it passes, so a refused member is not
 * stored.
 */
import { useState } from 'react';

import { formatDate, getShortName, namesAmong } from '@core/format';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getChangedContracts } from '../../utils/pcpPlans';
import { useAssignPcpContext } from './AssignPcpContext';
import { useMemberCheck } from './useMemberCheck';

export function usePcpSelectMember() {
  const context = useProviderFinderContext('pcpSelectMember');
  const { activeContract, futureContract, hasPreviousStep, navigation, selectedMember, selectedPlan } =
    useAssignPcpContext();
  const { checkMember, isNextDisabled, pcpMessageDrawerProps, reset } = useMemberCheck();
  // Starts from the member kept in the context. If that id is not on the chosen plan, `member` is
  // undefined and Next stays disabled.
  const [memberId, setMemberId] = useState(selectedMember?.mcid);
  const selectable = selectedPlan?.members ?? [];
  const member = selectable.find(({ mcid }) => mcid === memberId);
  // A member on two contracts occurs twice here, so `unselectable` keeps only the first. With A
  // and B on one contract, B and C on the other, and B selectable, it holds A and C.
  const everyone = selectedPlan
    ? getChangedContracts(selectedPlan, activeContract, futureContract).flatMap(({ members = [] }) => members)
    : [];
  const isSelectable = (id: string) => selectable.some(({ mcid }) => mcid === id);

  return {
    ...context,
    isNextDisabled: isNextDisabled || !member,
    onMemberChange(id: string) {
      setMemberId(id);
      reset();
    },
    onNext: () => selectedPlan && member && checkMember(selectedPlan, member),
    onPrevious: hasPreviousStep ? navigation.goBack : undefined,
    pcpMessageDrawerProps,
    selectable,
    selectedMemberId: memberId,
    spokenNameOf: namesAmong(selectable, {
      detailOf: ({ mcid }) => formatDate(context.state.members[mcid]?.dateOfBirth),
      nameOf: getShortName,
    }),
    /** Those whom only one of the two plans covers. */
    unselectable: everyone.filter(
      ({ mcid }, index) => !isSelectable(mcid) && everyone.findIndex((other) => other.mcid === mcid) === index,
    ),
  };
}
