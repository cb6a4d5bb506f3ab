/*
 * Keeps the costs on display in step with the chosen service. The route supplies the first costs;
 * each later choice builds a request, calls the back end and replaces them if the answer has a
 * usable bill. A counter marks the newest call, so that answers arriving out of order cannot
 * overwrite a later choice.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { ProviderFinder } from '@core/models';

import type { CostInformationParams, ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { OFFICE_VISIT_MODIFIER_CD, OFFICE_VISIT_POS_CD } from '../../services/enums';
import type { ProviderCostRequest } from '../../services/types';
import type { CostInfo } from '../../services/wire';

/** Nothing where the back end could not answer. */
function buildCostRequest(
  { billingType, costInfo: _known, eycCostInfo: _treatment, ...params }: CostInformationParams,
  serviceName: string,
): ProviderCostRequest | undefined {
  const { addrKey, memberCriteria, officeVisitCostInfo, pcpIndicator, pdtStrKey, procedureCode, providerKey } = params;
  // Empty strings count as missing too. The last test accepts either an office visit or a billing
  // type, since the criteria below need one of them.
  if (!serviceName || !addrKey || !providerKey || !procedureCode || !(officeVisitCostInfo ?? billingType)) {
    return undefined;
  }
  const visit = {
    billingType: ProviderFinder.BillingType.CPT,
    modifierCd: OFFICE_VISIT_MODIFIER_CD,
    posCd: OFFICE_VISIT_POS_CD,
  };
  return {
    addrKey,
    memberCriteria,
    pcpIndicator,
    pdtStrKey,
    procedureCodeCriteria: { code: procedureCode, ...(officeVisitCostInfo ? visit : { billingType }) },
    providerKey,
    serviceName,
    stateCode: params.stateCode,
  };
}

export function useCostInformation() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.COST_INFORMATION>>();
  const context = useProviderFinderContext('costInformation');
  const { logger, providerFinderService } = context;
  const isOfficeVisit = params.officeVisitCostInfo !== undefined;
  const [costInfo, setCostInfo] = useState<CostInfo | undefined>(params.officeVisitCostInfo ?? params.costInfo);
  const [selectedProcedureServiceName, setSelectedProcedureServiceName] = useState(params.serviceNames?.[0]);
  const [isLoadingCost, setIsLoadingCost] = useState(false);
  const [showErrorMessage, setShowErrorMessage] = useState(false);
  // A ref changes at once and without a render, so pending calls can compare themselves with it.
  const newestCall = useRef(0);

  async function onServiceNameChange(serviceName: string) {
    // If Lab Tests is call 1 and Vaccination call 2, a late answer to 1 finds 2 here and is
    // dropped.
    const call = ++newestCall.current;
    const isNewest = () => call === newestCall.current;
    setSelectedProcedureServiceName(serviceName);
    setShowErrorMessage(false);
    const request = buildCostRequest(params, serviceName);
    // Without a request this also ends the loading state of an earlier call, which can no longer
    // do so itself.
    setIsLoadingCost(request !== undefined);
    if (!request) return;

    try {
      const response = await providerFinderService.providerCostDetail(request);
      if (!isNewest()) return;
      if (!response.costInfo) throw new Error('The answer holds no costs');
      // A bill of 0 or none counts as no estimate, so the previous costs stay beside the error.
      if (response.costInfo.estimatedBill) setCostInfo(response.costInfo);
      else {
        logger.error('Empty or invalid cost details response', { remote: true, response });
        setShowErrorMessage(true);
      }
    } catch (error) {
      // An outdated call that fails must not show an error over the newer choice.
      if (!isNewest()) return;
      logger.error('Failed to fetch cost details:', { error, remote: true });
      setShowErrorMessage(true);
    }
    // Outdated calls have returned by now, so they cannot end the loading state of the newest one.
    setIsLoadingCost(false);
  }

  return {
    ...context,
    costInfo,
    eycCostInfo: params.eycCostInfo,
    isLoadingCost,
    isOfficeVisit,
    onServiceNameChange: (serviceName: string) => void onServiceNameChange(serviceName),
    selectedProcedureServiceName,
    serviceNames: params.serviceNames ?? [],
    showErrorMessage,
  };
}
