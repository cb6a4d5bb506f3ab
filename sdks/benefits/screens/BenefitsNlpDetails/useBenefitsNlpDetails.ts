/*
 * Loads the details for the route's query and derives what the screen shows for the selected
 * network: cost shares, service rows and limits. The selected index is the only state declared
 * here; the rest is worked out on each render, so a call to setSelected changes all the network's
 * values together.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { Benefits } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitsParamList, Screen } from '../../contract';
import { getServiceDetails, isServiceDeductible } from './serviceDetails';

/**
 * Compared with each cost share's value below, to show the content's own wording in its place.
 */
const NOT_COVERED: string = Benefits.CostShareValues.NOT_COVERED;

export function useBenefitsNlpDetails() {
  const {
    benefitsService,
    content: { benefitNlpSearch, benefitNlpSearchDetails: content },
    styles,
  } = useBenefitsContextOnly();
  const { params } = useRoute<RouteProp<BenefitsParamList, Screen.BENEFIT_SEARCH_DETAILS>>();
  const [readDetails] = useAsyncResource(benefitsService.getNlpBenefitDetails, params.query);
  const details = readDetails();
  const opened = details.networks.findIndex(({ networkCode }) => networkCode.code === params.networkCode);
  // findIndex gives -1 when no network has the route's code, and Math.max turns that into 0, the
  // first network. This only seeds the state; later renders keep what setSelected chose.
  const [selected, setSelected] = useState(Math.max(0, opened));
  // Undefined when the list of networks is empty, hence the fallbacks to empty lists below.
  const network = details.networks[selected];

  return {
    content,
    // The service deductible has a row of its own among the details.
    costShares: (network?.costShares ?? [])
      .filter((share) => !isServiceDeductible(share))
      .map(({ name, value }) => ({ name, value: value === NOT_COVERED ? benefitNlpSearch.notCovered : value })),
    details,
    emptyTitle: benefitNlpSearch.searchResultNoDetailsFound,
    selected,
    serviceDetails: getServiceDetails(details, network, content),
    serviceLimits: network?.serviceLimits ?? [],
    setSelected,
    styles,
  };
}
