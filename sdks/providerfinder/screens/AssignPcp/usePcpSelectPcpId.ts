/*
 * Runs the id step: it offers the ids from the route, validates the chosen one with the service
 * for each contract that the change touches, and decides which screen comes next. After a pass it
 * looks for change reasons; if there are some it opens the reason step, otherwise it stores a
 * default reason and goes straight to the review. A failure becomes a message on the screen or an
 * error modal.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { showErrorModal } from '@core/events';
import { getFullName } from '@core/format';
import { useAction } from '@core/hooks';
import { type ContentBlock, ProviderFinder } from '@core/models';
import { consoleLog } from '@core/utils';

import { SearchResultsNavigationType, useSearchResultsNavigation } from '../../hooks/useSearchResultsNavigation';
import { type AssignPcpParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { ValidatePcpError } from '../../services/errors';
import type { PcpChangeReason, PcpChangeReasons } from '../../services/wire';
import { fillBlock } from '../../utils/fillBlock';
import { getChangedContracts, getDefaultReasonCode } from '../../utils/pcpPlans';
import { useAssignPcpContext } from './AssignPcpContext';

const { ContractStatus, PcpValidationErrorCategory, ProviderCategoryCode } = ProviderFinder;

export function usePcpSelectPcpId() {
  const context = useProviderFinderContext('pcpSelectPcpId');
  const { content, logger, providerFinderService } = context;
  const flow = useAssignPcpContext();
  const { navigation, provider, selectedMember, selectedPcpId, selectedPlan, update } = flow;
  // Throwing, unlike an early return, cannot change the number of hooks between two finished
  // renders, and it narrows both types for the code below.
  if (!selectedPlan || !selectedMember)
    throw new Error('expected provider && selectedPlan && selectedMember to be set');
  const pcpIds = Object.values(useRoute<RouteProp<AssignPcpParamList, Screen.PCP_SELECT_PCPID>>().params.pcpIds);
  // An id kept from a former plan counts only if it is offered here.
  const chosen = pcpIds.find(({ pcpId }) => pcpId === selectedPcpId?.pcpId);
  const [validationMessage, setValidationMessage] = useState<ContentBlock>();
  const { navigateToSearchResults } = useSearchResultsNavigation();
  const contracts = getChangedContracts(selectedPlan, flow.activeContract, flow.futureContract);
  const reasonCode = getDefaultReasonCode(selectedPlan);
  const { providerName } = provider;
  const memberName = getFullName(selectedMember);

  // Set only while a single id is offered and not yet chosen. Once the effect has stored it,
  // `chosen` matches and this turns undefined, so the effect does not store it again.
  const only = pcpIds.length === 1 && !chosen ? pcpIds[0] : undefined;
  useEffect(() => {
    if (only) update({ selectedPcpId: only });
  }, [only, update]);

  async function findReasons(): Promise<PcpChangeReason[]> {
    // A hoisted function does not keep the narrowing from the throw above, hence the second look
    // at the plan. A member without a current doctor is not asked for a reason, so no request is
    // sent.
    if (!selectedMember?.pcp?.id || !selectedPlan) return [];
    const request = {
      categoryCodes: [provider.categoryCode ?? ProviderCategoryCode.INDIVIDUAL_PROVIDER],
      defaultContractUid: selectedPlan.contractUid,
      networkTypeCodes: provider.networkStatus?.coverages ?? [],
    };
    // A failed request is logged and read as no offers. It does not stop the change, which then
    // goes on with the default reason.
    const { contracts: offers = [] } = await providerFinderService
      .getPrimaryCarePhysicianChangeReasons(request)
      .catch((error: unknown): PcpChangeReasons => {
        consoleLog.error('Error fetching PCP change reason codes', error);
        return {};
      });
    // A plan that stands for both contracts accepts an offer with the status of either one; other
    // plans need their own status.
    const statuses =
      selectedPlan.contractStatus === ContractStatus.BOTH
        ? contracts.map(({ contractStatus }) => contractStatus)
        : [selectedPlan.contractStatus];
    // The uid is compared with the first changed contract only, and the first offer that fits is
    // taken. None means an empty list, and so the default reason.
    const offer = offers.find(
      ({ contractStatus, contractUid }) =>
        contractUid === contracts[0]?.contractUid && statuses.includes(contractStatus),
    );
    return offer?.reasons ?? [];
  }

  // Gives undefined when a validation error has a code that the content does not list; the caller
  // then falls back to the modal. Errors of another kind get the general message.
  function explain(error: unknown): ContentBlock | undefined {
    if (!(error instanceof ValidatePcpError)) {
      return fillBlock(content.pcpValidateApiDefaultErrorMessage, { memberName, providerName });
    }
    const { errorCode } = error;
    const known = content.validatePcpErrors.find(({ errorCodes }) => errorCodes.includes(errorCode));
    // The doctor's name is added for each category but `PROBLEM`.
    const values = { errorCode, memberName };
    return (
      known &&
      fillBlock(
        known.contentBlockMessage,
        known.errorCategory === PcpValidationErrorCategory.PROBLEM ? values : { ...values, providerName },
      )
    );
  }

  const validation = useAction(
    async (pcpId: string) => {
      const request = { pcpId, providerName, reasonCode, selectedMbrUid: selectedMember.mcid };
      // The contracts are checked at the same time, and one rejection fails the whole step, so no
      // later screen opens unless all accept. With two rejections, only the first is explained.
      await Promise.all(
        contracts.map(({ contractStatus, contractUid }) =>
          providerFinderService.validatePrimaryCarePhysician({ ...request, contractStatus, contractUid }),
        ),
      );
      const changeReasons = await findReasons();
      if (changeReasons.length > 0) {
        navigation.navigate(Screen.PCP_SELECT_CHANGE_REASON, { changeReasons });
        return;
      }
      // Must be stored before the move, as the review throws without a reason. It also replaces
      // one kept from an earlier pass.
      update({ selectedReason: { code: reasonCode, label: content.defaultChangeReasonLabel, value: reasonCode } });
      navigation.navigate(Screen.REVIEW_PCP_UPDATE);
    },
    (error) => {
      logger.error('Error validating PCP', { error, remote: true });
      const message = explain(error);
      // A message disables Next. With the modal alone there is no message, so Next can be pressed
      // again.
      setValidationMessage(message);
      if (!message) showErrorModal();
    },
  );

  return {
    ...context,
    isNextDisabled: validationMessage !== undefined || !chosen,
    onNext() {
      if (!chosen) return;
      // The same id can stand for another medical group than on the former plan.
      update({ selectedPcpId: chosen });
      // Not awaited, since failures reach the second callback given to `useAction`.
      void validation.run(chosen.pcpId);
    },
    // Keeps the whole entry and not just the id, because the review also shows its groups.
    onPcpIdChange: (id: string) => update({ selectedPcpId: pcpIds.find(({ pcpId }) => pcpId === id) }),
    onPrevious: flow.hasPreviousStep ? navigation.goBack : undefined,
    onSearchPress: () => navigateToSearchResults(SearchResultsNavigationType.PCP_LOOKUP, { isPCPSearchEnabled: true }),
    pcpIds,
    provider,
    selectedPcpId: chosen,
    validatingPcpInfo: validation.loading,
    validationMessage,
  };
}
