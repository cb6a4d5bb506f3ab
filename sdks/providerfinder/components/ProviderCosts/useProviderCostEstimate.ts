/*
 * Loads the procedures of the provider on display, keeps track of which one is selected, and
 * prepares the request for its cost. The selection is stored as a code and the procedure is looked
 * up from it on each render. The selected plan decides whether out-of-pocket amounts are asked for
 * and whether the alert about the whole bill is shown.
 */
import { useState } from 'react';

import { ProviderFinder } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { ProviderInformationType } from '../../constants';
import { useProviderRequests } from '../../hooks/useProviderRequests';
import { type ProviderDetailsParams, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { BootstrapProductFlag } from '../../services/enums';
import type { CostEstimationRequest, ProviderProcedure } from '../../services/types';
import { getSelectedPlan } from '../../state';
import { useProviderDetailsContext } from '../ProviderDetails/ProviderDetailsContext';

const { SearchScenario } = ProviderFinder;

/** The procedures of a provider, the one that is shown, and what its cost is asked by. */
export function useProviderCostEstimate({ costEstimateInfo, searchScenario }: ProviderDetailsParams) {
  const context = useProviderFinderContext('providerCostEstimate');
  const { navigation, providerFinderService, state } = context;
  const { providerDetails } = useProviderDetailsContext();
  const { memberCriteria } = useProviderRequests();
  const { address, categoryCode, id } = providerDetails;
  const [readProcedures] = useAsyncResource(providerFinderService.getProviderProceduresInfo, {
    addressId: address.addressId,
    isFuturePlan: memberCriteria.isFuturePlan,
    memberCriteria,
    providerId: id,
  });
  const { procedures } = readProcedures();
  // The code from the route seeds the selection once; after that the picker sets it.
  const [selectorProcedureCode, setSelectorProcedureCode] = useState(costEstimateInfo?.procedureCode);
  // With procedures A and B and a stored code C, nothing matches and A is shown. An empty list
  // leaves the procedure undefined, and the component then shows its notice instead.
  const procedure = procedures.find(({ code }) => code === selectorProcedureCode) ?? procedures[0];
  const plan = getSelectedPlan(state);
  // Without a selected plan this is false, so the alert is shown as it is for a plan without the
  // flag.
  const oopEligible = plan?.productFlags.includes(BootstrapProductFlag.OOP_ELIGIBLE) ?? false;

  // Takes the procedure as an argument because the one above may be undefined; the component calls
  // it after checking. The costs known from the list are sent along with the code, and the dental
  // mark follows from the search scenario.
  const getCostInfoRequest = ({ code, costInfo }: ProviderProcedure): CostEstimationRequest => ({
    addressId: address.addressId,
    isDentalEyc: searchScenario === SearchScenario.TCC_DENTAL,
    oopEligible,
    planStateCode: plan?.underwritingState,
    providerCategoryCode: categoryCode,
    providerId: id,
    providerProcedureInfo: { code, providerCostInfo: costInfo },
  });

  return {
    ...context,
    getCostInfoRequest,
    // Passes the whole procedure on, so the information screen gets the one selected when the link
    // is pressed.
    onAboutProcedurePress: () =>
      navigation.push(Screen.PROVIDER_INFORMATION, {
        informationType: ProviderInformationType.PROCEDURE,
        providerProcedure: procedure,
      }),
    pickerProcedures: procedures.map(({ code, name }) => ({ label: name, value: code })),
    procedure,
    setSelectorProcedureCode,
    /** Such a plan shares no costs with the member up front, so only the whole bill is known. */
    showEstimatedBillAlert: !oopEligible,
  };
}
