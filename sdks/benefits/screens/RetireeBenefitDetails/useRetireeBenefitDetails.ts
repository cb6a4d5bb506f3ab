/*
 * Finds the service a retiree screen was opened for by narrowing the loaded answer step by step.
 * Names act as identifiers here, so the route has to carry them exactly as the answer spells them.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { useAsyncResource } from '@core/sdk';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitsParamList, Screen } from '../../contract';

export function useRetireeBenefitDetails() {
  const { benefitsService, content } = useBenefitsContextOnly();
  const { categoryName, coverageCode, coverageKey, keyword, serviceName } =
    useRoute<RouteProp<BenefitsParamList, Screen.RETIREE_BENEFIT_DETAILS>>().params;
  const [readBenefits] = useAsyncResource(benefitsService.getGroupRetireeSolutionsBenefitDetails, coverageKey, keyword);
  // Plan type, category and service name are matched in turn. The first service of that name wins,
  // and no match at any step leaves service undefined, which the screen shows as its empty state.
  const service = readBenefits()
    .serviceCategory.flatMap(({ planType, services }) => (planType === coverageCode ? services : []))
    .flatMap((category) => (category.categoryName === categoryName ? category.service : []))
    .find((candidate) => candidate.serviceName === serviceName);

  return { categoryName, content, coverageKey, service };
}
