/*
 * Checks whether a doctor can become someone's primary doctor and finds where the change should
 * begin. `preCheck` gathers plans, ids and member context, lets `findFirstStep` pick the screen,
 * and then navigates there or opens the drawer through `tell`. A message that allows going on
 * relies on `firstStep`, which is stored before it is shown. Messages that rule the change out end
 * the check without a step.
 */
import { useState } from 'react';

import { getFullName } from '@core/format';
import { useAction } from '@core/hooks';
import type { ContentBlock } from '@core/models';
import { preloadResource, waitForAsyncResource } from '@core/sdk';

import { takesNewPatients } from '../../hooks/useAcceptNewPatient';
import { usePcpRequests } from '../../hooks/usePrimaryCarePhysician';
import { SearchResultsNavigationType, useSearchResultsNavigation } from '../../hooks/useSearchResultsNavigation';
import { type ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { PrimaryCarePhysicianDetails, ProviderDetails, ProviderPcpInfo } from '../../services/types';
import { fillBlock } from '../../utils/fillBlock';
import { getPlanOptions } from '../../utils/pcpPlans';
import {
  getDefaultContractDetails,
  getPcpInformation,
  validatePatientGenderAndAgeInformation,
} from '../../utils/pcpRules';

interface DrawerContent {
  drawerMessage: ContentBlock[];
  drawerTitle: string;
  showContinueOption: boolean;
}

type FirstStep = ProviderFinderParamList[Screen.ASSIGN_PCP];

export function useAssignPcpModal({ provider }: { provider: ProviderDetails }) {
  const context = useProviderFinderContext('assignPcpModal');
  const { content, features, logger, navigation, providerFinderService, state } = context;
  const { navigateToSearchResults } = useSearchResultsNavigation();
  const [detailsRequest, infoRequest] = usePcpRequests(provider);
  const [drawerContent, setDrawerContent] = useState<DrawerContent>();
  const [firstStep, setFirstStep] = useState<FirstStep>();
  const [visible, setVisible] = useState(false);

  // Fills the names into the message and opens the drawer. By default there is no way on, so a
  // caller has to ask for it with `canContinue`.
  function tell({ message, title }: { message: ContentBlock; title: string }, memberName = '', canContinue = false) {
    const filled = fillBlock(message, { memberName, providerName: provider.providerName });
    setDrawerContent({ drawerMessage: [filled], drawerTitle: title, showContinueOption: canContinue });
    setVisible(true);
  }

  /** The first step with something to choose. Nothing where the only member cannot have this doctor. */
  function findFirstStep(details: PrimaryCarePhysicianDetails, pcpInfo: ProviderPcpInfo[]): FirstStep | undefined {
    // Both kinds of plan count towards the choice: one selectable plan beside one unselectable
    // makes two, and the plan step is shown, so that the member sees both.
    const { selectable, unselectable } = getPlanOptions(details);
    const [plan] = selectable;
    const [member, ...others] = plan?.members ?? [];
    if (!plan || !member || selectable.length + unselectable.length > 1) {
      // Compared by identity, so the default plan is preselected only if it is the very object in
      // `selectable`. Otherwise the step opens with no plan chosen.
      const selectedPlan = selectable.find((one) => one === getDefaultContractDetails(details));
      return { params: undefined, provider, screen: Screen.PCP_SELECT_PLAN, selectedPlan };
    }
    if (others.length > 0) {
      return { params: undefined, provider, screen: Screen.PCP_SELECT_MEMBER, selectedPlan: plan };
    }
    // From here on there is exactly one plan with one member, so the doctor's rules on gender and
    // age can be checked before any step is shown.
    const { isGenderAccepted, memberAgeWithinLimit } = validatePatientGenderAndAgeInformation({
      ...provider,
      features,
      pcpDetailInfo: details,
      pcpInfo,
      providerCategoryCode: provider.categoryCode,
      selectedMember: member,
      selectedPlan: plan,
    });
    if (!isGenderAccepted || !memberAgeWithinLimit) {
      // `tell` has already informed the member; the undefined that follows stops the caller from
      // navigating.
      tell(content.refused, getFullName(member));
      return undefined;
    }
    // The doctor may have ids on other plans only, which the check in `preCheck` doesn't notice.
    const pcpIds = getPcpInformation(pcpInfo, plan);
    if (!pcpIds || Object.keys(pcpIds).length === 0) {
      tell(content.notAvailable);
      return undefined;
    }
    return {
      params: { pcpIds },
      provider,
      screen: Screen.PCP_SELECT_PCPID,
      selectedMember: member,
      selectedPlan: plan,
    };
  }

  const preCheck = useAction(
    async () => {
      const { getMemberContext, getPrimaryCarePhysicianDetails, getProviderPrimaryCarePhysicianInfo } =
        providerFinderService;
      // The three requests run side by side. A failure of the details or the ids rejects the whole
      // and ends in the error handler below.
      const [memberContext, details, { pcpInfos }] = await Promise.all([
        // Without it the change goes on, and nobody is warned.
        getMemberContext().catch(() => undefined),
        waitForAsyncResource(preloadResource(getPrimaryCarePhysicianDetails, detailsRequest)),
        waitForAsyncResource(preloadResource(getProviderPrimaryCarePhysicianInfo, infoRequest)),
      ]);
      // Collects ids over all contracts, whichever plan is chosen later. An empty list means that
      // the doctor has none anywhere.
      const ids = pcpInfos.flatMap(({ pcpInfoList }) => pcpInfoList.map(({ id }) => id));
      const contracts = details.contracts ?? [];
      if (ids.length === 0 || getPlanOptions(details).selectable.length === 0) {
        tell(content.notAvailable);
        return;
      }
      const step = findFirstStep(details, pcpInfos);
      if (!step) return;
      // Stored before the messages below, because their Continue button navigates with it.
      setFirstStep(step);

      // The same person can appear in several contracts, so there may be more than one entry.
      const selves = contracts.flatMap(({ members = [] }) =>
        members.filter(({ mcid }) => mcid === state.selectedMemberUid),
      );
      // `every` is true for an empty list, hence the check on length. With ids ['P1'], entries on
      // 'P1' and 'P9' don't count as assigned, since the second plan can still change.
      const isAssigned = selves.length > 0 && selves.every(({ pcp }) => pcp?.id && ids.includes(pcp.id));
      if (isAssigned) {
        // A single contract with two members is enough. Then the change may be meant for someone
        // else, so the message lets the member go on.
        const hasOthers = contracts.some(({ members = [] }) => members.length > 1);
        tell(hasOthers ? content.assignedInFamily : content.assigned, getFullName(selves[0] ?? {}), hasOthers);
      } else if (takesNewPatients(provider, state, memberContext) === false) {
        // Only a plain `false` warns; an undefined answer means not known and goes on to the
        // change. The member may continue despite the warning.
        tell(content.noNewPatients, '', true);
      } else {
        navigation.navigate(Screen.ASSIGN_PCP, step);
      }
    },
    (error) => {
      logger.warn('Could not check whether the PCP can be changed', { error });
      tell(content.failed);
    },
  );

  return {
    ...context,
    drawerContent,
    // Leaves `drawerContent` in place, so the text doesn't vanish while the drawer is closing.
    hideDrawer: () => setVisible(false),
    isLoading: preCheck.loading,
    navigateToAssignPcpView() {
      setVisible(false);
      // Uses the step found by the last check, so going on after a warning doesn't request
      // anything again.
      if (firstStep) navigation.navigate(Screen.ASSIGN_PCP, firstStep);
    },
    navigateToSearchResultScreen() {
      setVisible(false);
      navigateToSearchResults(SearchResultsNavigationType.PCP_LOOKUP, { isPCPSearchEnabled: true });
    },
    performPreCheckAssignPCP: () => void preCheck.run(),
    visible,
  };
}
