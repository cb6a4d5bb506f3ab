import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef } from 'react';

import type { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { type BenefitCoverage, BENEFITS_TAGS, type SelectedUser } from '../../contract';
import { getMembers } from '../../utils/coverage/members';

const { FAMILY_MEMBER_SELECTOR, MEMBER_SELECTOR_MORE, OTHER_MEMBER_SELECTOR } = BENEFITS_TAGS.ACTIONS;

export interface UserToggleProps {
  benefitCoverage: BenefitCoverage;
  coverageCode: Benefits.CoverageTypeCode;
  isGroup: boolean;
  isNewPlanAtAGlance?: boolean;
  /** The member to select at first. */
  mbrUid?: string;
}

export function useUserToggle({ benefitCoverage, coverageCode, isGroup, mbrUid }: UserToggleProps) {
  const { content, metrics, setState, state } = useBenefitsContextOnly();
  const { family } = content.benefitSummary;
  const { chosenUserId } = state;
  const users = useMemo(
    () => getMembers(benefitCoverage, family, coverageCode, isGroup),
    [benefitCoverage, coverageCode, family, isGroup],
  );
  const preselected = useRef<string>(undefined);

  // On focus, since each summary further down the stack may have others to choose from.
  useFocusEffect(
    useCallback(() => {
      const find = (id: string | undefined) => users.find((user) => user.userId === id);
      // Once only, or the member could not choose anybody else.
      const requested = mbrUid && preselected.current !== mbrUid ? find(mbrUid) : undefined;
      preselected.current = mbrUid;
      if (requested) setState({ chosenUserId: mbrUid });
      // Who stands in where the chosen one is not covered is no choice for the next plan.
      const selectedUser = requested ?? find(chosenUserId) ?? users[0];
      if (selectedUser) setState({ selectedUser });
    }, [chosenUserId, mbrUid, setState, users]),
  );

  return {
    drawerTitle: content.benefitShareContent.userToggle.drawerTitle,
    onMoreIconPress: () => metrics.trackAction(MEMBER_SELECTOR_MORE),
    onUserChange: (selectedUser: SelectedUser) => {
      metrics.trackAction(selectedUser.userId ? OTHER_MEMBER_SELECTOR : FAMILY_MEMBER_SELECTOR);
      setState({ chosenUserId: selectedUser.userId, selectedUser });
    },
    selectedUserId: state.selectedUser.userId,
    users,
  };
}
