/*
 * Supplies the benefit detail screen with its data and its choice of member. One hook reads the
 * detail of the route's benefit for a given member; the other keeps the chosen member in local
 * state and passes it to the first, so a new choice asks for that member's detail.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useAsyncResource } from '@core/sdk';

import { useBenefitsContext, useBenefitsContextOnly } from '../../BenefitsContext';
import { type BenefitsParamList, Screen } from '../../contract';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { getStandAloneSurnelDentalSystem } from '../../services/coverageRules';
import { getMembers } from '../../utils/coverage/members';

export function useBenefitDetail({ benefitCoverage, coverageCode }: SelectedCoverage, userId: string | undefined) {
  const { benefitId } = useRoute<RouteProp<BenefitsParamList, Screen.BENEFIT_DETAILS>>().params;
  const hasSurnelDentalSystem = getStandAloneSurnelDentalSystem(coverageCode, benefitCoverage);
  const { getBenefitDetail } = useBenefitsContextOnly().benefitsService;
  const [readDetail] = useAsyncResource(
    getBenefitDetail,
    benefitId,
    benefitCoverage.coverageKey,
    coverageCode,
    userId,
    hasSurnelDentalSystem,
  );
  return { ...readDetail(), hasSurnelDentalSystem };
}

export function useBenefitDetails(coverage: SelectedCoverage) {
  const { content, navigation, state } = useBenefitsContext();
  const { benefitCoverage, coverageCode } = coverage;
  const { coverageKey } = benefitCoverage;
  // Limits are counted for each person, never for the family.
  const users = getMembers(benefitCoverage, '', coverageCode, true).filter(({ userId }) => userId);
  // This is only the starting value. The member selected elsewhere in the feature comes first,
  // then the first listed one, and with neither it stays undefined.
  const [userId, setUserId] = useState(state.selectedUser.userId || users[0]?.userId);

  return {
    content,
    detail: useBenefitDetail(coverage, userId),
    // With push, a related benefit opens as a new screen of the same kind, and going back returns
    // to this one.
    onRelatedBenefitPress: (benefitId: string) =>
      navigation.push(Screen.BENEFIT_DETAILS, { benefitId, coverageCode, coverageKey }),
    setUserId,
    userId,
    users,
  };
}
