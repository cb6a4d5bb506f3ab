import { useEffect, useMemo, useRef } from 'react';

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
  const { userId } = state.selectedUser;
  const users = useMemo(
    () => getMembers(benefitCoverage, family, coverageCode, isGroup),
    [benefitCoverage, coverageCode, family, isGroup],
  );
  const preselected = useRef<string>(undefined);

  useEffect(() => {
    const find = (id: string | undefined) => users.find((user) => id && user.userId === id);
    // Once only, or the member could not choose anybody else.
    const requested = preselected.current === mbrUid ? undefined : find(mbrUid);
    preselected.current = mbrUid;
    const selectedUser = requested ?? (find(userId) ? undefined : users[0]);
    if (selectedUser) setState({ selectedUser });
  }, [mbrUid, setState, userId, users]);

  return {
    drawerTitle: content.benefitShareContent.userToggle.drawerTitle,
    onMoreIconPress: () => metrics.trackAction(MEMBER_SELECTOR_MORE),
    onUserChange: (selectedUser: SelectedUser) => {
      metrics.trackAction(selectedUser.userId ? OTHER_MEMBER_SELECTOR : FAMILY_MEMBER_SELECTOR);
      setState({ selectedUser });
    },
    selectedUserId: userId,
    users,
  };
}
