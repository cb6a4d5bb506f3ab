/*
 * Decides whether the doctor can be assigned to a member, for both the plan step and the member
 * step. `checkMember` tests gender and age, then looks up the ids to offer; a refusal opens the
 * drawer and blocks Next, while a pass stores the member and opens the id step. Drawer and block
 * are separate state, so closing the drawer leaves Next blocked until the caller uses `reset`.
 */
import { useState } from 'react';

import { getFullName } from '@core/format';
import type { ContentBlock } from '@core/models';

import { Screen } from '../../navigation/routes';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { PcpContract, PcpMember } from '../../services/types';
import { fillBlock } from '../../utils/fillBlock';
import { getPcpInformation, validatePatientGenderAndAgeInformation } from '../../utils/pcpRules';
import { useAssignPcpContext } from './AssignPcpContext';

/** Goes on with a member whom the doctor can take, or says why that is not so. */
export function useMemberCheck() {
  const { content, features } = useProviderFinderContextOnly();
  const flow = useAssignPcpContext();
  const { memberPcpDetails, provider, providerPcpInfoList } = flow;
  const { ageAlert, cannotAssignPcp, labelForFuturePlan } = content.pcpSelectPlan;
  const [message, setMessage] = useState<ContentBlock[]>();
  const [isDrawerShown, setDrawerShown] = useState(false);
  const [isNextDisabled, setNextDisabled] = useState(false);

  function refuse(reason: ContentBlock) {
    setMessage([reason]);
    setDrawerShown(true);
    setNextDisabled(true);
  }

  return {
    checkMember(selectedPlan: PcpContract, selectedMember: PcpMember) {
      const { isGenderAccepted, memberAgeWithinLimit } = validatePatientGenderAndAgeInformation({
        ...provider,
        features,
        pcpDetailInfo: memberPcpDetails,
        pcpInfo: providerPcpInfoList,
        providerCategoryCode: provider.categoryCode,
        selectedMember,
        selectedPlan,
      });
      const { providerName } = provider;
      if (!isGenderAccepted || !memberAgeWithinLimit) {
        refuse(fillBlock(ageAlert, { memberName: getFullName(selectedMember), providerName }));
        return;
      }
      // The ids travel as a route param and not in the shared context, so the next step offers the
      // set worked out for this plan.
      const pcpIds = getPcpInformation(
        providerPcpInfoList,
        selectedPlan,
        flow.activeContract,
        flow.futureContract,
        labelForFuturePlan,
      );
      // No result and an empty one are treated alike, since the id step would have nothing to
      // offer.
      if (!pcpIds || Object.keys(pcpIds).length === 0) {
        refuse(fillBlock(cannotAssignPcp, { providerName }));
        return;
      }
      // Stored before the move, because the id step throws when it renders without a member in the
      // context.
      flow.update({ selectedMember });
      flow.navigation.navigate(Screen.PCP_SELECT_PCPID, { pcpIds });
    },
    isNextDisabled,
    pcpMessageDrawerProps: { message, onDismiss: () => setDrawerShown(false), visible: isDrawerShown },
    /** Another choice may be accepted. */
    reset: () => setNextDisabled(false),
  };
}
